/*
 * Hands a row to the status frame in the warning colours with an hourglass; `isPending` decides
 * whether the status shows, while the row itself is passed on either way.
 */
import hourglass from '@iconify-icons/ph/hourglass-medium-fill'
import type { ReactNode } from 'react'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, StatusWrapper } from '@/ui/kit'

const { colors } = appTheme

interface Props {
  isPending: boolean
  /**
   * Needed even when nothing is pending, so callers work it out regardless.
   */
  text: string
  children: ReactNode
}

/** Frames the row of an entry that isn't final yet. */
export const PendingWrapper = ({ isPending, text, children }: Props) => (
  <StatusWrapper
    show={isPending}
    text={text}
    color={colors.customYellow}
    textColor="on-custom-yellow"
    icon={<Icon image={hourglass} size={14} color={colors.onCustomYellow} />}
  >
    {children}
  </StatusWrapper>
)
