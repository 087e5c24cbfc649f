import type { AdvancePlusEvent, PartnerApp } from '@/core/partnerApp'
import { isTillmoss } from '@/util/brand'

/** Parts of words count too: "pack" is also found in "backpack". */
const PURCHASE_KEYWORDS =
  /purchas(e|ing)|withdraw|deposit|pack|free|vip|premium|bitcoin|subscri(be|ption)|bundl(e|ing)/i

export function isEmptyBonusEvent(event: AdvancePlusEvent): boolean {
  return !(
    event.name ||
    event.description ||
    event.coins ||
    event.timedCoins ||
    event.completedRewards ||
    event.rewardsCount ||
    event.timedCoinsDurationInMin
  )
}

export function filterEmptyBonusEvents(app: PartnerApp): PartnerApp {
  const config = app.advancePlusConfig
  if (!config?.bonusEvents) return app
  const bonusEvents = config.bonusEvents.filter(event => !isEmptyBonusEvent(event))
  return { ...app, advancePlusConfig: { ...config, bonusEvents } }
}

/** Tillmoss hides the tasks that ask for purchases. */
export function containsIAPKeywords({ name = '', description = '' }: AdvancePlusEvent): boolean {
  return isTillmoss && PURCHASE_KEYWORDS.test(`${description} ${name}`)
}

/** Whether to hide a bonus task. */
export function shouldFilterBonusEvent(event: AdvancePlusEvent): boolean {
  return isEmptyBonusEvent(event) || containsIAPKeywords(event)
}
