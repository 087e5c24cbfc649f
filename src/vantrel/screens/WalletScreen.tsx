import { View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { AppBarVariants, CoinCounterVariants } from '@/ui/kit'
import { FernplayWalletSectionList } from '../components/wallet/FernplayWalletSectionList'

/** Where the user's coins came from, and what became of them. */
export const WalletScreen = () => (
  <View style={{ flex: 1 }}>
    <AppBarVariants.SecondaryWithWallet
      titleText={i18n.t('NAVIGATION_WALLET')}
      backgroundColor={appTheme.colors.primarySurface}
      coinCounterComponent={<CoinCounterVariants.Filled />}
    />
    <FernplayWalletSectionList />
  </View>
)
