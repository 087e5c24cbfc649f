/*
 * Wraps tutorial content in a scroll view with a scroll bar 2 wide, whose track and indicator take
 * their colours from the given theme. With flex 1 it takes its height from the parent, not from
 * its content.
 */
import type { ReactNode } from 'react'
import type { AppTheme } from '@/core/theme/appTheme'
import { ScrollViewWithIndicator } from '../ScrollViewWithIndicator'

/** Fills its parent; a slim bar shows how far the reader has come. */
export function TutorialScrollView({ theme: { colors }, children }: { theme: AppTheme; children: ReactNode }) {
  return (
    <ScrollViewWithIndicator
      fadingEdgeLength={50}
      flexibleIndicator={false}
      indicatorHeight={80}
      scrollIndicatorContainerStyle={{ width: 2, backgroundColor: colors.secondaryContainer }}
      scrollIndicatorStyle={{ backgroundColor: colors.secondary }}
      style={{ flex: 1, width: '100%' }}
    >
      {children}
    </ScrollViewWithIndicator>
  )
}
