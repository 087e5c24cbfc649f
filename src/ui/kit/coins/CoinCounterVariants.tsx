/*
 * Shows the balance from the wallet store as a pill with a coin, which can be pressed if it has an
 * action. `counter` binds a look to `CoinCounterBase`, and the variants are the results. Data
 * flows one way: the hook asks the store to load, and the observer renders again when the store's
 * fields change.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { isBrackwick, isDunnock, isSorrelby } from '@/util/brand'
import { describeBalance, formatBalance } from '@/util/payout/coinValue'
import { AppIcons } from '../AppIcons'
import { Icon } from '../Icon'
import { Spinner } from '../Spinner'
import { Touchable } from '../Touchable'
import { TextBase } from '../texts/TextBase'

interface Props {
  onPress?: () => void
  /** Without an action the counter can't be pressed anyway. */
  buttonDisabled?: boolean
}

interface Look {
  /**
   * `text` also colours the spinner that stands in for the number.
   */
  colors: { background: string; text: string }
  withBorder?: boolean
  /**
   * 24 where a look leaves it out; the variants below all set their own.
   */
  iconSize?: number
}

const { colors, sizes } = appTheme

/** The user's balance. It asks for it whenever it comes before the user. */
export const CoinCounterBase = observer(
  ({ onPress, buttonDisabled = !onPress, colors: { background, text }, withBorder, iconSize = 24 }: Props & Look) => {
    const { walletStore } = useDependencies()
    // Nothing here checks whether a request is under way: two counters on a screen both call, and
    // joining the calls is left to the store.
    useAppState({ onStart: () => walletStore.loadBalance(), onForeground: () => walletStore.loadBalance() })

    // While the wallet loads, only the number gives way to the spinner; the coin and the spoken
    // label stay, so the counter keeps its name for screen readers.
    return (
      <Touchable
        aria-label={describeBalance(walletStore.knownBalance)}
        disabled={buttonDisabled}
        onPress={onPress}
        hitSlop={sizes.spacing1}
        style={[styles.pill, { backgroundColor: background }, withBorder && styles.border]}
      >
        <Icon image={AppIcons.coinIconSvg} size={iconSize} />
        {walletStore.isLoadWalletRequestLoading ? (
          <Spinner size={18} color={text} />
        ) : (
          <TextBase variant="labelLarge" style={{ color: text }}>
            {formatBalance(walletStore.knownBalance)}
          </TextBase>
        )}
      </Touchable>
    )
  },
)

/**
 * The look is spread first, so props of the caller would win over it.
 */
const counter = (look: Look) => (props: Props) => <CoinCounterBase {...look} {...props} />

/**
 * The first brand that matches decides, and the last line serves all others. It runs once, when
 * `CoinCounterVariants` is built, so the colours stay fixed while the app runs.
 */
function pickFilledColors(): Look['colors'] {
  if (isBrackwick) return { background: colors.secondary, text: colors.onSecondary }
  if (isSorrelby) return { background: '#00612C', text: '#FFFFFF' }
  if (isDunnock) return { background: colors.secondarySurface, text: colors.onSecondarySurface }
  return { background: colors.primarySurface, text: colors.onPrimarySurface }
}

export const CoinCounterVariants = {
  Outlined: counter({
    colors: { background: colors.primaryContainer, text: colors.onPrimaryContainer },
    iconSize: 28,
    withBorder: true,
  }),
  /** The one in the app bars. */
  Filled: counter({ colors: pickFilledColors(), iconSize: 28 }),
  LargeIcon: counter({ colors: { background: colors.primarySurface, text: colors.onPrimarySurface }, iconSize: 36 }),
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing1,
    paddingVertical: sizes.spacing2,
    paddingHorizontal: sizes.spacing3,
    borderRadius: sizes.radiusCircle,
    overflow: 'hidden',
  },
  border: { borderWidth: 2, borderColor: colors.primary },
})
