/*
 * Chooses the translated text that says what a game's coins are paid for, by campaign type. Only
 * playtime games that aren't unified use the seconds, which timeToReachNextLevelInMinutes turns
 * into the number in the text.
 */
import { i18n } from '@/core/i18n/i18n'
import {
  CAMPAIGN_TYPE_ADVANCE,
  CAMPAIGN_TYPE_ADVANCE_PLUS,
  CAMPAIGN_TYPE_PLAYTIME,
  type PartnerApp,
} from '@/core/partnerApp'
import { secondsToMinutes } from '@/util/timeTexts'
import { isUnifiedApp } from './multiplierEvents'

/** What an amount on a game's card is paid for: "per 5 min". */
export function rewardBy(app: PartnerApp, secondsToNextLevel: number): string {
  switch (app.campaignType) {
    case CAMPAIGN_TYPE_PLAYTIME:
      return isUnifiedApp(app)
        ? i18n.t('CARD_REWARD_DESCRIPTION')
        : i18n.t('PER_X_MINUTES', { time: timeToReachNextLevelInMinutes(secondsToNextLevel) })
    case CAMPAIGN_TYPE_ADVANCE:
      return i18n.t('PER_LEVEL')
    case CAMPAIGN_TYPE_ADVANCE_PLUS:
      return i18n.t('ADVANCE_PLUS_COIN_AMOUNT_DESCRIPTION_2')
    default:
      return ''
  }
}

export function timeToReachNextLevelInMinutes(seconds: number): number {
  // Exactly 0 is answered with 1 here; all other values are left to secondsToMinutes.
  return seconds === 0 ? 1 : secondsToMinutes(seconds)
}
