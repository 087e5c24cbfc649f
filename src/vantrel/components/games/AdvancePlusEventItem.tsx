/*
 * Draws one task row: an icon, the description, and the coins with a claimed note once the task is
 * completed. The caller decides which row is active; that choice changes the icon, the colours and
 * the border and adds a label. The coins are shown as they come unless the booster applies, in
 * which case they are converted first.
 */
import flag from '@iconify-icons/ph/flag-fill'
import listChecks from '@iconify-icons/ph/list-checks-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { CoinAmountVariants, Icon, TextVariants } from '@/ui/kit'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { roundedDiv } from '@/util/games/boostedReward'
import { isCompletedTask } from '@/util/games/tasks'

interface Props {
  isActive: boolean
  eventItem: NormalizedAdvancePlusEvent
  /** Of the game's own promotion, which our booster replaces. */
  factor: number
  /**
   * Takes the place of factor rather than adding to it. The coins already contain the game's
   * promotion, so they are multiplied by this and divided by factor: 600 coins with a factor of 2
   * and a booster of 3 give 600 * 3 / 2 = 900.
   */
  qvFactor: number
  /**
   * While this is false both factors are ignored. While it is true, factor must not be 0, as it is
   * the divisor.
   */
  isQvPromo: boolean
}

/** A task of a game and its coins. The one to do next stands out. */
export function AdvancePlusEventItem({ isActive, eventItem, factor, qvFactor, isQvPromo }: Props) {
  const { description, coins } = eventItem
  const color = isActive ? 'on-primary-surface' : 'grey'
  return (
    <View style={[styles.row, isActive && styles.active]}>
      <Icon
        image={isActive ? flag : listChecks}
        size={20}
        color={isActive ? colors.primary : colors.secondaryContainer}
      />
      <View style={styles.texts}>
        <TextVariants.TitleSmall text={description} style={{ color, textAlign: 'left' }} />
        {isActive && (
          <TextVariants.TitleExtraSmall
            text={i18n.t('APP_ADVANCE_PLUS_ACTIVE')}
            style={{ color: 'primary', textAlign: 'left' }}
          />
        )}
      </View>
      <View style={styles.reward}>
        <CoinAmountVariants.Medium
          coins={isQvPromo ? roundedDiv(coins * qvFactor, factor) : coins}
          isIconRight
          textColor={color}
        />
        {isCompletedTask(eventItem) && <TextVariants.BodyExtraSmall text={i18n.t('APP_ADVANCE_PLUS_CLAIMED')} />}
      </View>
    </View>
  )
}

const { colors, sizes } = appTheme

/**
 * Every row has a border 2 wide, transparent unless active, so that a row keeps its size when it
 * becomes the active one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing3,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: sizes.radius2,
    backgroundColor: colors.primarySurface,
  },
  active: { borderColor: colors.primary },
  texts: { flex: 1 },
  reward: { alignItems: 'flex-end' },
})
