/*
 * Shows a single click offer that comes with the route's params, with a button below it that opens
 * its link. The offer's status picks the wording of that button and decides whether a second one
 * for going back appears. The analytics events of the screen and of both buttons pass through
 * withProvider together with the offer.
 */
import { type ParamListBase, type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { type ClickOffer, ClickOfferStatus } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { ClickOfferContent } from '@/ui/engagement/clickoffers/ClickOfferContent'
import { useClickOfferLink } from '@/ui/engagement/clickoffers/useClickOfferLink'
import { withProvider } from '@/ui/engagement/clickoffers/withProvider'
import { AddBackListener } from '@/ui/hooks/AddBackListener'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { AppBarVariants, ButtonVariants, Divider, Spacer } from '@/ui/kit'

interface Params extends ParamListBase {
  ClickOffer: { clickOffer: ClickOffer }
}

const { colors, sizes } = appTheme

/** One offer on a page of its own, to be taken also by those who have begun with it. */
export function ClickOfferDetailsScreen() {
  // The offer is the one given at navigation and isn't read from a store, so a later change of its
  // status doesn't by itself render this page again.
  const { clickOffer } = useRoute<RouteProp<Params, 'ClickOffer'>>().params
  const navigation = useNavigation()
  const openLink = useClickOfferLink()
  // Any status but AVAILABLE counts as begun: the button then speaks of a restart and a text
  // button leads back. An AVAILABLE offer gets the start wording and no second button.
  const isAvailable = clickOffer.status === ClickOfferStatus.AVAILABLE
  // Shared by the back listener and the text button, so that both leave in the same way.
  const goBack = () => navigation.goBack()

  useScreenLogging(withProvider(QVEvents.CLICK_OFFER_DETAILS_SCREEN_SHOW, clickOffer))
  AddBackListener(goBack)

  return (
    <View style={styles.screen}>
      <AppBarVariants.Secondary titleText={clickOffer.campaignName} backgroundColor={colors.primarySurface} />
      <Divider margin={0} />
      <ClickOfferContent clickOffer={clickOffer} />
      <Divider margin={0} />
      <View style={styles.buttons}>
        <ButtonVariants.FilledGreenButton
          text={i18n.t(isAvailable ? 'CLICK_OFFER_START_TASK' : 'CLICK_OFFER_RESTART_TASK')}
          textVariant="titleMedium"
          showEvent={withProvider(QVEvents.CLICK_OFFER_DETAILS_CONFIRM_BUTTON_SHOW, clickOffer)}
          clickEvent={withProvider(QVEvents.CLICK_OFFER_DETAILS_CONFIRM_BUTTON_CLICK, clickOffer)}
          onPress={() => openLink(clickOffer)}
        />
        {!isAvailable && (
          <>
            <Spacer size={sizes.spacing4} />
            <ButtonVariants.TextButton
              text={i18n.t('BACK')}
              showEvent={withProvider(QVEvents.CLICK_OFFER_DETAILS_CLOSE_BUTTON_SHOW, clickOffer)}
              clickEvent={withProvider(QVEvents.CLICK_OFFER_DETAILS_CLOSE_BUTTON_CLICK, clickOffer)}
              onPress={goBack}
            />
          </>
        )}
      </View>
    </View>
  )
}

/**
 * The automatic top margin takes up the height that is left, which keeps the buttons at the bottom
 * edge under a short offer.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primarySurface },
  buttons: { width: '100%', marginTop: 'auto', padding: sizes.spacing4 },
})
