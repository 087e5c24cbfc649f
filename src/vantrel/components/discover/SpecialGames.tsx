/*
 * Shows the coins waiting in the vault and moves them to the wallet on a press. The card is drawn
 * from the wallet store, and the offerwall store decides whether it appears while the vault is
 * empty. A press reads the store again and either loads the balance, explains that there is
 * nothing to claim, or transfers everything.
 */
import lightning from '@iconify-icons/ph/lightning-fill'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { CardShimmerView, Icon, Pictures, TextVariants } from '@/ui/kit'
import { formatBalance } from '@/util/payout/coinValue'
import { calculateProgressPercentage } from '../../domain/rules/calculateProgressPercentage'
import { EarnCard } from './EarnCard'
import { ENDLESS, ProgressBarComponent } from './ProgressBarComponent'
import { useIsClaiming } from './useIsClaiming'
import { useIsOfferwallLoading } from './useIsOfferwallLoading'

/** The coins from partner games, which wait in the vault until the user claims them. */
export const SpecialGames = observer(() => {
  const { offerWallStore, walletStore } = useDependencies()
  const [rewardStore] = useDependency('RewardStore')
  const isLoading = useIsOfferwallLoading()
  // Claims from the other card count too, so the button here is off while one of those is under
  // way.
  const isClaiming = useIsClaiming()
  const { vaultBalance, isLoadVaultRequestLoading, isLoadWalletRequestLoading } = walletStore
  // Also keeps the placeholder away below: coins that were seen once don't vanish during a reload.
  const hasCoins = vaultBalance > 0
  // Coins that are there can be seen and claimed, whatever else keeps the card away.
  if (!hasCoins && !(offerWallStore.isExpanded && offerWallStore.usagePermissionAccepted)) return null

  const claim = () => {
    // An unknown balance is not an empty one. This press only loads it, and claiming takes
    // another.
    if (walletStore.knownVaultBalance === undefined) return walletStore.loadVaultBalance()
    // Has to come after the check above, or a balance that was never loaded would be reported as
    // empty.
    if (!walletStore.isVaultClaimable) return rewardStore?.showEmptyProgressSnackbar()
    walletStore.transferAllFromVault()
  }

  // The placeholder appears only while loading without coins. Later loads show as a spinner in the
  // bar, which also disables its button.
  return (
    <CardShimmerView isLoading={isLoading && !hasCoins} style={styles.placeholder}>
      <EarnCard title={i18n.t('VANTREL_SPECIAL_GAMES_TITLE')} picture={Pictures.clover}>
        <ProgressBarComponent
          progressPercentage={calculateProgressPercentage(vaultBalance)}
          minValue={formatBalance(walletStore.knownVaultBalance)}
          maxValue={ENDLESS}
          games={i18n.t('VANTREL_SPECIAL_GAMES_TITLE')}
          showClaimButton
          onClaim={claim}
          isLoading={isLoadVaultRequestLoading || isLoadWalletRequestLoading || isClaiming}
          backgroundColor={colors.primaryFixedVariant}
          progressColor={colors.primary}
          buttonShowEvent={QVEvents.SPECIAL_COINS_CLAIM_BUTTON_SHOW}
          buttonClickEvent={QVEvents.SPECIAL_COINS_CLAIM_BUTTON_CLICK}
        />
        <View style={styles.footer}>
          <Icon image={lightning} size={16} color={colors.primary} />
          <View style={styles.words}>
            <TextVariants.BodySmallWithHighlight
              textBefore={i18n.t('SPECIAL_GAMES_DESC_1')}
              textHighlight={i18n.t('SPECIAL_GAMES_DESC_2')}
              textAfter={i18n.t('SPECIAL_GAMES_DESC_3')}
            />
          </View>
        </View>
      </EarnCard>
    </CardShimmerView>
  )
})

const { colors } = appTheme

/**
 * The height of the placeholder holds room for the card while it loads. The words take what the
 * icon leaves of the row and wrap within it.
 */
const styles = StyleSheet.create({
  placeholder: { height: 140 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flex: 1 },
})
