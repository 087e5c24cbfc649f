/*
 * Stacks the main bar and, unless switched off, the booster banners on one surface. The bar gets
 * its buttons from the screen, while the coin counter's handler depends on the payout lock.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { CoinCounterVariants } from '../coins/CoinCounterVariants'
import { AppBarVariants } from './AppBarVariants'
import { BoosterBannerContainer } from './BoosterBannerContainer'

interface Props {
  showBoosterBanners?: boolean
  buttons?: ReactNode
}

/**
 * Used for the bar and for the box around it, so no seam shows between bar and banners.
 */
const { primarySurface } = appTheme.colors

/** The bar of the main screens; its coins lead to the wallet once payouts are open. */
export const BaseMainAppBar = observer(({ showBoosterBanners = true, buttons }: Props) => {
  const navigation = useNavigation()
  const { payoutLockerStore } = useDependencies()
  // Read while drawing, so the observer follows the lock and the handler appears once it opens.
  // Until then the counter gets none.
  const openWallet = payoutLockerStore.isPayoutsLocked ? undefined : () => navigation.navigate(ScreenNames.WALLET)
  return (
    <View style={{ width: '100%', backgroundColor: primarySurface }}>
      <AppBarVariants.Main
        backgroundColor={primarySurface}
        buttons={buttons}
        coinCounterComponent={<CoinCounterVariants.LargeIcon onPress={openWallet} />}
      />
      {showBoosterBanners && <BoosterBannerContainer />}
    </View>
  )
})
