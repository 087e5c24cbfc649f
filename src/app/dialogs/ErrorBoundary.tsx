import { Component, type ReactNode } from 'react'

interface Props {
  /** Draws what stands in the place of the children. */
  fallback: () => ReactNode
  onError: (error: unknown) => void
  children: ReactNode
}

/** Puts the fallback in the place of its children once one of them could not be drawn. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  componentDidCatch(error: unknown) {
    this.props.onError(error)
  }

  render() {
    return this.state.hasFailed ? this.props.fallback() : this.props.children
  }
}
