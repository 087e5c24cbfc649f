import type { PartnerApp } from '@/core/partnerApp'
import { parsePromotionTimeMs } from '@/util/parsePromotionTimeMs'

/** 0 for a promotion without an end that can be read: it never runs. */
export function getPromotionEndTimeMs({ promoEndDate }: PartnerApp): number {
  return parsePromotionTimeMs(promoEndDate) ?? 0
}

export function isPromotionRunning(app: PartnerApp): boolean {
  const now = Date.now()
  const start = parsePromotionTimeMs(app.promoStartDate) ?? 0
  return app.promoFactor != null && start <= now && now < getPromotionEndTimeMs(app)
}

/** The game whose promotion runs on when all others have ended; the first of several. */
export function findLongestRunningPromotion(apps: readonly PartnerApp[]): PartnerApp | null {
  return apps
    .filter(isPromotionRunning)
    .reduce<PartnerApp | null>(
      (longest, app) => (longest && getPromotionEndTimeMs(longest) >= getPromotionEndTimeMs(app) ? longest : app),
      null,
    )
}
