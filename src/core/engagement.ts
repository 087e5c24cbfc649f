/** The channels of the server's message queue. */
export enum MessageQueueChannel {
  DAILY_STREAKS = 'daily_streak',
  ADJOE_ADVANCE_QUEST = 'adjoe_advance_quest',
  DAILY_QUESTS = 'quest_v2',
  FB_REVENUE = 'fb_events',
  PROMO_MAIL = 'promo_mail',
  IAP = 'external_unique_reward',
}

export enum ClickOfferStatus {
  AVAILABLE = 'available',
  PENDING = 'pending',
  DONE = 'done',
}

/** The name under which the Revolut sign-up offer is looked up. */
export const REVOLUT_SIGNUP_BONUS = 'Revolut Signup Bonus'

export enum StreakTaskType {
  PLAYTIME = 0,
}

export enum StreakRewardType {
  MONEY = 'money',
}

/** The colour of a milestone. */
export enum MilestoneType {
  None = '',
  Pink = 'pink',
  Blue = 'blue',
  Green = 'green',
  Orange = 'orange',
}

export enum StreakMessageType {
  DAILY_STREAK_FAILED = 'dailyStreakFailed',
  DAILY_STREAK_COMPLETED = 'dailyStreakCompleted',
  DAILY_STREAK_TASK_COMPLETED = 'dailyStreakTaskCompleted',
}

export enum QuestType {
  ADVANCE_PLUS = 'advancePlus',
  PLAYTIME_APP = 'playtimeApp',
  PLAYTIME_GENERAL = 'playtimeGeneral',
  IAP = 'iap',
  INSTALL = 'install',
}

export enum QuestMessageType {
  DAILY_QUEST_COMPLETED = 'questCompleted',
}

/** One day of a streak. */
export interface StreakTask {
  id: string
  completed: boolean
  /** Counts from 1. */
  position: number
  name: string
  /** The backend sends a text; the app reads it into the local day. */
  day: string | Date
  type: number
  isMilestone: boolean
  /** The milestone's colour, the empty text for none. */
  milestoneType: string
  /** Seconds of play, needed and done. */
  progress: { goal: number; progress: number }
  reward: { type: string; claimed: boolean; value: { currency: string; amount: number } }
}

/** Play one game every day for a number of days. */
export interface Streak {
  id: string
  /** The package name of the game. */
  appId: string
  createdAt: string
  tasks: StreakTask[]
}

export interface Quest {
  id: string
  questType: string
  /** Missing for quests that any game fulfils. */
  appId?: string
  appName: string
  completed: boolean
  reward: { currency: string; amount: number }
  endTime: string
  /** Seconds, dollars or a count, by the kind of quest. */
  progress: { goal: number; progress: number; targetLevelName: string; targetLevelDescription: string }
}

/** A message of the server's queue; its further fields depend on the channel. */
export interface QueueMessage {
  type: string
  task?: StreakTask
  /** The one that is completed. */
  quest?: Quest
  /** Coins for a purchase, and the game that it was made in. */
  amount?: number
  packageId?: string
  /** What Facebook is to hear of. */
  eventName?: string
  value?: number
  [field: string]: unknown
}

/** A sponsored link that pays a reward. */
export interface ClickOffer {
  offerId: string
  campaignName: string
  campaignCoverImage: string
  campaignLogoImage: string
  affiliateLink: string
  /** Where the offer may show, for example "payout-paypal". */
  placements: string[]
  reward: { currency: string; amount: number }
  translation: { descriptionShort: string; descriptionLong: string }
  /** "available", "pending" or "done". */
  status: string
}

export const isStreakCompletedMessage = (message?: QueueMessage) =>
  message?.type === StreakMessageType.DAILY_STREAK_COMPLETED
export const isStreakFailedMessage = (message?: QueueMessage) => message?.type === StreakMessageType.DAILY_STREAK_FAILED
export const isStreakTaskCompletedMessage = (message?: QueueMessage) =>
  message?.type === StreakMessageType.DAILY_STREAK_TASK_COMPLETED
export const isQuestTaskCompletedMessage = (message?: QueueMessage) =>
  message?.type === QuestMessageType.DAILY_QUEST_COMPLETED
