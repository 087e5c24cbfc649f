import { useEffect } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { InSheet } from '@/testing/InSheet'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ClaimedCoinsInfoBottomsheet } from './ClaimedCoinsInfoBottomsheet'
import { UsagePermissionBottomSheet } from './UsagePermissionBottomSheet'

export const examples = {
  'Claimed coins': function ClaimedCoins() {
    const { offerWallStore } = useDependencies()
    useEffect(() => offerWallStore.setClaimedCoins(1500), [offerWallStore])
    return (
      <InSheet>
        <ClaimedCoinsInfoBottomsheet />
      </InSheet>
    )
  },
  'Usage permission': function UsagePermission() {
    const { usageStore } = useDependencies()
    useEffect(() => {
      usageStore.setUsagePermissionBottomSheetProps({
        ...usageStore.usagePermissionBottomSheetProps,
        headline: i18n.t('USAGE_PERMISSION_BS_TITLE'),
        description: i18n.t('USAGE_PERMISSION_BS_DESC', { currency: 'Coins', appName: 'Fernplay' }),
      })
    }, [usageStore])
    return (
      <InSheet>
        <UsagePermissionBottomSheet />
      </InSheet>
    )
  },
}
