import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { BestReasonBadge, LimitedBonusBadge } from '../cards/appCardBadges'

interface Props {
  app: PartnerApp
  showLimitedBonus?: boolean
}

/** Milliseconds and the offset to scroll to then: so the user sees that the row can be moved. */
const HINT = [
  [600, 60],
  [1100, 0],
]

/** What a game stands out by, in one row. */
export function AppDetailsBadge({ app, showLimitedBonus = false }: Props) {
  const row = useRef<ScrollView>(null)
  useEffect(() => {
    const timers = HINT.map(([delay, x]) => setTimeout(() => row.current?.scrollTo({ x, animated: true }), delay))
    return () => timers.forEach(clearTimeout)
  }, [])
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.badges}
    >
      <BestReasonBadge app={app} style={styles.badge} />
      {showLimitedBonus && <LimitedBonusBadge style={styles.badge} />}
    </ScrollView>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  // Keeps some distance also without a badge.
  row: { flexGrow: 0, minHeight: sizes.spacing2, marginTop: sizes.spacing2 },
  badges: { gap: sizes.spacing1 },
  badge: {
    height: 26,
    minHeight: 26,
    paddingVertical: 0,
    paddingHorizontal: sizes.spacing2,
    backgroundColor: colors.secondarySurface,
  },
})
