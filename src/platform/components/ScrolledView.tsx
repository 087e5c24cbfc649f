import { type ReactNode, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

/** How far a list is scrolled, in points. Those who follow it are told at once, without a drawing of React. */
export class ScrollOffset {
  private readonly followers = new Set<() => void>()
  private current = 0

  get value() {
    return this.current
  }
  set value(offset: number) {
    this.current = offset
    for (const follow of this.followers) follow()
  }

  subscribe = (follow: () => void) => {
    this.followers.add(follow)
    return () => {
      this.followers.delete(follow)
    }
  }
}

export const useScrollOffset = () => useState(() => new ScrollOffset())[0]

/** Draws its component anew only when the answer changes. */
export const useIsScrolledPast = (offset: ScrollOffset, limit: number) =>
  useSyncExternalStore(offset.subscribe, () => offset.value > limit)

export interface ScrolledViewProps {
  offset: ScrollOffset
  /** A worklet: on a phone it runs beside the app's own code. */
  getLook: (offset: number) => { opacity: number; top?: number }
  style: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Looks as far as a list is scrolled. */
export function ScrolledView({ offset, getLook, style, children }: ScrolledViewProps) {
  const view = useRef<View>(null)
  useLayoutEffect(() => {
    const follow = () => {
      const { opacity, top } = getLook(offset.value)
      const element = view.current as unknown as HTMLElement
      element.style.opacity = String(opacity)
      if (top !== undefined) element.style.top = `${top}px`
    }
    follow()
    return offset.subscribe(follow)
  }, [offset, getLook])
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  )
}
