/*
 * Fills a promotional sheet with the medal, title and discount of the user's current level. The
 * level comes from accountLevelStore and decides the texts, the button colour and the value that
 * goes with the three events. The button closes the sheet through the same store.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { AccountLevelValue } from '@/core/walletEntries'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { getBottomSheetBorderColor } from '@/ui/sheets/getBottomSheetBorderColor'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { getDiscountForCertainLevel, getLevelIconColorText, LEVELS } from '@/util/payout/accountLevels'
import { useEventAbout } from '../useEventAbout'

const { colors } = appTheme

/**
 * The keys have to cover each entry of LEVELS, because the sheet looks up its texts with a level
 * found there.
 */
const TEXTS = {
  bronze: { title: 'ACCOUNT_LEVEL_BS_BRONZE_TITLE', description: 'ACCOUNT_LEVEL_BS_BRONZE_DESCRIPTION' },
  silver: { title: 'ACCOUNT_LEVEL_BS_SILVER_TITLE', description: 'ACCOUNT_LEVEL_BS_SILVER_DESCRIPTION' },
  gold: { title: 'ACCOUNT_LEVEL_BS_GOLD_TITLE', description: 'ACCOUNT_LEVEL_BS_GOLD_DESCRIPTION' },
} as const

/** Congratulates on a level that has just been reached. */
export const AccountLevelStatusBottomSheet = sheetContent(() => {
  const { accountLevelStore, payoutLockerStore } = useDependencies()
  const { accountLevel } = accountLevelStore
  // Bronze stands in until the store has an account level, so the events always have a tier to
  // name.
  const currentLevel = accountLevel?.currentLevel ?? AccountLevelValue.Bronze
  // Besides checking the value, find narrows it to a member of LEVELS, which TEXTS and colors can
  // be indexed with. A level that isn't in the list gives undefined, and the sheet then has no
  // icon, no button and empty texts.
  const level = LEVELS.find(one => one === currentLevel)
  const showEvent = useEventAbout(QVEvents.PROGRESSION_TIERS_LEVEL_UP_BOTTOMSHEET_SHOW, 'tier', currentLevel)
  const buttonShowEvent = useEventAbout(QVEvents.PROGRESSION_TIERS_LEVEL_UP_CONFIRM_BUTTON_SHOW, 'tier', currentLevel)
  const buttonClickEvent = useEventAbout(QVEvents.PROGRESSION_TIERS_LEVEL_UP_CONFIRM_BUTTON_CLICK, 'tier', currentLevel)
  // Both the level and the whole account go into the lookup; where it finds no discount, the
  // description is given 0 as its percent.
  const percent = getDiscountForCertainLevel(currentLevel, accountLevel) ?? 0
  // Locked payouts take precedence over the level in the choice of the backdrop colour.
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={showEvent}
      backDropColor={payoutLockerStore.isPayoutsLocked ? colors.promo4 : getBottomSheetBorderColor(currentLevel)}
      iconComponent={!!level && <Icon image={getLevelIconColorText(level).icon} size={140} />}
      headline={level ? i18n.t(TEXTS[level].title) : ''}
      description={level ? i18n.t(TEXTS[level].description, { percent }) : ''}
      buttonComponent={
        level && (
          <ButtonVariants.FilledButton
            text={i18n.t('ACCOUNT_LEVEL_BS_BUTTON')}
            textVariant="titleMedium"
            color={colors[level]}
            showEvent={buttonShowEvent}
            clickEvent={buttonClickEvent}
            // A failure is reported by the store that it comes from.
            onPress={() => accountLevelStore.closeAccountLevelStatusBottomSheet().catch(() => {})}
          />
        )
      }
    />
  )
})
