import { useEffect, useState } from 'react'
import type { ColorName } from '@/core/theme/getThemeColor'
import { useLatest } from '@/ui/hooks/useLatest'
import { getSyncedMillisForCountdown } from '@/util/countdown'
import { formatRemainingTime } from '@/util/timeTexts'
import { CardTag } from './CardTag'

interface Props {
  /** A function gives the next end when one has passed; otherwise the countdown stays at zero. */
  target?: Date | (() => Date)
  backgroundColor?: ColorName
  textColor?: ColorName
}

/** "23:59:59" in a card's corner; whole days aren't shown. */
export function Countdown({ target, backgroundColor = 'primary', textColor = 'on-primary' }: Props) {
  const read = () => {
    const end = typeof target === 'function' ? target() : target
    const { hours, minutes, seconds } = formatRemainingTime(getSyncedMillisForCountdown(end))
    return [hours, minutes, seconds].join(':')
  }
  const [text, setText] = useState(read)
  const update = useLatest(() => setText(read()))
  useEffect(() => {
    const timer = setInterval(update, 100)
    return () => clearInterval(timer)
  }, [update])

  return <CardTag text={text} backgroundColor={backgroundColor} textColor={textColor} width={56} />
}
