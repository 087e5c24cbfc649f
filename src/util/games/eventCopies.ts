import type { PartnerApp } from '@/core/partnerApp'

export function deepCloneEvents<T extends object>(events: readonly T[] = []): T[] {
  return events.map(event => ({ ...event }))
}

/** Gives the game lists of its own, which may then change without changing those of its copies. */
export function cloneAppEvents(app: PartnerApp): PartnerApp {
  const config = app.advancePlusConfig
  if (config) {
    config.sequentialEvents = deepCloneEvents(config.sequentialEvents)
    config.bonusEvents = deepCloneEvents(config.bonusEvents)
  }
  app.rewardConfig = deepCloneEvents(app.rewardConfig)
  return app
}
