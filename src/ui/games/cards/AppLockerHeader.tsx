/*
 * Shows a locked-cash picture, the collected and the required coins, and a bar for how far the
 * user has come. While loading there is just a spinner. Once loading ends, the bar is first drawn
 * empty, and an effect then hands it the real progress, so that it fills before the user's eyes.
 * That is why the bar reads the component's own state and not the progress it was given.
 */
import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { CoinAmountVariants, Pictures, Spinner, StreakProgressBar, TextVariants } from '@/ui/kit'
import { isBrackwick, isDunnock, isSorrelby } from '@/util/brand'
import { groupDigits } from '@/util/numbers'
import { toWordInSentence } from '@/util/texts'

interface Props {
  /** From 0 to 1. */
  progress: number
  /** The coins collected so far. */
  amount: number
  /**
   * If it's missing, the title gets no number and the right-hand amount shows 0.
   */
  requiredAmount?: number
  isLoading: boolean
}

const { colors, sizes } = appTheme

/** How far it is until the user can cash out. */
export function AppLockerHeader({ progress, amount, requiredAmount, isLoading }: Props) {
  // Starts at 0 and not at the given progress, as the transition needs an earlier value to move
  // away from.
  const [shownProgress, setShownProgress] = useState(0)
  // Waits for the end of loading, since the bar isn't mounted before that. With a progress of 0.62
  // the bar is drawn at 0, then set to 0.62 and takes a second to get there.
  useEffect(() => {
    if (!isLoading) setShownProgress(progress)
  }, [progress, isLoading])

  if (isLoading) {
    return (
      <View style={styles.loading}>
        <Spinner size={36} color={colors.primary} />
      </View>
    )
  }
  return (
    <View style={styles.panel}>
      <Image source={Pictures.cashLocked} resizeMode="contain" style={styles.picture} />
      <TextVariants.TitleMediumWithHighlightColor
        textHighlight={i18n.t('APP_LOCKER_TITLE', {
          coins: requiredAmount && groupDigits(requiredAmount),
          coinName: toWordInSentence(i18n.t('GENERAL_COINS')),
        })}
        textAfter={i18n.t('APP_LOCKER_SUB_TITLE')}
      />
      <View>
        <View style={styles.amounts}>
          <CoinAmountVariants.Medium coins={amount} isIconRight={false} />
          <CoinAmountVariants.Medium coins={requiredAmount ?? 0} isIconRight={false} />
        </View>
        <StreakProgressBar progress={shownProgress} bgStyle={styles.track} barStyle={SLOW} />
      </View>
    </View>
  )
}

/**
 * The cast gets the transition properties past the style types.
 */
const SLOW = { transitionDuration: 1000, transitionTimingFunction: 'ease-in-out' } as object

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: {
    gap: sizes.spacing2,
    paddingTop: sizes.spacing3,
    paddingHorizontal: sizes.spacing4,
    paddingBottom: sizes.spacing4,
    backgroundColor: isBrackwick || isSorrelby || isDunnock ? colors.onSecondary : colors.onPrimary,
  },
  picture: { alignSelf: 'center', width: 200, height: 132 },
  amounts: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { backgroundColor: colors.secondaryContainer },
})
