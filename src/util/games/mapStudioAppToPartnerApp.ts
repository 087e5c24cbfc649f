/*
 * Converts campaigns as the offerwall delivers them into the app's own game records. Nulls are
 * stripped from the whole campaign first, because the defaults in the later destructuring apply to
 * undefined only. Small helpers then build the parts for tasks, for multipliers and cashback, and
 * for the days that the game pays. Missing texts and numbers become empty or 0 where the record
 * needs a value, and stay undefined where their absence means something.
 */
import type { AdvancePlusConfig, AdvancePlusEvent, EventConfigs, PartnerApp } from '@/core/partnerApp'
import type { StudioApp, TaskAction } from '@/platform/playtime'
import { getFractionalDaysBetween } from '@/util/dates'
import { findTheBiggestCoinAmountDifference } from './coinAmounts'

/** For how many days a campaign pays when the offerwall doesn't say. */
const DEFAULT_POSTBACK_DAYS = 90

type EventConfig = NonNullable<StudioApp['eventConfig']>

export function mapAdjoeAppsToPartnerApps(campaigns: StudioApp[]): PartnerApp[] {
  return campaigns.map(mapStudioAppToPartnerApp)
}

export function mapStudioAppToPartnerApp(campaign: StudioApp): PartnerApp {
  // The default for eventConfig lets the code below read its fields without checks. A null would
  // pass by that default and make the first such read throw, hence the cleaning before it.
  const { eventConfig = {}, promotion, image, video, installedAt = '', ...app } = withoutNulls(campaign)
  const eventConfigs = toEventConfigs(eventConfig)
  // Missing figures of a level count as 0. An installation date that can't be read gives NaN,
  // which createdAt turns into undefined. The same total fills advanceTotalLimit, where a missing
  // one becomes 0, and totalCoinsPossible, where it stays undefined.
  return {
    packageName: app.appID ?? app.appBundleID ?? '',
    campaignUUID: app.campaignUUID ?? '',
    name: app.appName,
    description: app.appDescription,
    iconUrl: app.iconImage,
    campaignType: app.campaignType,
    landscapeImageUrl: image?.landscape ?? '',
    portraitImageUrl: image?.portrait,
    videoUrl: video?.landscape ?? '',
    portraitVideoUrl: video?.portrait,
    rewardConfig: (eventConfig.timeBasedActions ?? []).map(
      ({ level = 0, playDuration = 0, amount = 0, rewardedAt }) => ({
        level,
        seconds: playDuration,
        value: amount,
        rewardedAt,
      }),
    ),
    advanceTotalLimit: eventConfig.totalCoinsPossible ?? 0,
    advancePlusConfig: toAdvancePlusConfig(eventConfig),
    advancePlusCoins: eventConfig.totalCoinsCollected,
    advancePlusActionDescription: promotion?.promotionDescription,
    advancePlusRewardAction: promotion?.name,
    eventConfigs,
    promoStartDate: promotion?.startTime,
    promoEndDate: promotion?.endTime,
    promoFactor: promotion?.boostFactor,
    category: app.appCategory,
    createdAt: Date.parse(installedAt) || undefined,
    inAppPurchaseEnabled: !!eventConfigs?.inAppPurchaseRewardConfig,
    totalCoinsPossible: eventConfig.totalCoinsPossible,
    totalOriginalCoinsPossible: eventConfig.totalOriginalCoinsPossible,
    secondsToNextLevel: eventConfig.secondsToNextLevel,
    postbackDuration: getPostbackDays(installedAt, app.rewardingExpiresAt),
    installDate: installedAt,
  }
}

/** The native bridge hands over null for what is missing. The user waits: by way of JSON it takes ten times as long. */
function withoutNulls<T>(value: T): T {
  // Nulls that are items of an array stay in place, so the positions of the others don't shift;
  // only properties are dropped.
  if (Array.isArray(value)) return value.map(withoutNulls) as T
  if (typeof value !== 'object' || value === null) return value
  // Builds a new object and leaves the input unchanged. It suits plain data only: a Date has no
  // entries of its own and would come out as an empty object.
  const copy: Record<string, unknown> = {}
  for (const [key, part] of Object.entries(value)) {
    if (part !== null) copy[key] = withoutNulls(part)
  }
  return copy as T
}

function toAdvancePlusConfig(config: EventConfig): AdvancePlusConfig | undefined {
  // One reading of the clock serves all tasks, so two boosts with the same end can't differ in
  // whether they have expired.
  const now = Date.now()
  const sequentialEvents = (config.sequentialActions ?? []).map(action => toAdvancePlusEvent(action, now))
  const bonusEvents = (config.bonusActions ?? []).map(action => toAdvancePlusEvent(action, now))
  // Undefined tells that the campaign has nothing of this kind. The comparison with undefined
  // matters, since a collected total of 0 must still yield a config.
  if (!sequentialEvents.length && !bonusEvents.length && config.totalCoinsCollected === undefined) return undefined
  return {
    sequentialEvents,
    bonusEvents,
    totalCoins: config.totalCoinsCollected,
    highestBonusEventCoins: findTheBiggestCoinAmountDifference(bonusEvents),
    highestSequentialEventCoins: findTheBiggestCoinAmountDifference(sequentialEvents),
    totalOriginalCoinsPossible: config.totalOriginalCoinsPossible,
    totalSequentialCoins: config.totalSequentialCoins,
    totalOriginalSequentialCoins: config.totalOriginalSequentialCoins,
    totalBonusCoins: config.totalBonusCoins,
    totalOriginalBonusCoins: config.totalOriginalBonusCoins,
  }
}

function toAdvancePlusEvent(action: TaskAction, now: number): AdvancePlusEvent {
  const { isTimed = false, boosterExpiresAt } = action
  // A boost has expired from the very moment of its end. Without a readable end Date.parse gives
  // NaN, and as NaN <= now is false, such a boost never expires. A task that isn't timed can't
  // expire either, whatever end it carries.
  return {
    name: action.name,
    description: action.taskDescription ?? '',
    coins: action.amount ?? 0,
    rewardedAt: action.rewardedAt,
    timedCoinsDurationInMin: action.timedCoinsDuration ?? 0,
    timedCoins: action.timedCoins ?? 0,
    isBoostedEvent: isTimed,
    isBoostedEventExpired: isTimed && Date.parse(boosterExpiresAt ?? '') <= now,
    boostedEventExpiresAt: boosterExpiresAt,
  }
}

function toEventConfigs({ cashbackReward, multipliersActions = [] }: EventConfig): EventConfigs | undefined {
  // An empty cashback object is truthy and therefore counts; an empty list of multipliers does
  // not.
  if (!cashbackReward && !multipliersActions.length) return undefined
  // Either part can be there without the other. With cashback alone the multiplier config stays
  // undefined, so the game isn't taken for one with multipliers.
  return {
    inAppPurchaseRewardConfig: cashbackReward,
    timeRewardMultiplierConfig: multipliersActions.length
      ? {
          isPlaytimeWithMultiplier: true,
          events: multipliersActions.map(action => ({
            eventName: action.eventName ?? '',
            multiplierFactorPercentage: action.multiplierFactorPercentage ?? 0,
            multiplierLevels: action.multiplierLevels ?? 0,
            description: action.eventDescription ?? '',
            status: action.status,
            usedLevel: action.usedLevels,
          })),
        }
      : undefined,
  }
}

function getPostbackDays(installedAt: string, expiresAt = ''): number {
  // A day that has begun counts in full: from January 1 at midnight to January 30 at noon are 29.5
  // days, so 30.
  const days = Math.ceil(getFractionalDaysBetween(new Date(installedAt), new Date(expiresAt)))
  // The check for NaN has to come before the lower bound, because Math.max(0, NaN) is NaN as well.
  return Number.isNaN(days) ? DEFAULT_POSTBACK_DAYS : Math.max(0, days)
}
