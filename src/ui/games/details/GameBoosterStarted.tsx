/*
 * Shows confetti and a snackbar with the game's name while the store's showActivationSnackbar is
 * set, and asks the store to dismiss them after SnackBarDuration.LONG.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { SnackBarDuration, Snackbar, TextVariants } from '@/ui/kit'
import { Confetti } from '@/ui/sheets/Confetti'

/** Celebrates that the user has just started the booster of a game. */
export const GameBoosterStarted = observer(() => {
  const { perGameBoosterStore } = useDependencies()
  // dismissActivationSnackbar goes to setTimeout without its store, so it must work without being
  // called as a method.
  const { showActivationSnackbar, activeBoosterApp, dismissActivationSnackbar } = perGameBoosterStore
  // Stands before the early return, as hooks must run on each render. The cleanup stops the timer
  // on unmount or when the flag changes, so no late dismissal hits a newer snackbar.
  useEffect(() => {
    if (!showActivationSnackbar) return
    const timer = setTimeout(dismissActivationSnackbar, SnackBarDuration.LONG)
    return () => clearTimeout(timer)
  }, [showActivationSnackbar, dismissActivationSnackbar])

  if (!showActivationSnackbar) return null
  return (
    <>
      <Confetti />
      <Snackbar style={styles.box}>
        <TextVariants.TitleSmall
          text={i18n.t('PER_GAME_BOOSTER_APP_SNACKBAR_TEXT', { app: activeBoosterApp?.name })}
          style={{ color: 'on-promo-3' }}
        />
      </Snackbar>
    </>
  )
})

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  // Above the play button.
  box: { minHeight: 48, marginBottom: 80, borderRadius: sizes.radius2, backgroundColor: colors.promo3 },
})
