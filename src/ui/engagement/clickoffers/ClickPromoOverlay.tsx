/*
 * Covers the app with one click offer and two answers to it, and draws nothing without an offer or
 * for one that is done. Accepting starts the partner's link and then tells the parent; putting
 * off, by the button or by the device's back button, first denies the offer in the store and then
 * tells the parent. Whether the overlay is open isn't kept here, so the parent has to drop the
 * offer in its callbacks. After a payout a success banner replaces the campaign's title, while the
 * offer and the buttons stay as they are.
 */
import { Portal } from '@gorhom/portal'
import { type ReactNode, useEffect } from 'react'
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { type ClickOffer, ClickOfferStatus } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { onBackButton } from '@/platform/backButton'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { ButtonVariants, Divider, Icon, Pictures, Spacer, TextVariants } from '@/ui/kit'
import { ModalView } from '@/ui/kit/ModalView'
import { getCoinName } from '@/util/payout/coinValue'
import { ClickOfferContent } from './ClickOfferContent'
import { useClickOfferLink } from './useClickOfferLink'
import { formatRewardCoins } from './useCoinsToRewardConversion'
import { withProvider } from './withProvider'

interface Props {
  clickOffer?: ClickOffer | null
  /** Each must take the overlay away: it never goes by itself. */
  onClickedPositive?: () => void
  onClickedNegative?: () => void
  /** Tells first that a payout has worked. */
  showPayoutSuccess?: boolean
  /** Plays over all of it. */
  animation?: ReactNode
}

const { colors, sizes } = appTheme

/** Milliseconds until all of it is to be seen. */
export const COMING_TIME = 240

/** One offer over everything else. */
export function ClickPromoOverlay({ clickOffer, ...props }: Props) {
  // The check stands outside Overlay, so that the hooks in there, which log the showing and listen
  // to the back button, run only while an offer is to be seen. Below this line the offer is never
  // null.
  if (!clickOffer || clickOffer.status === ClickOfferStatus.DONE) return null
  return (
    <Portal>
      <Overlay clickOffer={clickOffer} {...props} />
    </Portal>
  )
}

function Overlay({
  clickOffer,
  onClickedPositive,
  onClickedNegative,
  showPayoutSuccess = false,
  animation,
}: Props & { clickOffer: ClickOffer }) {
  const { clickOfferStore, loggingStore } = useDependencies()
  const openLink = useClickOfferLink()
  const { height } = useWindowDimensions()
  const insets = useSafeAreaInsets()

  // The effect hangs on the offer's id and not on the object: a fresh object for the same offer
  // isn't logged as another showing, as long as logShow stays the same function.
  const logShow = useLatest(() =>
    loggingStore.logInAppEvent(withProvider(QVEvents.CLICK_OFFER_DIALOG_SHOW, clickOffer)),
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: another offer shows anew
  useEffect(logShow, [clickOffer.offerId, logShow])

  // openLink doesn't wait for the link and reports a rejected promise by itself, so the overlay
  // closes at once, even if the link then can't be opened.
  const accept = () => {
    openLink(clickOffer)
    onClickedPositive?.()
  }
  // Serves both the second button and the back button. The true is meant for the latter: by React
  // Native's convention it marks the press as dealt with, so that it doesn't also leave the screen
  // below.
  const putOff = useLatest(() => {
    clickOfferStore.denyClick(clickOffer)
    onClickedNegative?.()
    return true
  })
  // What onBackButton returns becomes the effect's cleanup, so the back button is held only while
  // the overlay is mounted.
  useEffect(() => onBackButton(putOff), [putOff])

  // Both shares of the height are minimums: in a window 800 high the banner gets at least 144 and
  // the buttons at least 160, and longer texts can still stretch them.
  return (
    <ModalView style={[styles.page, showPayoutSuccess && styles.afterPayout, COMING]}>
      {showPayoutSuccess ? (
        <View style={[styles.success, { minHeight: 0.18 * height, paddingTop: insets.top }]}>
          <StatusBar backgroundColor={colors.primary} barStyle="dark-content" />
          <View style={styles.successTitle}>
            <Icon image={Pictures.ticket} size={24} />
            <TextVariants.TitleMedium
              role="heading"
              text={i18n.t('PAYOUT_SUCCESSFUL_TITLE')}
              style={{ color: 'on-primary' }}
            />
          </View>
          <TextVariants.BodyMedium
            text={i18n.t('PROMO_PAYOUT_SUCCESS_DESC')}
            style={{ color: 'on-primary', textAlign: 'center' }}
          />
        </View>
      ) : (
        <View style={{ paddingTop: insets.top }}>
          <View style={styles.title}>
            <TextVariants.TitleMedium role="heading" text={clickOffer.campaignName} />
          </View>
          <Divider margin={0} />
        </View>
      )}
      <ClickOfferContent clickOffer={clickOffer} style={showPayoutSuccess && styles.rounded} />
      <View style={[styles.buttons, { minHeight: 0.2 * height, paddingBottom: insets.bottom }]}>
        <ButtonVariants.FilledButton
          text={i18n.t('GET_GEMS', { coins: formatRewardCoins(clickOffer), coinName: getCoinName() })}
          textVariant="titleMedium"
          showEvent={withProvider(QVEvents.CLICK_OFFER_CONFIRM_BUTTON_SHOW, clickOffer)}
          clickEvent={withProvider(QVEvents.CLICK_OFFER_CONFIRM_BUTTON_CLICK, clickOffer)}
          onPress={accept}
        />
        <Spacer size={sizes.spacing4} />
        <ButtonVariants.TextButton
          text={i18n.t('NOT_NOW')}
          showEvent={withProvider(QVEvents.CLICK_OFFER_CANCEL_BUTTON_SHOW, clickOffer)}
          clickEvent={withProvider(QVEvents.CLICK_OFFER_CANCEL_BUTTON_CLICK, clickOffer)}
          onPress={putOff}
        />
      </View>
      <View style={styles.animation}>{animation}</View>
    </ModalView>
  )
}

/**
 * With only a "from", the animation ends at the view's own opacity. ClickPromoHost compares the
 * time since its mount with the same constant when it closes the overlay, so a new duration
 * changes that result, too.
 */
const COMING = { animationName: { from: { opacity: 0 } }, animationDuration: COMING_TIME } as const

/**
 * The animation lies over the buttons and would swallow their presses without pointerEvents
 * "none". In the style list of the page, afterPayout has to follow page, or its background would
 * lose.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: colors.primarySurface },
  afterPayout: { backgroundColor: colors.primary },
  success: { justifyContent: 'center', gap: sizes.spacing2, paddingHorizontal: sizes.spacing6 },
  successTitle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: sizes.spacing2 },
  title: { marginVertical: sizes.spacing4 },
  rounded: { borderTopLeftRadius: sizes.radius4, borderTopRightRadius: sizes.radius4 },
  buttons: {
    justifyContent: 'center',
    paddingHorizontal: sizes.spacing6,
    backgroundColor: colors.primarySurface,
  },
  animation: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
