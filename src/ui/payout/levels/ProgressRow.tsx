/*
 * Draws medals from the user's level up to the last of LEVELS, with a bar between each two
 * neighbours. Only the bar after the current level is filled; later ones stay at zero and their
 * medals are locked. getLevelIcon draws a single medal and is exported for use outside the row
 * too.
 */
import lock from '@iconify-icons/ph/lock-fill'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import type { AccountLevelInfo } from '@/core/walletEntries'
import { Icon, StreakProgressBar } from '@/ui/kit'
import { getLevelIconColorText, getLevelPosition, LEVELS } from '@/util/payout/accountLevels'

const { colors, sizes } = appTheme

interface Props {
  accountLevel?: Partial<AccountLevelInfo>
  /** Coins towards the next level. */
  total: number
  currentLevel: string
  isFromBottomSheet?: boolean
}

/** The way from the user's level to the highest. */
export function ProgressRow({ accountLevel, total, currentLevel, isFromBottomSheet = false }: Props) {
  const position = getLevelPosition(currentLevel)
  // Levels below the user's own are cut off. Math.max guards against a negative position, with
  // which slice would count from the end: slice(-1) would leave only the highest level. With 0 the
  // whole way is shown instead.
  const levels = LEVELS.slice(Math.max(position, 0))
  return (
    <View style={[styles.row, isFromBottomSheet ? styles.inSheet : styles.narrow]}>
      {levels.map((level, index) => {
        const isCurrent = level === currentLevel
        // The last level has no next one and therefore no bar. For the others the goal of the next
        // level is the measure: 12,000 coins on bronze with a silver goal of 20,000 give 12,000 /
        // 20,000 = 0.6.
        const next = levels[index + 1]
        return (
          <Fragment key={level}>
            {getLevelIcon(level, isCurrent, isFromBottomSheet)}
            {next && (
              <View style={styles.bar}>
                <StreakProgressBar
                  progress={isCurrent ? total / (accountLevel?.levels?.[next]?.goal ?? 0) : 0}
                  style={styles.line}
                  barStyle={{ backgroundColor: colors[level] }}
                  bgStyle={styles.track}
                />
              </View>
            )}
          </Fragment>
        )
      })}
    </View>
  )
}

/** The medal of a level, with a lock on it until it is reached. */
export function getLevelIcon(level: string, isUnlocked: boolean, isLarge: boolean) {
  // The lock takes a third of the medal's size, so 12 on a small medal of 36.
  const size = isLarge ? 76 : 36
  return (
    <View role="img" aria-label={getLevelIconColorText(level).label}>
      <View style={!isUnlocked && styles.locked}>
        <Icon image={getLevelIconColorText(level || 'bronze').icon} size={size} />
      </View>
      {!isUnlocked && (
        <View style={styles.lock}>
          <Icon image={lock} size={size / 3} />
        </View>
      )}
    </View>
  )
}

/**
 * The opacity of locked applies to the medal alone, because the lock lies in a sibling view
 * stretched over it and stays fully visible. The bars share the width that the medals leave.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The most that the sheet has for a picture.
  inSheet: { width: 312, maxWidth: '100%', gap: sizes.spacing2, marginVertical: sizes.spacing12 },
  narrow: { gap: sizes.spacing1 },
  locked: { opacity: 0.35 },
  lock: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  bar: { flex: 1 },
  line: { height: 4, marginVertical: 0 },
  track: { backgroundColor: colors.secondaryContainer },
})
