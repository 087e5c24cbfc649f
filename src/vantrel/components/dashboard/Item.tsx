/*
 * Draws one row of the dashboard: icon, title with a coloured dot, and a line of small blocks with
 * numbers. Every game gets its time and its coins; a special game gets a third block, which
 * depends on its campaign type. The row holds no state and hands its whole entry back when it is
 * pressed.
 */
import checkSquare from '@iconify-icons/ph/check-square-fill'
import timer from '@iconify-icons/ph/timer-fill'
import { memo, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { CAMPAIGN_TYPE_ADVANCE_PLUS } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, Icon, TextVariants, Touchable } from '@/ui/kit'
import type { DashboardEntry } from '../../domain/rules/dashboardEntries'
import { getIconAddress } from '../../domain/rules/getIconAddress'

interface Props {
  /**
   * Compared by reference, as memo is used here without a comparison of its own. A parent that
   * draws itself again with the same entry and handler, as a countdown does each second, doesn't
   * redraw the row.
   */
  item: DashboardEntry
  /** Dims the numbers of a game that has brought nothing. */
  isOpaque: boolean
  onPress: (entry: DashboardEntry) => void
}

/** A game, how long it was played and what it brought. */
export const Item = memo(({ item, isOpaque, onPress }: Props) => {
  // With isOpaque set, time and coins show a dash instead of a value. A special game that has
  // earned nothing isn't dimmed by UsageListItem, so there it shows its real 0.
  const { gameIcon, title, played, earned, isAdjoeGame } = item
  return (
    <Touchable style={styles.row} onPress={() => onPress(item)}>
      <Image source={{ uri: getIconAddress(gameIcon) }} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <View style={[styles.dot, isAdjoeGame && styles.specialDot]} />
          <View style={styles.name}>
            <TextVariants.TitleMedium text={title} numberOfLines={1} style={{ textAlign: 'left' }} />
          </View>
        </View>
        <View style={styles.numbers}>
          <UsageStatBlock
            labelText={i18n.t('INSTALLED_APPS_TEASER_PLAYED')}
            valueText={i18n.t('VANTREL_WEEKLY_USAGE_CHART_TOOLTIP', { minutes: isOpaque ? '-' : played })}
            icon={<Icon image={timer} size={16} />}
            isDim={isOpaque}
          />
          <UsageStatBlock
            labelText={i18n.t('EARNED')}
            valueText={isOpaque ? '-' : String(earned)}
            icon={<Coin />}
            isDim={isOpaque}
          />
          {isAdjoeGame && <SpecialBlock item={item} />}
        </View>
      </View>
    </Touchable>
  )
})

/**
 * Advance Plus games count finished tasks, so they show those. Any other type, and also none at
 * all, falls to the coins per minute.
 */
function SpecialBlock({ item: { partnerAppType, completedTasks, perMin } }: Pick<Props, 'item'>) {
  return partnerAppType === CAMPAIGN_TYPE_ADVANCE_PLUS ? (
    <UsageStatBlock
      labelText={i18n.t('ADVANCE_PLUS_COMPLETED_STATUS_TEXT')}
      valueText={String(completedTasks)}
      icon={<Icon image={checkSquare} size={20} color={colors.primary} />}
    />
  ) : (
    <UsageStatBlock labelText={i18n.t('VANTREL_PER_MIN')} valueText={String(perMin)} icon={<Coin />} />
  )
}

const Coin = () => <Icon image={AppIcons.coinIconSvg} size={16} />

interface BlockProps {
  labelText: string
  valueText: string
  icon: ReactNode
  isDim?: boolean
}

/**
 * Fades the icon and leaves the text as it is; the dash for a missing number comes from the
 * caller. Without isDim, as in SpecialBlock, the icon keeps its full strength.
 */
function UsageStatBlock({ labelText, valueText, icon, isDim }: BlockProps) {
  return (
    <View style={styles.block}>
      <TextVariants.BodySmall text={labelText} numberOfLines={1} style={{ color: 'white', opacity: 0.6 }} />
      <View style={styles.value}>
        <View style={isDim && styles.dim}>{icon}</View>
        <TextVariants.TitleSmall text={valueText} numberOfLines={1} />
      </View>
    </View>
  )
}

/**
 * Stands below the components that use it, which works because they read colors and styles when
 * they are drawn, after the module has loaded.
 */
const { colors, sizes } = appTheme

/**
 * specialDot has to follow dot in the style array, since the later background colour wins. Blocks
 * start at 30% of the width, so three take 90% and fit on one line until a text needs more.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing2,
    borderRadius: sizes.radius3,
    backgroundColor: colors.tertiarySurface,
  },
  icon: { width: 70, height: 70, borderRadius: sizes.radius3, backgroundColor: colors.secondarySurface },
  texts: { flex: 1, gap: sizes.spacing1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: sizes.radiusCircle, backgroundColor: colors.secondary },
  specialDot: { backgroundColor: colors.primary },
  name: { flexShrink: 1 },
  // On a narrow phone, the German word in the last block needs the padding of the row.
  numbers: { flexDirection: 'row', flexWrap: 'wrap', marginEnd: -sizes.spacing2 },
  // Large letters push the last one below the others.
  block: { minWidth: '30%', maxWidth: '100%', paddingEnd: 6 },
  value: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1, minHeight: 20 },
  dim: { opacity: 0.5 },
})
