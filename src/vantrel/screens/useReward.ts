import { useRef, useState } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { platform } from '@/platform/platform'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { PayoutType } from '@/util/payout/payoutTypes'

/** The reward that the user has chosen, for an observer. The store forgets it after an attempt, the page doesn't. */
export function useReward() {
  const { corePayoutStore, paypalStore, tangoStore } = useDependencies()
  const { category, payoutOption } = corePayoutStore
  const [reward, setReward] = useState({ category, option: payoutOption })
  if (payoutOption && payoutOption !== reward.option) setReward({ category, option: payoutOption })

  /** A finger that came down while a payout ran may be lifted after its end. It doesn't ask for another one. */
  const isPressTooEarly = useRef(false)
  const beginPress = () => {
    isPressTooEarly.current = corePayoutStore.isPayoutRunning
  }

  const cashOut = async () => {
    const isTooEarly = isPressTooEarly.current || corePayoutStore.isPayoutRunning
    // Screen readers press without a finger.
    isPressTooEarly.current = false
    if (isTooEarly) {
      platform.notices.toast(i18n.t('PAYOUT_DIALOG_REQUESTED_TOAST'), 'short')
      return
    }
    corePayoutStore.setCategory(reward.category)
    corePayoutStore.setPayoutOption(reward.option)
    switch (reward.category?.optionType) {
      case PayoutType.PAYPAL:
        return paypalStore.onConfirmClick(reward.option, false)
      case PayoutType.TANGO:
      case PayoutType.ZBD:
        return tangoStore.onConfirmClick(reward.option)
    }
  }
  return { ...reward, beginPress, cashOut }
}
