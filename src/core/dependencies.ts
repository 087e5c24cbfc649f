import type { ILogger } from '@/core/ILogger'
import type { HeaderConfigService } from '@/data/api/HeaderConfigService'
import type { RxRemoteGraphQLProvider } from '@/data/api/RxApolloProvider'
import type { RxRemoteProvider } from '@/data/api/RxAxiosProvider'
import type { AffiliateRepository } from '@/data/repositories/AffiliateRepository'
import type { AnalyticsRepository } from '@/data/repositories/AnalyticsRepository'
import type { AppsFlyerRepository } from '@/data/repositories/AppsFlyerRepository'
import type { AttributionRepository } from '@/data/repositories/AttributionRepository'
import type { AuthenticationRepository } from '@/data/repositories/AuthenticationRepository'
import type { ClickOfferRepository } from '@/data/repositories/ClickOfferRepository'
import type { ConfigRepository } from '@/data/repositories/ConfigRepository'
import type { CRMRepository } from '@/data/repositories/CRMRepository'
import type { DeviceInfoRepository } from '@/data/repositories/DeviceInfoRepository'
import type { FacebookAnalyticsRepository } from '@/data/repositories/FacebookAnalyticsRepository'
import type { FaceVerificationRepository } from '@/data/repositories/FaceVerificationRepository'
import type { FeatureFlagRepository } from '@/data/repositories/FeatureFlagRepository'
import type { GraphQLPayoutRepository } from '@/data/repositories/GraphQLPayoutRepository'
import type { LocalStorageRepository } from '@/data/repositories/LocalStorageRepository'
import type { MessageQueueRepository } from '@/data/repositories/MessageQueueRepository'
import type { MLRepository } from '@/data/repositories/MLRepository'
import type { NativeDeviceRepository } from '@/data/repositories/NativeDeviceRepository'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'
import type { QuestRepository } from '@/data/repositories/QuestRepository'
import type { RewardRepository } from '@/data/repositories/RewardRepository'
import type { StreakRepository } from '@/data/repositories/StreakRepository'
import type { SupportRepository } from '@/data/repositories/SupportRepository'
import type { UsageRepository } from '@/data/repositories/UsageRepository'
import type { UserRepository } from '@/data/repositories/UserRepository'
import type { WalletRepository } from '@/data/repositories/WalletRepository'
import type { AffiliateDataSource } from '@/data/sources/AffiliateDataSource'
import type { AppsFlyerDataSource } from '@/data/sources/AppsFlyerDataSource'
import type { AsyncDataSource } from '@/data/sources/AsyncDataSource'
import type { AttributionDataSource } from '@/data/sources/AttributionDataSource'
import type { AuthenticationDataSource } from '@/data/sources/AuthenticationDataSource'
import type { ClickOfferDataSource } from '@/data/sources/ClickOfferDataSource'
import type { ConfigDataSource } from '@/data/sources/ConfigDataSource'
import type { CRMDataSource } from '@/data/sources/CRMDataSource'
import type { DeviceInfoDataSource } from '@/data/sources/DeviceInfoDataSource'
import type { FacebookAnalyticsDataSource } from '@/data/sources/FacebookAnalyticsDataSource'
import type { FirebaseRemoteDataSource } from '@/data/sources/FirebaseRemoteDataSource'
import type { GraphQLPayoutDataSource } from '@/data/sources/GraphQLPayoutDataSource'
import type { InAppEventPublishingDataSource } from '@/data/sources/InAppEventPublishingDataSource'
import type { KestravaExperimentDataSource } from '@/data/sources/KestravaExperimentDataSource'
import type { MessageQueueDataSource } from '@/data/sources/MessageQueueDataSource'
import type { MLDataSource } from '@/data/sources/MLDataSource'
import type { NativeDeviceDataSource } from '@/data/sources/NativeDeviceDataSource'
import type { OfferwallDataSource } from '@/data/sources/OfferwallDataSource'
import type { PayoutDataSource } from '@/data/sources/PayoutDataSource'
import type { QuestDataSource } from '@/data/sources/QuestDataSource'
import type { RewardDataSource } from '@/data/sources/RewardDataSource'
import type { StreakDataSource } from '@/data/sources/StreakDataSource'
import type { SupportDataSource } from '@/data/sources/SupportDataSource'
import type { UsageDataSource } from '@/data/sources/UsageDataSource'
import type { UserDataSource } from '@/data/sources/UserDataSource'
import type { WalletDataSource } from '@/data/sources/WalletDataSource'
import type { LogInAppEventUseCase } from '@/domain/usecases/analytics/LogInAppEventUseCase'
import type { GetAdvertisingIdUseCase } from '@/domain/usecases/attribution/GetAdvertisingIdUseCase'
import type { GetAttributionTestGroupUseCase } from '@/domain/usecases/attribution/GetAttributionTestGroupUseCase'
import type { InitAttributionUseCase } from '@/domain/usecases/attribution/InitAttributionUseCase'
import type { SendAdjoeTestGroupToKestravaUseCase } from '@/domain/usecases/attribution/SendAdjoeTestGroupToKestravaUseCase'
import type { SetAttributionCustomUserIdUseCase } from '@/domain/usecases/attribution/SetAttributionCustomUserIdUseCase'
import type { SetExperimentVariantUseCase } from '@/domain/usecases/attribution/SetExperimentVariantUseCase'
import type { AuthenticationUseCase } from '@/domain/usecases/authentication/AuthenticationUseCase'
import type { AuthTokenRefreshUseCase } from '@/domain/usecases/authentication/AuthTokenRefreshUseCase'
import type { CheckEmailVerificationStatusUseCase } from '@/domain/usecases/authentication/CheckEmailVerificationStatusUseCase'
import type { GetAccessTokenUseCase } from '@/domain/usecases/authentication/GetAccessTokenUseCase'
import type { GetRefreshTokenUseCase } from '@/domain/usecases/authentication/GetRefreshTokenUseCase'
import type { ResendVerificationEmailUseCase } from '@/domain/usecases/authentication/ResendVerificationEmailUseCase'
import type { SignUpUseCase } from '@/domain/usecases/authentication/SignUpUseCase'
import type { GetConfigsUseCase } from '@/domain/usecases/configuration/GetConfigsUseCase'
import type { CheckIfUsagePermissionHasChangedUseCase } from '@/domain/usecases/consent/CheckIfUsagePermissionHasChangedUseCase'
import type { DeclineToSUseCase } from '@/domain/usecases/consent/DeclineToSUseCase'
import type { ShowConsentWithdrawalFormUseCase } from '@/domain/usecases/consent/ShowConsentWithdrawalFormUseCase'
import type { ShowPrivacyPolicyUseCase } from '@/domain/usecases/consent/ShowPrivacyPolicyUseCase'
import type { UserAcceptedUsagePermissionUseCase } from '@/domain/usecases/consent/UserAcceptedUsagePermissionUseCase'
import type { UserDeclinedUsagePermissionUseCase } from '@/domain/usecases/consent/UserDeclinedUsagePermissionUseCase'
import type { GenerateUuidUseCase } from '@/domain/usecases/device/GenerateUuidUseCase'
import type { GetAllDeviceInfoUseCase } from '@/domain/usecases/device/GetAllDeviceInfoUseCase'
import type { GetDeviceInfoUseCase } from '@/domain/usecases/device/GetDeviceInfoUseCase'
import type { GetActiveStreaksUseCase } from '@/domain/usecases/engagement/GetActiveStreaksUseCase'
import type { GetFacebookRevenueMessagesUseCase } from '@/domain/usecases/engagement/GetFacebookRevenueMessagesUseCase'
import type { GetIAPMessagesUseCase } from '@/domain/usecases/engagement/GetIAPMessagesUseCase'
import type { GetMessagesUseCase } from '@/domain/usecases/engagement/GetMessagesUseCase'
import type { GetQuestUseCase } from '@/domain/usecases/engagement/GetQuestUseCase'
import type { GetPushTokenPushWooshUseCase } from '@/domain/usecases/marketing/GetPushTokenPushWooshUseCase'
import type { InitAppsFlyerUseCase } from '@/domain/usecases/marketing/InitAppsFlyerUseCase'
import type { InitPushWooshUseCase } from '@/domain/usecases/marketing/InitPushWooshUseCase'
import type { PostEventPushWooshUseCase } from '@/domain/usecases/marketing/PostEventPushWooshUseCase'
import type { RegisterPushWooshUseCase } from '@/domain/usecases/marketing/RegisterPushWooshUseCase'
import type { SetEmailAddressPushWooshUseCase } from '@/domain/usecases/marketing/SetEmailAddressPushWooshUseCase'
import type { SetFacebookUserIdUseCase } from '@/domain/usecases/marketing/SetFacebookUserIdUseCase'
import type { SetTagsPushWooshUseCase } from '@/domain/usecases/marketing/SetTagsPushWooshUseCase'
import type { SetTestGroupIdPushWooshUseCase } from '@/domain/usecases/marketing/SetTestGroupIdPushWooshUseCase'
import type { SetUserIdPushWooshUseCase } from '@/domain/usecases/marketing/SetUserIdPushWooshUseCase'
import type { UnregisterPushWooshUseCase } from '@/domain/usecases/marketing/UnregisterPushWooshUseCase'
import type { AcceptTosUseCase } from '@/domain/usecases/offerwall/AcceptTosUseCase'
import type { CheckIsInitializedUseCase } from '@/domain/usecases/offerwall/CheckIsInitializedUseCase'
import type { ExecuteEngagementUseCase } from '@/domain/usecases/offerwall/ExecuteEngagementUseCase'
import type { GetAdjoeParamsUseCase } from '@/domain/usecases/offerwall/GetAdjoeParamsUseCase'
import type { GetAdjoeTestGroupUseCase } from '@/domain/usecases/offerwall/GetAdjoeTestGroupUseCase'
import type { GetInstalledAppsUseCase } from '@/domain/usecases/offerwall/GetInstalledAppsUseCase'
import type { GetOfferwallAppsUseCase } from '@/domain/usecases/offerwall/GetOfferwallAppsUseCase'
import type { IsTosAcceptedUseCase } from '@/domain/usecases/offerwall/IsTosAcceptedUseCase'
import type { LogImpressionEventUseCase } from '@/domain/usecases/offerwall/LogImpressionEventUseCase'
import type { LogVideoEventsUseCase } from '@/domain/usecases/offerwall/LogVideoEventsUseCase'
import type { OpenInStoreUseCase } from '@/domain/usecases/offerwall/OpenInStoreUseCase'
import type { OpenInstalledCampaignUseCase } from '@/domain/usecases/offerwall/OpenInstalledCampaignUseCase'
import type { OpenUsagePermissionSettingUseCase } from '@/domain/usecases/offerwall/OpenUsagePermissionSettingUseCase'
import type { SendAdjoeOfferwallEventUseCase } from '@/domain/usecases/offerwall/SendAdjoeOfferwallEventUseCase'
import type { SendProfileToAdjoeUseCase } from '@/domain/usecases/offerwall/SendProfileToAdjoeUseCase'
import type { UsagePermissionAcceptedUseCase } from '@/domain/usecases/offerwall/UsagePermissionAcceptedUseCase'
import type { CheckFaceVerificationStatusUseCase } from '@/domain/usecases/payout/CheckFaceVerificationStatusUseCase'
import type { CreateHyperWalletUserUseCase } from '@/domain/usecases/payout/CreateHyperWalletUserUseCase'
import type { GetAccountLevelStatusUseCase } from '@/domain/usecases/payout/GetAccountLevelStatusUseCase'
import type { GetExchangeRateUseCase } from '@/domain/usecases/payout/GetExchangeRateUseCase'
import type { GetGraphQLPayoutTypesUseCase } from '@/domain/usecases/payout/GetGraphQLPayoutTypesUseCase'
import type { GetHyperWalletUserDataUseCase } from '@/domain/usecases/payout/GetHyperWalletUserDataUseCase'
import type { GetMerchantsByTypeIdUseCase } from '@/domain/usecases/payout/GetMerchantsByTypeIdUseCase'
import type { GetPayoutTypesUseCase } from '@/domain/usecases/payout/GetPayoutTypesUseCase'
import type { GetPaypalLoginStatusUseCase } from '@/domain/usecases/payout/GetPaypalLoginStatusUseCase'
import type { InitializePayoutCacheUseCase } from '@/domain/usecases/payout/InitializePayoutCacheUseCase'
import type { PerformCoinbasePayoutUseCase } from '@/domain/usecases/payout/PerformCoinbasePayoutUseCase'
import type { PerformPayoutUseCase } from '@/domain/usecases/payout/PerformPayoutUseCase'
import type { PerformPaypalPayoutUseCase } from '@/domain/usecases/payout/PerformPaypalPayoutUseCase'
import type { PerformRevolutPayoutUseCase } from '@/domain/usecases/payout/PerformRevolutPayoutUseCase'
import type { PerformVoucherPayoutRequestUseCase } from '@/domain/usecases/payout/PerformVoucherPayoutRequestUseCase'
import type { SetAccountLevelStatusUseCase } from '@/domain/usecases/payout/SetAccountLevelStatusUseCase'
import type { SetPaypalLoginStatusUseCase } from '@/domain/usecases/payout/SetPaypalLoginStatusUseCase'
import type { StartFaceVerificationUseCase } from '@/domain/usecases/payout/StartFaceVerificationUseCase'
import type { GetOfferwallRecommendationsUserCase } from '@/domain/usecases/recommendations/GetOfferwallRecommendationsUserCase'
import type { SendUserDataUseCase } from '@/domain/usecases/recommendations/SendUserDataUseCase'
import type { GetFacebookFollowConfigUseCase } from '@/domain/usecases/referral/GetFacebookFollowConfigUseCase'
import type { PostFacebookFollowRewardUseCase } from '@/domain/usecases/referral/PostFacebookFollowRewardUseCase'
import type { ApplyBoosterRewardUseCase } from '@/domain/usecases/rewards/ApplyBoosterRewardUseCase'
import type { GetCurrentBoosterRewardUseCase } from '@/domain/usecases/rewards/GetCurrentBoosterRewardUseCase'
import type { GetGameBoostersUseCase } from '@/domain/usecases/rewards/GetGameBoostersUseCase'
import type { GetPromoMailRewardUseCase } from '@/domain/usecases/rewards/GetPromoMailRewardUseCase'
import type { GetWelcomeBonusUseCase } from '@/domain/usecases/rewards/GetWelcomeBonusUseCase'
import type { PostInstagramFollowRewardUseCase } from '@/domain/usecases/rewards/PostInstagramFollowRewardUseCase'
import type { RequestStartGameBoosterUseCase } from '@/domain/usecases/rewards/RequestStartGameBoosterUseCase'
import type { RequestWelcomeBonusUseCase } from '@/domain/usecases/rewards/RequestWelcomeBonusUseCase'
import type { GetLocalStorageDataUseCase } from '@/domain/usecases/storage/GetLocalStorageDataUseCase'
import type { SaveLocalStorageDataUseCase } from '@/domain/usecases/storage/SaveLocalStorageDataUseCase'
import type { GetTidioContactPropsUseCase } from '@/domain/usecases/support/GetTidioContactPropsUseCase'
import type { SendUsageEventsUseCase } from '@/domain/usecases/usage/SendUsageEventsUseCase'
import type { AnonymizeUserUseCase } from '@/domain/usecases/user/AnonymizeUserUseCase'
import type { EditUserProfileUseCase } from '@/domain/usecases/user/EditUserProfileUseCase'
import type { GetUserProfileUseCase } from '@/domain/usecases/user/GetUserProfileUseCase'
import type { SetPromoMailForUserUseCase } from '@/domain/usecases/user/SetPromoMailForUserUseCase'
import type { UnAnonymizeUserUseCase } from '@/domain/usecases/user/UnAnonymizeUserUseCase'
import type { GetAccountLevelUseCase } from '@/domain/usecases/wallet/GetAccountLevelUseCase'
import type { GetBalanceUseCase } from '@/domain/usecases/wallet/GetBalanceUseCase'
import type { GetVaultBalanceUseCase } from '@/domain/usecases/wallet/GetVaultBalanceUseCase'
import type { GetWalletUseCase } from '@/domain/usecases/wallet/GetWalletUseCase'
import type { TransferAllFromVaultUseCase } from '@/domain/usecases/wallet/TransferAllFromVaultUseCase'
import type { GraphQLPayoutStore } from '@/state/GraphQLPayoutStore'
import type { LocalStorageStore } from '@/state/LocalStorageStore'
import type { LoggingStore } from '@/state/LoggingStore'
import type { SplashStore } from '@/state/SplashStore'
import type { GraphQLQueryBuilder } from '@/util/payout/GraphQLQueryBuilder'

/** What each token stands for. Types only, so that nothing here loads a class. */
export interface Dependencies {
  // Services
  Logger: ILogger
  HeaderConfigService: HeaderConfigService
  GraphQLApiProvider: RxRemoteGraphQLProvider
  GraphQLQueryBuilder: GraphQLQueryBuilder
  ApiProvider: RxRemoteProvider

  // Data sources
  NativeDeviceDataSource: NativeDeviceDataSource
  LocalAsyncDataSource: AsyncDataSource
  RemoteAuthenticationDataSource: AuthenticationDataSource
  PayoutDataSource: PayoutDataSource
  GraphQLPayoutDataSource: GraphQLPayoutDataSource
  WalletDataSource: WalletDataSource
  ConfigDataSource: ConfigDataSource
  RewardDataSource: RewardDataSource
  OfferwallDataSource: OfferwallDataSource
  AttributionDataSource: AttributionDataSource
  DeviceInfoDataSource: DeviceInfoDataSource
  UserDataSource: UserDataSource
  ClickOfferDataSource: ClickOfferDataSource
  StreakDataSource: StreakDataSource
  MessageQueueDataSource: MessageQueueDataSource
  UsageDataSource: UsageDataSource
  CRMDataSource: CRMDataSource
  QuestDataSource: QuestDataSource
  InAppEventPublishingDataSource: InAppEventPublishingDataSource
  AppsFlyerDataSource: AppsFlyerDataSource
  MLDataSource: MLDataSource
  FirebaseRemoteDataSource: FirebaseRemoteDataSource
  KestravaExperimentDataSource: KestravaExperimentDataSource
  SupportDataSource: SupportDataSource
  AffiliateDataSource: AffiliateDataSource
  FacebookAnalyticsDataSource: FacebookAnalyticsDataSource

  // Repositories
  AuthenticationRepository: AuthenticationRepository
  PayoutRepository: PayoutRepository
  GraphQLPayoutRepository: GraphQLPayoutRepository
  FaceVerificationRepository: FaceVerificationRepository
  WalletRepository: WalletRepository
  ConfigRepository: ConfigRepository
  RewardRepository: RewardRepository
  UserRepository: UserRepository
  LocalStorageRepository: LocalStorageRepository
  OfferwallRepository: OfferwallRepository
  AttributionRepository: AttributionRepository
  DeviceInfoRepository: DeviceInfoRepository
  ClickOfferRepository: ClickOfferRepository
  StreakRepository: StreakRepository
  MessageQueueRepository: MessageQueueRepository
  UsageRepository: UsageRepository
  PushWooshRepository: CRMRepository
  QuestRepository: QuestRepository
  AnalyticsRepository: AnalyticsRepository
  AppsFlyerRepository: AppsFlyerRepository
  MLRepository: MLRepository
  FeatureFlagRepository: FeatureFlagRepository
  SupportRepository: SupportRepository
  NativeDeviceRepository: NativeDeviceRepository
  AffiliateRepository: AffiliateRepository
  FacebookAnalyticsRepository: FacebookAnalyticsRepository

  // Use cases
  AuthenticationUseCase: AuthenticationUseCase
  AuthTokenRefreshUseCase: AuthTokenRefreshUseCase
  GetMerchantsByTypeIdUseCase: GetMerchantsByTypeIdUseCase
  GetRefreshTokenUseCase: GetRefreshTokenUseCase
  GetGraphQLPayoutTypesUseCase: GetGraphQLPayoutTypesUseCase
  GetPayoutTypesUseCase: GetPayoutTypesUseCase
  PerformPayoutUseCase: PerformPayoutUseCase
  PerformCoinbasePayoutUseCase: PerformCoinbasePayoutUseCase
  PerformRevolutPayoutUseCase: PerformRevolutPayoutUseCase
  CheckFaceVerificationStatusUseCase: CheckFaceVerificationStatusUseCase
  StartFaceVerificationUseCase: StartFaceVerificationUseCase
  GetWalletUseCase: GetWalletUseCase
  GetBalanceUseCase: GetBalanceUseCase
  GetUserProfileUseCase: GetUserProfileUseCase
  EditUserProfileUseCase: EditUserProfileUseCase
  ApplyBoosterRewardUseCase: ApplyBoosterRewardUseCase
  GetCurrentBoosterRewardUseCase: GetCurrentBoosterRewardUseCase
  GetOfferwallAppsUseCase: GetOfferwallAppsUseCase
  GetInstalledAppsUseCase: GetInstalledAppsUseCase
  SendProfileToAdjoeUseCase: SendProfileToAdjoeUseCase
  LogVideoEventsUseCase: LogVideoEventsUseCase
  OpenUsagePermissionSettingUseCase: OpenUsagePermissionSettingUseCase
  UsagePermissionAcceptedUseCase: UsagePermissionAcceptedUseCase
  GetAccountLevelUseCase: GetAccountLevelUseCase
  GetConfigsUseCase: GetConfigsUseCase
  PerformVoucherPayoutRequest: PerformVoucherPayoutRequestUseCase
  CheckEmailVerificationStatusUseCase: CheckEmailVerificationStatusUseCase
  PerformPaypalPayoutUseCase: PerformPaypalPayoutUseCase
  SetPaypalLoginStatusUseCase: SetPaypalLoginStatusUseCase
  GetPaypalLoginStatusUseCase: GetPaypalLoginStatusUseCase
  GetAccessTokenUseCase: GetAccessTokenUseCase
  ResendVerificationEmailUseCase: ResendVerificationEmailUseCase
  GetHyperWalletUserDataUseCase: GetHyperWalletUserDataUseCase
  CreateHyperWalletUserUseCase: CreateHyperWalletUserUseCase
  InitAttributionUseCase: InitAttributionUseCase
  GetLocalStorageDataUseCase: GetLocalStorageDataUseCase
  SaveLocalStorageDataUseCase: SaveLocalStorageDataUseCase
  GetAdvertisingIdUseCase: GetAdvertisingIdUseCase
  AcceptTosUseCase: AcceptTosUseCase
  SignUpUseCase: SignUpUseCase
  IsTosAcceptedUseCase: IsTosAcceptedUseCase
  GetDeviceInfoUseCase: GetDeviceInfoUseCase
  GetGameBoostersUseCase: GetGameBoostersUseCase
  RequestStartGameBoosterUseCase: RequestStartGameBoosterUseCase
  TransferAllFromVaultUseCase: TransferAllFromVaultUseCase
  GetAccountLevelStatusUseCase: GetAccountLevelStatusUseCase
  SetAccountLevelStatusUseCase: SetAccountLevelStatusUseCase
  GetWelcomeBonusUseCase: GetWelcomeBonusUseCase
  GetPromoMailRewardUseCase: GetPromoMailRewardUseCase
  PostInstagramFollowRewardUseCase: PostInstagramFollowRewardUseCase
  RequestWelcomeBonusUseCase: RequestWelcomeBonusUseCase
  GetExchangeRateUseCase: GetExchangeRateUseCase
  GetVaultBalanceUseCase: GetVaultBalanceUseCase
  AnonymizeUserUseCase: AnonymizeUserUseCase
  SetPromoMailForUserUseCase: SetPromoMailForUserUseCase
  UnAnonymizeUserUseCase: UnAnonymizeUserUseCase
  GetAttributionTestGroupUseCase: GetAttributionTestGroupUseCase
  SetAttributionCustomUserIdUseCase: SetAttributionCustomUserIdUseCase
  GenerateUuidUseCase: GenerateUuidUseCase
  SendUsageEventsUseCase: SendUsageEventsUseCase
  GetActiveStreaksUseCase: GetActiveStreaksUseCase
  OpenInStoreUseCase: OpenInStoreUseCase
  OpenInstalledCampaignUseCase: OpenInstalledCampaignUseCase
  ExecuteEngagementUseCase: ExecuteEngagementUseCase
  LogImpressionEventUseCase: LogImpressionEventUseCase
  SendAdjoeOfferwallEventUseCase: SendAdjoeOfferwallEventUseCase
  InitPushWooshUseCase: InitPushWooshUseCase
  RegisterPushWooshUseCase: RegisterPushWooshUseCase
  UnregisterPushWooshUseCase: UnregisterPushWooshUseCase
  SetTagsPushWooshUseCase: SetTagsPushWooshUseCase
  PostEventPushWooshUseCase: PostEventPushWooshUseCase
  GetPushTokenPushWooshUseCase: GetPushTokenPushWooshUseCase
  SetUserIdPushWooshUseCase: SetUserIdPushWooshUseCase
  SetEmailAddressPushWooshUseCase: SetEmailAddressPushWooshUseCase
  SetTestGroupIdPushWooshUseCase: SetTestGroupIdPushWooshUseCase
  GetMessagesUseCase: GetMessagesUseCase
  GetQuestUseCase: GetQuestUseCase
  LogInAppEventUseCase: LogInAppEventUseCase
  GetFacebookRevenueMessagesUseCase: GetFacebookRevenueMessagesUseCase
  InitAppsFlyerUseCase: InitAppsFlyerUseCase
  GetAllDeviceInfoUseCase: GetAllDeviceInfoUseCase
  GetAdjoeParamsUseCase: GetAdjoeParamsUseCase
  SendUserDataUseCase: SendUserDataUseCase
  SetExperimentVariantUseCase: SetExperimentVariantUseCase
  GetTidioContactPropsUseCase: GetTidioContactPropsUseCase
  GetIAPMessagesUseCase: GetIAPMessagesUseCase
  GetOfferwallRecommendationsUserCase: GetOfferwallRecommendationsUserCase
  GetAdjoeTestGroupUseCase: GetAdjoeTestGroupUseCase
  SendAdjoeTestGroupToKestravaUseCase: SendAdjoeTestGroupToKestravaUseCase
  ShowPrivacyPolicyUseCase: ShowPrivacyPolicyUseCase
  ShowConsentWithdrawalFormUseCase: ShowConsentWithdrawalFormUseCase
  DeclineToSUseCase: DeclineToSUseCase
  CheckIfUsagePermissionHasChangedUseCase: CheckIfUsagePermissionHasChangedUseCase
  UserDeclinedUsagePermissionUseCase: UserDeclinedUsagePermissionUseCase
  UserAcceptedUsagePermissionUseCase: UserAcceptedUsagePermissionUseCase
  GetFacebookFollowConfigUseCase: GetFacebookFollowConfigUseCase
  PostFacebookFollowRewardUseCase: PostFacebookFollowRewardUseCase
  InitializePayoutCacheUseCase: InitializePayoutCacheUseCase
  SetFacebookUserIdUseCase: SetFacebookUserIdUseCase
  CheckIsInitializedUseCase: CheckIsInitializedUseCase

  // Stores
  LoggingStore: LoggingStore
  LocalStorageStore: LocalStorageStore
  GraphQLPayoutStore: GraphQLPayoutStore
  SplashStore: SplashStore
}
