/*
 * Maps each state of the bottom sheet to the component that is drawn in it. The Record over the
 * whole of State makes the compiler refuse a state without an entry, so a new state needs its line
 * here too. Where isVantrel picks between two components, it does so once, as the module loads,
 * and the choice holds for the whole run. The values are components and not elements, so the code
 * that draws the sheet looks one up by the current state and creates it without props.
 */
import type { ComponentType } from 'react'
import { BottomSheetContentState as State } from '@/core/BottomSheetContentState'
import { DailyStreakTaskCompletedBottomSheet } from '@/ui/engagement/streaks/sheets/DailyStreakTaskCompletedBottomSheet'
import { StreaksInfoBottomSheet } from '@/ui/engagement/streaks/sheets/StreaksInfoBottomSheet'
import { RemoveExpiredAppsBottomSheet } from '@/ui/games/installed/RemoveExpiredAppsBottomSheet'
import { SurveyFirst, SurveySecond } from '@/ui/games/surveys/surveySheets'
import { AccountLevelStatusBottomSheet } from '@/ui/payout/sheets/AccountLevelStatusBottomSheet'
import { CoinbasePayoutLoginBottomSheet } from '@/ui/payout/sheets/CoinbasePayoutLoginBottomSheet'
import { ConfirmComponents } from '@/ui/payout/sheets/ConfirmComponents'
import { ConfirmPaypalRedirectionComponent } from '@/ui/payout/sheets/ConfirmPaypalRedirectionComponent'
import { ConfirmVoucherComponents } from '@/ui/payout/sheets/ConfirmVoucherComponents'
import { CouponPayoutSuccessfulComponents } from '@/ui/payout/sheets/CouponPayoutSuccessfulComponents'
import { DailyPayoutLimitReached } from '@/ui/payout/sheets/DailyPayoutLimitReached'
import { EmailCollectorBottomSheet } from '@/ui/payout/sheets/EmailCollectorBottomSheet'
import { EmailVerificationBottomSheetSuccess } from '@/ui/payout/sheets/EmailVerificationBottomSheetSuccess'
import { EmailVerificationBottomSheetVerification } from '@/ui/payout/sheets/EmailVerificationBottomSheetVerification'
import { FaceVerificationBottomSheetCanceled } from '@/ui/payout/sheets/FaceVerificationBottomSheetCanceled'
import { FaceVerificationBottomSheetFailure } from '@/ui/payout/sheets/FaceVerificationBottomSheetFailure'
import { FaceVerificationBottomSheetInfo } from '@/ui/payout/sheets/FaceVerificationBottomSheetInfo'
import { FaceVerificationBottomSheetReview } from '@/ui/payout/sheets/FaceVerificationBottomSheetReview'
import { FaceVerificationBottomSheetSuccess } from '@/ui/payout/sheets/FaceVerificationBottomSheetSuccess'
import { MainAccountLevelBottomsheet } from '@/ui/payout/sheets/MainAccountLevelBottomsheet'
import { PayoutBottomSheetFailure } from '@/ui/payout/sheets/PayoutBottomSheetFailure'
import { PayoutBottomSheetSuccessCoinbase } from '@/ui/payout/sheets/PayoutBottomSheetSuccessCoinbase'
import { PayoutBottomSheetSuccessRevolut } from '@/ui/payout/sheets/PayoutBottomSheetSuccessRevolut'
import { PayoutFailureFraudComponent } from '@/ui/payout/sheets/PayoutFailureFraudComponent'
import { PayoutSuccessfulComponents } from '@/ui/payout/sheets/PayoutSuccessfulComponents'
import { PayPalTerms } from '@/ui/payout/sheets/PayPalTerms'
import { RevolutPayoutLoginBottomSheet } from '@/ui/payout/sheets/RevolutPayoutLoginBottomSheet'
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
import { PlayTimeRewardBoostBottomSheet } from '@/ui/sheets/contents/PlayTimeRewardBoostBottomSheet'
import { UsagePermissionBottomSheet } from '@/ui/sheets/contents/UsagePermissionBottomSheet'
import { GiveWay } from '@/ui/sheets/GiveWay'
import { isVantrel } from '@/util/brand'
import { ClaimWelcomeGift } from '@/vantrel/components/sheets/ClaimWelcomeGift'
import { PushWooshActivation } from '@/vantrel/components/sheets/PushWooshActivation'
import { VXEmailCollectorBottomSheet } from '@/vantrel/components/sheets/VXEmailCollectorBottomSheet'
import { VXEmailVerificationBottomSheetSuccess } from '@/vantrel/components/sheets/VXEmailVerificationBottomSheetSuccess'
import { VXEmailVerificationBottomSheetVerification } from '@/vantrel/components/sheets/VXEmailVerificationBottomSheetVerification'
import { VXIAPArrivedBottomSheet } from '@/vantrel/components/sheets/VXIAPArrivedBottomSheet'
import { VXIAPDetailsBottomsheet } from '@/vantrel/components/sheets/VXIAPDetailsBottomsheet'
import { WelcomeBonus } from '@/vantrel/components/sheets/WelcomeBonus'

/**
 * Fills the entries of states that have nothing to draw, COLLAPSED and PAYOUT_INFO_COINBASE, so
 * that a lookup gives a component for them as well and the drawing code needs no special case. The
 * brand changes just three entries of the table: EMAIL_VERIFICATION_INFO,
 * EMAIL_VERIFICATION_SUCCESS and EMAIL_COLLECTOR. With isVantrel true, EMAIL_COLLECTOR gives
 * VXEmailCollectorBottomSheet, otherwise EmailCollectorBottomSheet. The other contents from the
 * vantrel folder, such as WelcomeBonus or VXIAPDetailsBottomsheet, are entered whatever the brand.
 * When the state changes to one with another component, React mounts that one afresh, so what a
 * content keeps in its own state is lost.
 */
const Nothing = () => null

/** What the sheet draws for each request. A content takes nothing: it asks the stores itself. */
export const bottomSheetContents: Record<State, ComponentType> = {
  [State.COLLAPSED]: Nothing,
  [State.COINBASE_LOGIN]: CoinbasePayoutLoginBottomSheet,
  [State.FACE_VERIFICATION_INFO]: FaceVerificationBottomSheetInfo,
  [State.FACE_VERIFICATION_SUCCESS]: FaceVerificationBottomSheetSuccess,
  [State.FACE_VERIFICATION_FAILED]: FaceVerificationBottomSheetFailure,
  [State.FACE_VERIFICATION_REVIEW]: FaceVerificationBottomSheetReview,
  [State.FACE_VERIFICATION_CANCEL]: FaceVerificationBottomSheetCanceled,
  [State.EMAIL_VERIFICATION_INFO]: isVantrel
    ? VXEmailVerificationBottomSheetVerification
    : EmailVerificationBottomSheetVerification,
  [State.EMAIL_VERIFICATION_SUCCESS]: isVantrel
    ? VXEmailVerificationBottomSheetSuccess
    : EmailVerificationBottomSheetSuccess,
  [State.PAYOUT_SUCCESS_COINBASE]: PayoutBottomSheetSuccessCoinbase,
  [State.PAYOUT_SUCCESS_REVOLUT]: PayoutBottomSheetSuccessRevolut,
  [State.PAYOUT_INFO_COINBASE]: Nothing,
  [State.PAYOUT_FAILURE]: PayoutBottomSheetFailure,
  [State.EMAIL_COLLECTOR]: isVantrel ? VXEmailCollectorBottomSheet : EmailCollectorBottomSheet,
  [State.CONFIRM_PAYPAL_LOGIN_REDIRECTION]: ConfirmPaypalRedirectionComponent,
  [State.INSUFFICIENT_COINS]: InsufficientCoinsBottomSheet,
  [State.VOUCHER_INFO]: ConfirmVoucherComponents,
  [State.PAYOUT_SUCCESS]: PayoutSuccessfulComponents,
  [State.VOUCHER_SUCCESS]: CouponPayoutSuccessfulComponents,
  [State.PAYOUT_FAILURE_FRAUD]: PayoutFailureFraudComponent,
  [State.PAYPAL_TERMS]: PayPalTerms,
  [State.CONFIRM_PAYOUT]: ConfirmComponents,
  [State.REVOLUT_LOGIN]: RevolutPayoutLoginBottomSheet,
  [State.USAGE_PERMISSION]: UsagePermissionBottomSheet,
  [State.BOOSTER_REWARD]: BoostRewardsBottomSheet,
  [State.PER_GAME_BOOSTER]: PerGameBoosterBottomSheet,
  [State.ACCOUNT_LEVEL]: AccountLevelStatusBottomSheet,
  [State.CLAIM_WELCOME_GIFT]: ClaimWelcomeGift,
  [State.WELCOME_BONUS]: WelcomeBonus,
  [State.PUSH_WOOSH_ACTIVATION]: PushWooshActivation,
  [State.SURVEY_FIRST]: SurveyFirst,
  [State.SURVEY_SECOND]: SurveySecond,
  [State.DAILY_STREAK_TASK_COMPLETED]: DailyStreakTaskCompletedBottomSheet,
  [State.DAILY_QUEST_TASK_COMPLETED]: GiveWay,
  [State.ADVANCE_PLUS_BONUS_TIME_LEFT]: AdvancePlusBonusTaskInfoBottomsheet,
  [State.CLAIMED_COINS_INFO]: ClaimedCoinsInfoBottomsheet,
  [State.PLAYTIME_REWARD_BOOST]: PlayTimeRewardBoostBottomSheet,
  [State.MAIN_SCREENS_LEVELS]: MainAccountLevelBottomsheet,
  [State.MAIN_SCREENS_BOOSTERS]: BoostsOverviewBottomSheet,
  [State.EMAIL_COLLECTOR_INFO]: EmailCollectorInfoBottomSheet,
  [State.EMAIL_COLLECTOR_REWARD_INPUT]: EmailCollectorRewardInputBottomSheet,
  [State.EMAIL_COLLECTOR_EMAIL_VERIFICATION]: EmailCollectorEmailVerificationBottomSheet,
  [State.EMAIL_COLLECTOR_REWARD_SUCCESS]: EmailCollectorRewardSuccessBottomSheet,
  [State.IAP_DETAILS]: VXIAPDetailsBottomsheet,
  [State.IAP_SUCCEEDED]: VXIAPArrivedBottomSheet,
  [State.REMOVE_EXPIRED_GAME]: RemoveExpiredAppsBottomSheet,
  [State.INFO_SMALL]: InfoSmall,
  [State.INFO_MEDIUM]: InfoMedium,
  [State.INFO_LARGE]: InfoLarge,
  [State.STREAKS_INFO]: StreaksInfoBottomSheet,
  [State.DAILY_PAYOUT_LIMIT_REACHED]: DailyPayoutLimitReached,
}
