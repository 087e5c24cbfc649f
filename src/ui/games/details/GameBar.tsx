import { useNavigation } from '@react-navigation/native'
import { appTheme } from '@/core/theme/appTheme'
import { AppBarVariants, CoinCounterVariants } from '@/ui/kit'
import { ScreenNames } from '@/util/navigation/ScreenNames'

interface Props {
  /** Of the game. */
  name?: string
  /** The user can't cash out yet. */
  isWalletLocked?: boolean
}

/** The upper edge of a game's page, with the way to the wallet. */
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
