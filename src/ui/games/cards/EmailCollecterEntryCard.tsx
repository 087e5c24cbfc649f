/*
 * Fills the shared entry card with the offer of coins for an e-mail address. The amount and the
 * right to close the card come from the e-mail collector's store, and as an observer the card
 * redraws when they change. Closing goes back to that store, while the main button hands over to a
 * bottom sheet, where the user goes on.
 */
import x from '@iconify-icons/ph/x-bold'
import { observer } from 'mobx-react-lite'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { EntryCard } from '@/ui/engagement/extrarewards/EntryCard'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { AppIcons, Icon, Pictures, Touchable } from '@/ui/kit'
import { getCoinName } from '@/util/payout/coinValue'

const { colors } = appTheme

/** Offers coins for an e-mail address. After two days the user can dismiss it. */
export const EmailCollecterEntryCard = observer(() => {
  const { bottomSheetStore, emailCollectorStore } = useDependencies()
  // Both are read while rendering, which is what makes MobX track them. The same amount goes into
  // the description and onto the button, so the two can't disagree.
  const { reward: amount, shouldShowCloseButton } = emailCollectorStore
  return (
    <EntryCard
      decorationColor={colors.promo1Container}
      icon={Pictures.envelope}
      header={
        shouldShowCloseButton && (
          <Touchable
            aria-label={i18n.t('LAUNCH_ERROR_DIALOG_CLOSE_BUTTON')}
            hitSlop={14}
            onPress={() => emailCollectorStore.dismissCard()}
          >
            <Icon image={x} size={20} color={colors.onSecondarySurface} />
          </Touchable>
        )
      }
      showEvent={QVEvents.EXTRA_REWARDS_EMAIL_COLLECTOR_CARD_SHOW}
      title={i18n.t('EMAIL_COLLECTOR_ENTRY_CARD_TITLE')}
      description={i18n.t('EMAIL_COLLECTOR_ENTRY_CARD_DESCRIPTION', { amount, coinname: getCoinName() })}
      button={{
        text: i18n.t('EMAIL_COLLECTOR_ENTRY_CARD_BUTTON', { amount }),
        image: AppIcons.coinIconSvg,
        color: colors.promo1,
        showEvent: QVEvents.EXTRA_REWARDS_EMAIL_COLLECTOR_NAVIGATE_TO_BUTTON_SHOW,
        clickEvent: QVEvents.EXTRA_REWARDS_EMAIL_COLLECTOR_NAVIGATE_TO_BUTTON_CLICK,
        // Opening the sheet leaves the card where it is, as this press doesn't dismiss it. The
        // payload says that the sheet wasn't opened from the profile.
        onPress: () =>
          bottomSheetStore.setBottomSheetContentWithPayLoad(BottomSheetContentState.EMAIL_COLLECTOR_INFO, {
            fromProfile: false,
          }),
      }}
    />
  )
})
