/*
 * Draws the signup bonus as a wallet card in one of two forms. The offer is looked up in the store
 * by its name: without it there is a plain entry with an icon and a fixed text, with it a card
 * with cover picture, amount and a badge around it. As an observer the card can change from one
 * form to the other when the store does.
 */
import coins from '@iconify-icons/ph/coins-fill'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { REVOLUT_SIGNUP_BONUS } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { AppIcons, Divider, Icon, ImageViewWithLoader, StatusWrapper, TextVariants } from '@/ui/kit'
import { WalletCardContainer, WalletCardIcon, WalletCardText } from '@/ui/payout/wallet/WalletCard'
import { getCurrencyString } from '@/util/currency'
import { PayoutType } from '@/util/payout/payoutTypes'
import { capitalizeFirstLetter } from '@/util/texts'

const { colors, sizes } = appTheme

/** The bonus for a new account with the payout provider: it was sent there, not to the wallet. */
export const RevolutSignupBonusWalletCard = observer(() => {
  const { clickOfferStore } = useDependencies()
  const offer = clickOfferStore.getClickOfferByName(REVOLUT_SIGNUP_BONUS)
  // The constant is both the name to look up and a part of the words shown here, so changing it
  // changes both.
  if (!offer) {
    return (
      <WalletCardContainer>
        <WalletCardIcon icon={AppIcons.defaultWalletEntryIconSvg} />
        <WalletCardText text={`$10 ${REVOLUT_SIGNUP_BONUS}`} />
      </WalletCardContainer>
    )
  }
  // Each default stands in only for a missing value: no reward at all gives 10 USD, a reward with
  // just an amount of 20 gives 20 USD, and an amount of 0 stays 0.
  const { currency = 'USD', amount = 10 } = offer.reward ?? {}
  // The badge says "rewarded" without a look at the offer's status, so the card belongs only where
  // the bonus has been paid.
  return (
    <StatusWrapper
      text={i18n.t('CLICK_OFFER_STATUS_REWARDED')}
      color={colors.dimSurface}
      textColor="on-dim-surface"
      icon={<Icon image={coins} size={14} color={colors.customGreen} />}
    >
      <WalletCardContainer style={styles.card}>
        <View style={styles.offer}>
          <ImageViewWithLoader url={offer.campaignCoverImage} width={100} height={50} />
          <View style={styles.title}>
            <TextVariants.TitleMedium
              text={i18n.t('CLICK_OFFER_WIDGET_TITLE', { amount: getCurrencyString(currency, amount) })}
              style={{ color: 'on-primary-surface', textAlign: 'left' }}
            />
          </View>
        </View>
        <Divider margin={0} />
        <View style={styles.note}>
          <TextVariants.BodyMedium
            text={i18n.t('CLICK_OFFER_WIDGET_REWARDED_BUTTON', { provider: capitalizeFirstLetter(PayoutType.REVOLUT) })}
          />
        </View>
      </WalletCardContainer>
    </StatusWrapper>
  )
})

const styles = StyleSheet.create({
  card: { flexDirection: 'column', alignItems: 'center' },
  offer: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing4, width: '100%' },
  title: { flex: 1 },
  note: { width: '100%' },
})
