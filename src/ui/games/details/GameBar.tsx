import { useNavigation } from '@react-navigation/native'
import { appTheme } from '@/core/theme/appTheme'
import { AppBarVariants, CoinCounterVariants } from '@/ui/kit'
import { ScreenNames } from '@/util/navigation/ScreenNames'

interface Props {
  name?: string
  /** As long as the user can't cash out. */
  isWalletLocked?: boolean
}

/** The app bar of a game's page. Its coin counter leads to the wallet. */
export function GameBar({ name = '', isWalletLocked = false }: Props) {
  const navigation = useNavigation()
  return (
    <AppBarVariants.SecondaryWithWallet
      titleText={name}
      backgroundColor={appTheme.colors.primarySurface}
      coinCounterComponent={
        <CoinCounterVariants.Outlined
          onPress={isWalletLocked ? undefined : () => navigation.navigate(ScreenNames.WALLET)}
        />
      }
    />
  )
}
