/*
 * Shows the wallet balance as a pressable amount between two decorative leaves, and asks the
 * wallet store to load when the card mounts. As an observer it renders again when the store fields
 * it reads change, so the effect has no result to hand over. The shimmer follows the store's
 * loading flag, and missing usage access dims the content.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { AppIcons, Icon, Mark, ShimmerView, TextVariants, Touchable } from '@/ui/kit'
import { describeBalance, formatBalance } from '@/util/payout/coinValue'

const { colors, sizes } = appTheme

/** The head of the first tab: all the coins that the user has. */
export const WalletCard = observer(({ onPress }: { onPress: () => void }) => {
  const [walletStore] = useDependency('WalletStore')
  // Can be undefined when there is no store. The same value goes into the visible text and the
  // aria-label, so the two can't drift apart.
  const balance = walletStore?.knownBalance
  // The content is dimmed unless usagePermissionAccepted is truthy, so an undefined store dims it
  // as well.
  const [offerwallStore] = useDependency('OfferwallStore')
  // The inset goes into the padding and into both leaf positions, so they move down together. With
  // an inset of 40 the leaves sit at 48 and 8.
  const { top } = useSafeAreaInsets()

  // Runs after mounting and again if the hook hands out a different store; a new balance doesn't
  // start another load.
  useEffect(() => {
    walletStore?.loadWallet()
  }, [walletStore])

  return (
    <View style={[styles.card, { paddingTop: top + sizes.spacing2 }]}>
      <Leaf size={120} style={{ left: -38, top: top + 8, transform: [{ rotate: '-18deg' }] }} />
      <Leaf size={132} style={{ right: -26, top: top - 32, transform: [{ rotate: '160deg' }] }} />
      <ShimmerView
        isLoading={walletStore?.isLoadWalletRequestLoading ?? false}
        style={[styles.content, !offerwallStore?.usagePermissionAccepted && styles.dimmed]}
        shimmerStyle={styles.dimmed}
      >
        <View>
          <TextVariants.LabelLarge text={i18n.t('VANTREL_WALLET_TITLE')} style={{ color: 'on-secondary' }} />
        </View>
        <Touchable aria-label={describeBalance(balance)} style={styles.balance} onPress={onPress}>
          <Icon image={AppIcons.coinIconSvg} size={32} />
          <TextVariants.DisplaySmall text={formatBalance(balance)} style={{ color: 'on-secondary' }} />
        </Touchable>
      </ShimmerView>
    </View>
  )
})

/**
 * Decoration, hidden from screen readers. It is positioned absolutely within the card, whose
 * hidden overflow cuts off what the negative offsets push past the edge.
 */
function Leaf({ size, style }: { size: number; style: ViewStyle }) {
  return (
    <View aria-hidden style={[styles.leaf, style]}>
      <Icon image={Mark} size={size} color={colors.secondary60} />
    </View>
  )
}

const styles = StyleSheet.create({
  // Its lower end lies behind the panel with the cards.
  card: { alignItems: 'center', paddingBottom: 52, backgroundColor: colors.secondary, overflow: 'hidden' },
  content: { alignItems: 'center', gap: sizes.spacing1 },
  dimmed: { opacity: 0.5 },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    paddingVertical: sizes.spacing1,
    paddingHorizontal: sizes.spacing5,
  },
  leaf: { position: 'absolute' },
})
