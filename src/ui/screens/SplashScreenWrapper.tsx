import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { when } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback, useEffect } from 'react'
import { StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { SplashLaunchState } from '@/state/SplashStore'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDeepLinkReaction } from '@/ui/hooks/useDeepLinkReaction'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { shouldRegisterWithoutAgeAndGender } from '@/util/account/age'
import { isBrackwick, isSorrelby } from '@/util/brand'
import { ScreenNames } from '@/util/navigation/ScreenNames'

interface Props {
  /** What the brand shows meanwhile. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Takes over from here for users who have accepted the terms. */
  onLoggedIn?: () => Promise<void>
}

/** Starts the app, loads what its home needs, and decides where the user goes on. */
export const SplashScreenWrapper = observer(({ children, style, onLoggedIn }: Props) => {
  const navigation = useNavigation()
  const { accountLevelStore, clickOfferStore, deepLinkStore, exchangeRateStore, splashStore, userStore, walletStore } =
    useDependencies()
  const isInProgram = accountLevelStore.accountLevel?.inProgram ?? false

  useDeepLinkReaction()
  useEffect(() => {
    // The store has logged why it failed.
    exchangeRateStore.fetchExchangeRate(isInProgram).catch(() => undefined)
  }, [exchangeRateStore, isInProgram])

  const start = async () => {
    await splashStore.init()
    const state = splashStore.getLaunchState()
    if (state === SplashLaunchState.INITIALIZING) return
    if (state === SplashLaunchState.NEEDS_TOS) return navigation.navigate(ScreenNames.AGBS)
    if (onLoggedIn) return onLoggedIn()
    await walletStore.loadWallet()
    // Start-up has asked for those of a user who was logged in already.
    if (!splashStore.isUserLoggedInAlready) clickOfferStore.loadClickOffers()
    await userStore.loadUserData()
    const isKnown = userStore.isGenderSet && userStore.isBirthdaySet
    if (!isKnown && !shouldRegisterWithoutAgeAndGender()) return navigation.navigate(ScreenNames.AGE_AND_GENDER)
    // A link that opened the app has led elsewhere by itself, unless this brand has no such page.
    await when(() => !deepLinkStore.hasPendingDeepLink)
    if (!navigation.isFocused()) return
    navigation.navigate(ScreenNames.DRAWER_STACK, { screen: ScreenNames.GAMES_STACK })
  }
  useAppState({ onStart: start })

  useFocusEffect(
    useCallback(() => {
      StatusBar.setBackgroundColor(colors.statusBar, true)
      return () => {
        StatusBar.setBackgroundColor(colors.primarySurface, true)
        StatusBar.setBarStyle(isBrackwick || isSorrelby ? 'dark-content' : 'light-content')
      }
    }, []),
  )

  return <View style={[styles.screen, style]}>{children}</View>
})

const { colors } = appTheme

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
