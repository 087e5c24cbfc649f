/*
 * Shows the total coins of a game times a factor kept in state, which starts at 1 and follows the
 * booster while it applies. Above 1, the plain total stands in front of the raised one.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { CoinAmountVariants } from '@/ui/kit'
import { totalCoinsForApp } from '@/util/games/totalCoins'
import { useBoostedReward } from '../useBoostedReward'
import { AmountPanel } from './AmountPanel'

interface Props {
  app: PartnerApp
  isInstalled: boolean
}

/** All that a game can pay. An amount that our own booster has raised stays, also when the booster ends. */
export const TotalReward = observer(({ app, isInstalled }: Props) => {
  const { isBoosted, qvFactor } = useBoostedReward(app, isInstalled)
  const [factor, setFactor] = useState(1)
  // Setting state while rendering makes React render again at once, and the comparison is what
  // stops that from looping. Nothing sets the factor back: 2,400 coins raised to 7,200 stay so
  // until the component unmounts.
  if (isBoosted && factor !== qvFactor) setFactor(qvFactor)
  const coins = totalCoinsForApp(app)
  return (
    <AmountPanel
      title={i18n.t('UNIFIED_PLAYTIME_TOTAL_REWARD')}
      amount={
        <>
          {factor > 1 && <CoinAmountVariants.Previous coins={coins} />}
          <CoinAmountVariants.Large coins={coins * factor} isIconRight={false} textColor="primary" />
        </>
      }
    />
  )
})
