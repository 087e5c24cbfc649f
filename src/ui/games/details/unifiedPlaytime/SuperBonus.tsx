/*
 * Shows the coins that getIapEventCoins finds for a game in an AmountPanel, or nothing at all.
 */
import wand from '@iconify-icons/ph/magic-wand-fill'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { CoinAmountVariants, TextVariants } from '@/ui/kit'
import { getIapEventCoins } from '@/util/games/purchaseTask'
import { AmountPanel } from './AmountPanel'

/**
 * Fills in both the title and the description, so the two name the same price.
 */
const PRICE = { amount: 1, currency: '$' }

/** What a game pays for each dollar that is spent in it, if it does. */
export function SuperBonus({ app }: { app: PartnerApp }) {
  const coins = getIapEventCoins(app)
  // Hides the panel for 0 coins as well as for a missing value.
  if (!coins) return null
  return (
    <AmountPanel
      icon={wand}
      title={i18n.t('UNIFIED_PLAYTIME_SUPER_BONUS', PRICE)}
      amount={<CoinAmountVariants.Large coins={coins} isIconRight={false} textColor="on-secondary-surface" />}
    >
      <TextVariants.BodySmall text={i18n.t('UNIFIED_PLAYTIME_SUPER_BONUS_DESC', PRICE)} />
    </AmountPanel>
  )
}
