import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { platform } from '@/platform/platform'
import { useDependencies } from '@/ui/hooks/useDependencies'
import type { ROUTES, StackRoutes } from '@/util/navigation/routes'
import { PayoutType } from '@/util/payout/payoutTypes'

/** The reward that the page was opened with. The store forgets it after an attempt. */
export function useReward() {
  const { corePayoutStore, paypalStore, tangoStore } = useDependencies()
  const { category, option } = useRoute<RouteProp<StackRoutes, typeof ROUTES.REWARD_DETAILS>>().params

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
    corePayoutStore.setCategory(category)
    corePayoutStore.setPayoutOption(option)
    switch (category.optionType) {
      case PayoutType.PAYPAL:
        return paypalStore.onConfirmClick(option, false)
      case PayoutType.TANGO:
      case PayoutType.ZBD:
        return tangoStore.onConfirmClick(option)
    }
  }
  return { category, option, beginPress, cashOut }
}
