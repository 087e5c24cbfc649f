/*
 * Draws a snackbar while the reward store has one of two flags up, and nothing otherwise or while
 * that store is undefined. The claim cards raise the flags through the store; here they are just
 * read. If both are up, the text for empty coins wins.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { Snackbar, TextVariants } from '@/ui/kit'

/** Says why a claim brought nothing. */
export const ClaimSnackbar = observer(() => {
  const [rewardStore] = useDependency('RewardStore')
  const isEmpty = rewardStore?.isEmptyProgressSnackbarVisible
  if (!isEmpty && !rewardStore?.isMaxClaimReachedSnackbarVisible) return null
  return (
    <Snackbar style={styles.box}>
      <TextVariants.BodyMedium
        text={i18n.t(isEmpty ? 'EMPTY_COINS_SNACKBAR_DESCRIPTION' : 'MAX_CLAIM_REACHED_SNACKBAR_DESCRIPTION')}
        style={{ color: 'on-secondary' }}
      />
    </Snackbar>
  )
})

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  box: {
    minHeight: 0,
    paddingVertical: 14,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius3,
    backgroundColor: colors.hint,
  },
})
