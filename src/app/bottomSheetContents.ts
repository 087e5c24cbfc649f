import type { ComponentType } from 'react'
import { BottomSheetContentState as State } from '@/core/BottomSheetContentState'
import { DailyStreakTaskCompletedBottomSheet } from '@/ui/engagement/streaks/sheets/DailyStreakTaskCompletedBottomSheet'
import { StreaksInfoBottomSheet } from '@/ui/engagement/streaks/sheets/StreaksInfoBottomSheet'
import { AdvancePlusBonusTaskInfoBottomsheet } from '@/ui/sheets/contents/AdvancePlusBonusTaskInfoBottomsheet'
import { BoostRewardsBottomSheet } from '@/ui/sheets/contents/BoostRewardsBottomSheet'
import { BoostsOverviewBottomSheet } from '@/ui/sheets/contents/BoostsOverviewBottomSheet'
import { ClaimedCoinsInfoBottomsheet } from '@/ui/sheets/contents/ClaimedCoinsInfoBottomsheet'
import { EmailCollectorEmailVerificationBottomSheet } from '@/ui/sheets/contents/EmailCollectorEmailVerificationBottomSheet'
import { EmailCollectorInfoBottomSheet } from '@/ui/sheets/contents/EmailCollectorInfoBottomSheet'
import { EmailCollectorRewardInputBottomSheet } from '@/ui/sheets/contents/EmailCollectorRewardInputBottomSheet'
import { EmailCollectorRewardSuccessBottomSheet } from '@/ui/sheets/contents/EmailCollectorRewardSuccessBottomSheet'
import { InsufficientCoinsBottomSheet } from '@/ui/sheets/contents/InsufficientCoinsBottomSheet'
import { InfoLarge, InfoMedium, InfoSmall } from '@/ui/sheets/contents/LayoutSample'
import { PerGameBoosterBottomSheet } from '@/ui/sheets/contents/PerGameBoosterBottomSheet'
import { UsagePermissionBottomSheet } from '@/ui/sheets/contents/UsagePermissionBottomSheet'
import { GiveWay } from '@/ui/sheets/GiveWay'

const Nothing = () => null

/** What the sheet draws for each request. A content takes nothing: it asks the stores itself. */
export const bottomSheetContents: Record<State, ComponentType> = {
  [State.COLLAPSED]: Nothing,
  [State.COINBASE_LOGIN]: Nothing,
  [State.FACE_VERIFICATION_INFO]: Nothing,
  [State.FACE_VERIFICATION_SUCCESS]: Nothing,
  [State.FACE_VERIFICATION_FAILED]: Nothing,
  [State.FACE_VERIFICATION_REVIEW]: Nothing,
  [State.FACE_VERIFICATION_CANCEL]: Nothing,
  [State.EMAIL_VERIFICATION_INFO]: Nothing,
  [State.EMAIL_VERIFICATION_SUCCESS]: Nothing,
  [State.PAYOUT_SUCCESS_COINBASE]: Nothing,
  [State.PAYOUT_SUCCESS_REVOLUT]: Nothing,
  [State.PAYOUT_INFO_COINBASE]: Nothing,
  [State.PAYOUT_FAILURE]: Nothing,
  [State.EMAIL_COLLECTOR]: Nothing,
  [State.CONFIRM_PAYPAL_LOGIN_REDIRECTION]: Nothing,
  [State.INSUFFICIENT_COINS]: InsufficientCoinsBottomSheet,
  [State.VOUCHER_INFO]: Nothing,
  [State.PAYOUT_SUCCESS]: Nothing,
  [State.VOUCHER_SUCCESS]: Nothing,
  [State.PAYOUT_FAILURE_FRAUD]: Nothing,
  [State.PAYPAL_TERMS]: Nothing,
  [State.CONFIRM_PAYOUT]: Nothing,
  [State.REVOLUT_LOGIN]: Nothing,
  [State.USAGE_PERMISSION]: UsagePermissionBottomSheet,
  [State.BOOSTER_REWARD]: BoostRewardsBottomSheet,
  [State.PER_GAME_BOOSTER]: PerGameBoosterBottomSheet,
  [State.ACCOUNT_LEVEL]: Nothing,
  [State.CLAIM_WELCOME_GIFT]: Nothing,
  [State.WELCOME_BONUS]: Nothing,
  [State.PUSH_WOOSH_ACTIVATION]: Nothing,
  [State.SURVEY_FIRST]: Nothing,
  [State.SURVEY_SECOND]: Nothing,
  [State.DAILY_STREAK_TASK_COMPLETED]: DailyStreakTaskCompletedBottomSheet,
  [State.DAILY_QUEST_TASK_COMPLETED]: GiveWay,
  [State.ADVANCE_PLUS_BONUS_TIME_LEFT]: AdvancePlusBonusTaskInfoBottomsheet,
  [State.CLAIMED_COINS_INFO]: ClaimedCoinsInfoBottomsheet,
  [State.PLAYTIME_REWARD_BOOST]: Nothing,
  [State.MAIN_SCREENS_LEVELS]: Nothing,
  [State.MAIN_SCREENS_BOOSTERS]: BoostsOverviewBottomSheet,
  [State.EMAIL_COLLECTOR_INFO]: EmailCollectorInfoBottomSheet,
  [State.EMAIL_COLLECTOR_REWARD_INPUT]: EmailCollectorRewardInputBottomSheet,
  [State.EMAIL_COLLECTOR_EMAIL_VERIFICATION]: EmailCollectorEmailVerificationBottomSheet,
  [State.EMAIL_COLLECTOR_REWARD_SUCCESS]: EmailCollectorRewardSuccessBottomSheet,
  [State.IAP_DETAILS]: Nothing,
  [State.IAP_SUCCEEDED]: Nothing,
  [State.REMOVE_EXPIRED_GAME]: Nothing,
  [State.INFO_SMALL]: InfoSmall,
  [State.INFO_MEDIUM]: InfoMedium,
  [State.INFO_LARGE]: InfoLarge,
  [State.STREAKS_INFO]: StreaksInfoBottomSheet,
  [State.DAILY_PAYOUT_LIMIT_REACHED]: Nothing,
}
