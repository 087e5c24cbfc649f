import { useEffect, useRef } from 'react'
import { Dimensions, View, type ViewProps } from 'react-native'
import { useLatest } from '@/ui/hooks/useLatest'

interface Props extends ViewProps {
  onChange: (isVisible: boolean) => void
  /** Milliseconds between two looks. */
  delay?: number
  disabled?: boolean
}

/** Tells whether all of its height is on the screen, now and whenever that changes. */
export function InViewPort({ onChange, delay, disabled = false, ...view }: Props) {
  const ref = useRef<View>(null)
  const place = useRef({ top: 0, bottom: 0, right: 0 })
  const lastReport = useRef<boolean>(undefined)

  const look = useLatest(() => {
    // The phone answers later: each look judges the place that the one before has asked for.
    const isVisible = isOnScreen(place.current)
    ref.current?.measureInWindow((left, top, width, height) => {
      place.current = { top, bottom: top + height, right: left + width }
    })
    if (isVisible === lastReport.current) return
    lastReport.current = isVisible
    onChange(isVisible)
  })

  useEffect(() => {
    if (disabled) return
    const timer = setInterval(look, delay || 1000)
    return () => clearInterval(timer)
  }, [delay, disabled, look])

  // Android drops views that only hold others, and can't measure them then.
  return <View ref={ref} collapsable={false} {...view} />
}

function isOnScreen({ top, bottom, right }: { top: number; bottom: number; right: number }): boolean {
  const { width, height } = Dimensions.get('screen')
  return bottom !== 0 && top >= 0 && top < height && bottom <= height && right > 0 && right <= width
}
