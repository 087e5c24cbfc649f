import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { AppIcons, Pictures } from '@/ui/kit'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { getCoinName } from '@/util/payout/coinValue'
import { EntryCard } from '../extrarewards/EntryCard'

/** What an invited friend brings. */
export const AffiliateExtraRewardCard = observer(() => {
  const { affiliateStore } = useDependencies()
  const navigation = useNavigation()
  const amount = affiliateStore.coins
  useEffect(() => {
    affiliateStore.loadAffiliateData()
  }, [affiliateStore])

  return (
    <EntryCard
      decorationColor={appTheme.colors.customBlue}
      icon={Pictures.handshake}
      showEvent={QVEvents.EXTRA_REWARDS_AFFILIATE_CARD_SHOW}
      title={i18n.t('DISCOVER_REFERRAL_CARD_TITLE')}
      description={i18n.t('DISCOVER_REFERRAL_CARD_DESC', { amount, coinname: getCoinName() })}
      button={{
        text: i18n.t('DISCOVER_REFERRAL_CARD_BUTTON', { amount }),
        image: AppIcons.coinIconSvg,
        showEvent: QVEvents.EXTRA_REWARDS_AFFILIATE_NAVIGATE_TO_BUTTON_SHOW,
        clickEvent: QVEvents.EXTRA_REWARDS_AFFILIATE_NAVIGATE_TO_BUTTON_CLICK,
        onPress: () => navigation.navigate(ScreenNames.AFFILIATE),
      }}
    />
  )
})
