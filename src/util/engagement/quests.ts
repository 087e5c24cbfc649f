/*
 * Selects, sums and describes daily quests, and holds two small helpers for icons and percentages.
 * The functions keep no state and leave their input unchanged. Both sums share one reducer, with
 * today's sum filtering out completed quests first. Texts come from i18n, with a key and
 * parameters chosen by the kind of quest.
 */
import { type Quest, QuestType } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { getAppCurrency } from '../currency'
import { secondsToMinutes } from '../timeTexts'

/** The quests that show with a game: its own, and those that any game fulfils while they are open. */
export function getQuestsForApp(quests: Quest[], packageName: string): Quest[] {
  return quests.filter(({ questType, appId, completed }) => {
    // Playtime in any game ignores appId, so this check must come before the comparison with the
    // package.
    if (questType === QuestType.PLAYTIME_GENERAL) return !completed
    if (questType === QuestType.INSTALL) return !completed && (!appId || appId === packageName)
    // The remaining kinds stay visible after completion, but need an exact match.
    return appId === packageName
  })
}

export function getTotalRewardFromAllQuests(quests: Quest[] = []): number {
  return quests.reduce((coins, { reward }) => coins + reward.amount, 0)
}

/** The coins that can still be earned today. */
export function getTodaysRewardFromAllQuests(quests: Quest[] = []): number {
  return getTotalRewardFromAllQuests(quests.filter(({ completed }) => !completed))
}

/**
 * The meaning of progress.goal depends on the kind: dollars for a purchase, seconds for playtime.
 * An unknown kind gives an empty text and doesn't throw.
 */
export function getQuestMessage({ questType, appName: game, progress, reward }: Quest): string {
  switch (questType) {
    case QuestType.INSTALL:
      return i18n.t('DAILY_QUEST_INSTALL_DESCRIPTION', { coins: `${reward.amount} ${getAppCurrency()}` })
    case QuestType.IAP:
      return i18n.t('DAILY_QUEST_IAP_DESCRIPTION', { money: `$${progress.goal}` })
    case QuestType.PLAYTIME_GENERAL:
      return i18n.t('DAILY_QUEST_PLAYTIME_GENERAL_DESCRIPTION', { minutes: secondsToMinutes(progress.goal) })
    case QuestType.PLAYTIME_APP:
      return i18n.t('DAILY_QUEST_PLAYTIME_APP_DESCRIPTION', { game, minutes: secondsToMinutes(progress.goal) })
    case QuestType.ADVANCE_PLUS:
      return i18n.t('DAILY_QUEST_ADVANCE_PLUS_DESCRIPTION', { game, level: progress.targetLevelDescription })
    default:
      return ''
  }
}

export function getImageUrlFromAppId(apps: PartnerApp[], appId: string): string {
  return apps.find(({ packageName }) => packageName === appId)?.iconUrl ?? ''
}

export function calculatePercentage(part: number, whole?: number, decimals = 2): number {
  // A missing or zero whole returns 0 before the division. For 1 of 3, toFixed gives "33.33" and
  // Number turns it back into 33.33, which also drops trailing zeros.
  return whole ? Number(((part / whole) * 100).toFixed(decimals)) : 0
}
