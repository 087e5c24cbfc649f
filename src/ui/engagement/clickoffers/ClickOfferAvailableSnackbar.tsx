/*
 * Shows a bar for the offer held in the store's showSnackbar, with its logo, coin amount and short
 * description. The outer component watches the store and mounts the bar only while there is an
 * offer; the inner one draws it and handles the presses. Pressing the text hands the offer to
 * openOverlay, pressing the cross calls dismissSnackbar, and both are logged under the campaign's
 * name.
 */
import x from '@iconify-icons/ph/x-bold'
import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ClickOffer } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { AppIcons, Icon, ImageViewWithLoader, Snackbar, TextVariants, Touchable } from '@/ui/kit'
import { formatRewardCoins, useCoinsToRewardConversion } from './useCoinsToRewardConversion'

const { colors, sizes } = appTheme

/** Reminds of the offer that the user has put off; a press shows it again. */
export const ClickOfferAvailableSnackbar = observer(() => {
  const { clickOfferStore } = useDependencies()
  const offer = clickOfferStore.showSnackbar
  // Reminder is a component of its own so that its hooks, the logging of 'show' among them, run
  // only while there is an offer.
  return offer && <Reminder offer={offer} />
})

function Reminder({ offer }: { offer: ClickOffer }) {
  const { clickOfferStore, loggingStore } = useDependencies()
  const { decorateText } = useCoinsToRewardConversion()
  const { campaignName } = offer
  // Logs at each focus of the screen, so coming back to it counts as another showing. useCallback
  // keeps the function the same between renders; a new one each time would run the effect, and
  // log, at every render.
  useFocusEffect(
    useCallback(() => loggingStore.logClickOfferSnackbar('show', campaignName), [loggingStore, campaignName]),
  )

  const open = () => {
    clickOfferStore.openOverlay(offer)
    loggingStore.logClickOfferSnackbar('click', campaignName)
  }
  const forget = () => {
    clickOfferStore.dismissSnackbar()
    loggingStore.logClickOfferSnackbar('close', campaignName)
  }

  return (
    <Snackbar style={styles.bar}>
      <ImageViewWithLoader url={offer.campaignLogoImage} width={50} height={50} borderRadius={sizes.radius2} />
      <Touchable onPress={open} style={styles.texts}>
        <View style={styles.amount}>
          <TextVariants.LabelLarge
            text={i18n.t('CLICK_OFFER_DIALOG_PRIMARY_BUTTON', { amount: formatRewardCoins(offer) })}
            style={ON_BAR}
          />
          <Icon image={AppIcons.coinIconSvg} size={20} />
        </View>
        <TextVariants.BodySmall
          text={decorateText(offer.translation?.descriptionShort, offer)}
          numberOfLines={2}
          style={{ ...ON_BAR, textAlign: 'center' }}
        />
      </Touchable>
      <Touchable
        aria-label={i18n.t('LAUNCH_ERROR_DIALOG_CLOSE_BUTTON')}
        hitSlop={8}
        onPress={forget}
        style={styles.close}
      >
        <Icon image={x} size={20} color={colors.onSecondaryContainer} />
      </Touchable>
    </Snackbar>
  )
}

/**
 * A colour name for the text components, whereas the icon takes the colour's value.
 */
const ON_BAR = { color: 'on-secondary-container' } as const

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    elevation: 8,
    backgroundColor: colors.secondaryContainer,
  },
  texts: { flex: 1, alignItems: 'center', paddingLeft: 10 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  close: { width: 40, alignItems: 'center' },
})
