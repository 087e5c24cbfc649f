import { useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** For reports of what shows. A page that is left or covered has no size meanwhile, and comes back as it was. */
export function useOnLayout(report: () => void) {
  const last = useRef('')
  return ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    const size = `${width} × ${height}`
    if (height === 0 || size === last.current) return
    last.current = size
    report()
  }
}
