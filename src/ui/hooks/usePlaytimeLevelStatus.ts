import { useEffect, useState } from 'react'
import { CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { EmptyPartnerAppStatus, getLevelStatus } from '@/util/games/rewardLevels'

/** How far a playtime game has come; games of other kinds leave the last status as it was. */
export function usePlaytimeLevelStatus(app: PartnerApp) {
  const [status, setStatus] = useState(EmptyPartnerAppStatus)
  useEffect(() => {
    if (app.campaignType === CAMPAIGN_TYPE_PLAYTIME) getLevelStatus(app).then(setStatus)
  }, [app])
  return status
}
