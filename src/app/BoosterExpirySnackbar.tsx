/*
 * Tells of an expired booster above the tab bar, fed by two stores: one for the global booster,
 * one for the booster of a single game. Either flag brings the message up, and a press or the
 * timer lowers whichever flags are set, which hides it.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { SnackBarDuration, Snackbar, TextVariants } from '@/ui/kit'
import { TAB_BAR_HEIGHT } from './navigation/TabBar'

/** Says that a booster has run out and comes back tomorrow. */
export const BoosterExpirySnackbar = observer(() => {
  const { boosterRewardStore, perGameBoosterStore } = useDependencies()
  const { bottom } = useSafeAreaInsets()
  // The global booster goes first: if both have run out, the message names that one alone, and
  // dismissing it settles both.
  const isGlobal = boosterRewardStore.showExpirationSnackbar
  const isVisible = isGlobal || perGameBoosterStore.showExpirationSnackbar

  const dismiss = useLatest(() => {
    for (const store of [boosterRewardStore, perGameBoosterStore]) {
      if (store.showExpirationSnackbar) store.dismissExpirationSnackbar()
    }
  })
  // The cleanup stops the timer when the message is pressed away early. Otherwise the old timer
  // could cut short a message that comes soon after.
  useEffect(() => {
    if (!isVisible) return
    const timer = setTimeout(dismiss, SnackBarDuration.LONG)
    return () => clearTimeout(timer)
  }, [isVisible, dismiss])

  if (!isVisible) return null
  const boostType = i18n.t(isGlobal ? 'MEGA_BOOST_TITLE' : 'GAME_BOOST')
  return (
    <Snackbar
      wrapperStyle={[styles.place, { paddingBottom: bottom }]}
      style={[styles.box, { backgroundColor: isGlobal ? colors.primary : colors.promo3 }]}
    >
      <Pressable onPress={dismiss}>
        <TextVariants.TitleSmall
          text={i18n.t('MAIN_SCREEN_BOOST_EXPIRATION_SNACKBAR_TEXT', { boostType })}
          style={{ color: 'on-promo-3', textAlign: 'left' }}
        />
      </Pressable>
    </Snackbar>
  )
})

const { colors, sizes } = appTheme

/**
 * The margin keeps the box 10 above the tab bar; the safe area at the bottom is added by the
 * wrapper's padding.
 */
const styles = StyleSheet.create({
  place: { zIndex: 1001 },
  box: {
    marginBottom: TAB_BAR_HEIGHT + 10,
    minHeight: 48,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius2,
  },
})
