/*
 * Shows the progress through the account levels in one of two forms, chosen by whether payouts are
 * still locked. useAccountLevelData turns the stored level and goal into the figures for the
 * progress row, and the missing coins are worked out from the same result. The button closes the
 * sheet and leads to the games while payouts are locked, otherwise to the level page.
 */
import { useNavigation } from '@react-navigation/native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useAccountLevelData } from '@/ui/hooks/useAccountLevelData'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { getBottomSheetBorderColor } from '@/ui/sheets/getBottomSheetBorderColor'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { LEVELS } from '@/util/payout/accountLevels'
import { capitalizeWord } from '@/util/texts'
import { ProgressRow } from '../levels/ProgressRow'

const { colors } = appTheme

/**
 * Has an entry for each level that LEVELS can yield, so a level found there can be looked up
 * directly. The const assertion keeps the keys of the texts as literal types.
 */
const DESCRIPTIONS = {
  bronze: 'ACCOUNT_LEVEL_BS_UNLOCKED_BRONZE_DESCRIPTION',
  silver: 'ACCOUNT_LEVEL_BS_UNLOCKED_SILVER_DESCRIPTION',
  gold: 'ACCOUNT_LEVEL_BS_UNLOCKED_GOLD_DESCRIPTION',
} as const

/** The user's level, and what is missing to the next one. */
export const MainAccountLevelBottomsheet = sheetContent(() => {
  const { accountLevelStore, bottomSheetStore, payoutLockerStore } = useDependencies()
  const navigation = useNavigation()
  const { accountLevel, nextLevelGoal = 0 } = accountLevelStore
  const { isPayoutsLocked, amount } = payoutLockerStore
  const program = useAccountLevelData(accountLevel, nextLevelGoal)
  // Narrows the stored name to a member of LEVELS. An unknown or missing level gives undefined,
  // and the unlocked form then has an empty description.
  const level = LEVELS.find(one => one === accountLevel?.currentLevel)
  // Looked up apart from the stored level: this one colours the button, with bronze as the
  // fallback, while the stored one colours the backdrop.
  const levelInProgram = LEVELS.find(one => one === program?.currentLevel)
  // A goal of 500 and an amount of 320 leave 180 coins, and an amount of 600 gives 0 instead of
  // -100. Without a program the goal counts as 0, and so does the result.
  const coins = Math.max((program?.nextLevelGoal ?? 0) - amount, 0)

  const openDetails = () => {
    bottomSheetStore.collapse()
    // Returns early, so the cash options aren't loaded while payouts are locked.
    if (isPayoutsLocked) return navigation.navigate(ScreenNames.GAMES_STACK)
    // A failure is reported by the store that it comes from.
    accountLevelStore.loadCashMerchantOptions().catch(() => {})
    // Doesn't wait for the load above, so the page may open before the options have arrived.
    navigation.navigate(ScreenNames.ACCOUNT_LEVEL_STATUS)
  }

  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.NO_OP}
      backDropColor={isPayoutsLocked ? colors.promo4 : getBottomSheetBorderColor(level)}
      showClose={!isPayoutsLocked}
      iconComponent={
        <ProgressRow
          isFromBottomSheet
          accountLevel={program?.accountLevel}
          total={program?.total ?? 0}
          currentLevel={program?.currentLevel ?? ''}
        />
      }
      headline={
        isPayoutsLocked
          ? i18n.t('ACCOUNT_LEVEL_BS_LOCKED_TITLE')
          : i18n.t('ACCOUNT_LEVEL_BS_UNLOCKED_TITLE', { level: capitalizeWord(level) })
      }
      description={
        isPayoutsLocked
          ? i18n.t('ACCOUNT_LEVEL_BS_LOCKED_DESCRIPTION', { coins })
          : level
            ? i18n.t(DESCRIPTIONS[level], { coins })
            : ''
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t(
            isPayoutsLocked ? 'ACCOUNT_LEVEL_BS_LOCKED_BUTTON_TITLE' : 'ACCOUNT_LEVEL_BS_UNLOCKED_BUTTON_TITLE',
          )}
          textVariant="titleMedium"
          color={isPayoutsLocked ? colors.promo4 : colors[levelInProgram ?? 'bronze']}
          showEvent={QVEvents.NO_OP}
          clickEvent={QVEvents.NO_OP}
          onPress={openDetails}
        />
      }
    />
  )
})
