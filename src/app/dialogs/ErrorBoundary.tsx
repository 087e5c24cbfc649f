import { Component, type ReactNode } from 'react'

interface Props {
  fallback: ReactNode
  onError: (error: unknown) => void
  children: ReactNode
}

/** Draws the fallback in place of its children once one of them could not be drawn. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  componentDidCatch(error: unknown) {
    this.props.onError(error)
  }

  render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children
  }
}
