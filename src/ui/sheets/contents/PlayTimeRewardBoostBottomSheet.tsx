/*
 * Draws the sheet that tells the user by what factor a game now pays. The game comes from the
 * payload of the sheet store, its running event is looked up at each drawing, and the factor goes
 * into the icon, the headline and the description. The one button only collapses the sheet.
 */
import { buttonEvents, QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import { getActiveEventDetails } from '@/util/games/multiplierEvents'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { sheetContent } from '../sheetContent'
import { WonCoins } from '../WonCoins'

const { colors } = appTheme

/** The minutes of a game have begun to pay more. */
export const PlayTimeRewardBoostBottomSheet = sheetContent(() => {
  const { bottomSheetStore } = useDependencies()
  const event = getActiveEventDetails(bottomSheetStore.bottomSheetPayload?.boostedGame)
  // Without a running event there is no factor to name, so the content stays empty.
  if (!event) return null
  // A percentage of 200 is shown as x2; one of 250 is rounded up to x3.
  const boostMultiplier = Math.round(event.multiplierFactorPercentage / 100)
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.PLAYTIME_REWARD_BOTTOMSHEET_SHOW}
      backDropColor={colors.primary}
      iconComponent={<WonCoins text={`x${boostMultiplier}`} color={colors.promo5} />}
      headline={i18n.t('BOOSTER_BOTTOMSHEET_TITLE', { boostMultiplier })}
      description={i18n.t('BOOSTER_BOTTOMSHEET_DESC', { boostMultiplier })}
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('GREAT')}
          textVariant="titleMedium"
          {...buttonEvents('PLAYTIME_REWARD_BOOST_BS_GREAT_BUTTON')}
          onPress={() => bottomSheetStore.collapse()}
        />
      }
    />
  )
})
