/*
 * Shows games below a title, or without one, as plain views for a page that does the scrolling
 * itself. All rows are drawn at once, and UsageListSection hands everything but its title on to
 * UsageList.
 */
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import type { DashboardEntry } from '../../domain/rules/dashboardEntries'
import { LoadingRows } from './DashboardPage'
import { NoUsage } from './NoUsage'
import { UsageListItem } from './UsageListItem'

interface ListProps {
  data: readonly DashboardEntry[]
  /**
   * Left out, it counts as true: a caller that has its data must pass false to see it.
   */
  loading?: boolean
  onPress: (entry: DashboardEntry) => void
  /** The border of the game's bonus has drawn the user's eye. */
  onBonusAnimationEnd: (entry: DashboardEntry) => void
}

export function UsageListSection({ title, ...list }: ListProps & { title: string }) {
  return (
    <View style={styles.section}>
      <TextVariants.TitleLarge role="heading" text={title} style={{ textAlign: 'left' }} />
      <UsageList {...list} />
    </View>
  )
}

/** It lies in a page that scrolls. */
export function UsageList({ data, loading = true, ...row }: ListProps) {
  // Asked before the length, so that an empty array during a load shows loading rows and not the
  // NoUsage card.
  if (loading) return <LoadingRows />
  if (data.length === 0) return <NoUsage />
  return (
    <View style={styles.rows}>
      {data.map(entry => (
        <UsageListItem key={entry.packageId} item={entry} {...row} />
      ))}
    </View>
  )
}

const { sizes } = appTheme

const styles = StyleSheet.create({
  section: { gap: sizes.spacing3 },
  rows: { gap: sizes.spacing4 },
})
