import { CrashlyticsLogger } from '@/core/CrashlyticsLogger'
import { container, type Instances } from '@/core/container'
import { initModuleLogger } from '@/core/moduleLogger'
import { BackendClient } from '@/data/api/BackendClient'
import { HeaderConfigService } from '@/data/api/HeaderConfigService'
import { RxApolloProvider } from '@/data/api/RxApolloProvider'
import { RxAxiosProvider } from '@/data/api/RxAxiosProvider'
import { TokenRenewal } from '@/data/api/TokenRenewal'
import { LocalStorageStore } from '@/data/LocalStorageStore'
import { AffiliateRepositoryImpl } from '@/data/repositories/AffiliateRepository'
import { AnalyticsRepositoryImpl } from '@/data/repositories/AnalyticsRepository'
import { AppsFlyerRepositoryImpl } from '@/data/repositories/AppsFlyerRepository'
import { AttributionRepositoryImpl } from '@/data/repositories/AttributionRepository'
import { AuthenticationRepositoryImpl } from '@/data/repositories/AuthenticationRepository'
import { ClickOfferRepositoryImpl } from '@/data/repositories/ClickOfferRepository'
import { ConfigRepositoryImpl } from '@/data/repositories/ConfigRepository'
import { CRMRepositoryImpl } from '@/data/repositories/CRMRepository'
import { DeviceInfoRepositoryImpl } from '@/data/repositories/DeviceInfoRepository'
import { FacebookAnalyticsRepositoryImpl } from '@/data/repositories/FacebookAnalyticsRepository'
import { FaceVerificationRepositoryImpl } from '@/data/repositories/FaceVerificationRepository'
import { FeatureFlagRepositoryImpl } from '@/data/repositories/FeatureFlagRepository'
import { GraphQLPayoutRepositoryImpl } from '@/data/repositories/GraphQLPayoutRepository'
import { LocalDataStorageRepositoryImpl } from '@/data/repositories/LocalStorageRepository'
import { MessageQueueRepositoryImpl } from '@/data/repositories/MessageQueueRepository'
import { MLRepositoryImpl } from '@/data/repositories/MLRepository'
import { NativeDeviceRepositoryImpl } from '@/data/repositories/NativeDeviceRepository'
import { OfferwallRepositoryImpl } from '@/data/repositories/OfferwallRepository'
import { PayoutRepositoryImpl } from '@/data/repositories/PayoutRepository'
import { QuestsRepositoryImpl } from '@/data/repositories/QuestRepository'
import { RewardRepositoryImpl } from '@/data/repositories/RewardRepository'
import { StreakRepositoryImpl } from '@/data/repositories/StreakRepository'
import { SupportRepositoryImpl } from '@/data/repositories/SupportRepository'
import { AppUsageRepositoryImpl } from '@/data/repositories/UsageRepository'
import { UserRepositoryImpl } from '@/data/repositories/UserRepository'
import { WalletRepositoryImpl } from '@/data/repositories/WalletRepository'
import { AffiliateDataSourceImpl } from '@/data/sources/AffiliateDataSource'
import { AppsFlyerDataSourceImpl } from '@/data/sources/AppsFlyerDataSource'
import { AsyncStorageDataSourceImpl } from '@/data/sources/AsyncDataSource'
import { AttributionDataSourceImpl } from '@/data/sources/AttributionDataSource'
import { AuthenticationDataSourceImpl } from '@/data/sources/AuthenticationDataSource'
import { ClickOfferDataSourceImpl } from '@/data/sources/ClickOfferDataSource'
import { ConfigDataSourceImpl } from '@/data/sources/ConfigDataSource'
import { CRMDataSourceImpl } from '@/data/sources/CRMDataSource'
import { DeviceInfoDataSourceImpl } from '@/data/sources/DeviceInfoDataSource'
import { FacebookAnalyticsDataSourceImpl } from '@/data/sources/FacebookAnalyticsDataSource'
import { FirebaseDataSourceImpl } from '@/data/sources/FirebaseRemoteDataSource'
import { GraphQLPayoutDataSourceImpl } from '@/data/sources/GraphQLPayoutDataSource'
import { InAppEventPublishingDataSourceImpl } from '@/data/sources/InAppEventPublishingDataSource'
import { KestravaExperimentDataSourceImpl } from '@/data/sources/KestravaExperimentDataSource'
import { MessageQueueDataSourceImpl } from '@/data/sources/MessageQueueDataSource'
import { MLDataSourceImpl } from '@/data/sources/MLDataSource'
import { NativeDeviceDataSourceImpl } from '@/data/sources/NativeDeviceDataSource'
import { OfferwallDataSourceImpl } from '@/data/sources/OfferwallDataSource'
import { PayoutDataSourceImpl } from '@/data/sources/PayoutDataSource'
import { QuestDataSourceImpl } from '@/data/sources/QuestDataSource'
import { RewardDataSourceImpl } from '@/data/sources/RewardDataSource'
import { StreakDataSourceImpl } from '@/data/sources/StreakDataSource'
import { SupportDataSourceImpl } from '@/data/sources/SupportDataSource'
import { UsageDataSourceImpl } from '@/data/sources/UsageDataSource'
import { UserDataSourceImpl } from '@/data/sources/UserDataSource'
import { WalletDataSourceImpl } from '@/data/sources/WalletDataSource'
import { LogInAppEventUseCase } from '@/domain/usecases/analytics/LogInAppEventUseCase'
import { GetAdvertisingIdUseCase } from '@/domain/usecases/attribution/GetAdvertisingIdUseCase'
import { GetAttributionTestGroupUseCase } from '@/domain/usecases/attribution/GetAttributionTestGroupUseCase'
import { InitAttributionUseCase } from '@/domain/usecases/attribution/InitAttributionUseCase'
import { SendAdjoeTestGroupToKestravaUseCase } from '@/domain/usecases/attribution/SendAdjoeTestGroupToKestravaUseCase'
import { SetAttributionCustomUserIdUseCase } from '@/domain/usecases/attribution/SetAttributionCustomUserIdUseCase'
import { SetExperimentVariantUseCase } from '@/domain/usecases/attribution/SetExperimentVariantUseCase'
import { AuthenticationUseCase } from '@/domain/usecases/authentication/AuthenticationUseCase'
import { AuthTokenRefreshUseCase } from '@/domain/usecases/authentication/AuthTokenRefreshUseCase'
import { CheckEmailVerificationStatusUseCase } from '@/domain/usecases/authentication/CheckEmailVerificationStatusUseCase'
import { GetAccessTokenUseCase } from '@/domain/usecases/authentication/GetAccessTokenUseCase'
import { GetRefreshTokenUseCase } from '@/domain/usecases/authentication/GetRefreshTokenUseCase'
import { ResendVerificationEmailUseCase } from '@/domain/usecases/authentication/ResendVerificationEmailUseCase'
import { SignUpUseCase } from '@/domain/usecases/authentication/SignUpUseCase'
import { GetConfigsUseCase } from '@/domain/usecases/configuration/GetConfigsUseCase'
import { CheckIfUsagePermissionHasChangedUseCase } from '@/domain/usecases/consent/CheckIfUsagePermissionHasChangedUseCase'
import { DeclineToSUseCase } from '@/domain/usecases/consent/DeclineToSUseCase'
import { ShowConsentWithdrawalFormUseCase } from '@/domain/usecases/consent/ShowConsentWithdrawalFormUseCase'
import { ShowPrivacyPolicyUseCase } from '@/domain/usecases/consent/ShowPrivacyPolicyUseCase'
import { UserAcceptedUsagePermissionUseCase } from '@/domain/usecases/consent/UserAcceptedUsagePermissionUseCase'
import { UserDeclinedUsagePermissionUseCase } from '@/domain/usecases/consent/UserDeclinedUsagePermissionUseCase'
import { GenerateUuidUseCase } from '@/domain/usecases/device/GenerateUuidUseCase'
import { GetAllDeviceInfoUseCase } from '@/domain/usecases/device/GetAllDeviceInfoUseCase'
import { GetDeviceInfoUseCase } from '@/domain/usecases/device/GetDeviceInfoUseCase'
import { GetActiveStreaksUseCase } from '@/domain/usecases/engagement/GetActiveStreaksUseCase'
import { GetFacebookRevenueMessagesUseCase } from '@/domain/usecases/engagement/GetFacebookRevenueMessagesUseCase'
import { GetIAPMessagesUseCase } from '@/domain/usecases/engagement/GetIAPMessagesUseCase'
import { GetMessagesUseCase } from '@/domain/usecases/engagement/GetMessagesUseCase'
import { GetQuestUseCase } from '@/domain/usecases/engagement/GetQuestUseCase'
import { EnablePushWooshUseCase } from '@/domain/usecases/marketing/EnablePushWooshUseCase'
import { GetPushTokenPushWooshUseCase } from '@/domain/usecases/marketing/GetPushTokenPushWooshUseCase'
import { InitAppsFlyerUseCase } from '@/domain/usecases/marketing/InitAppsFlyerUseCase'
import { InitPushWooshUseCase } from '@/domain/usecases/marketing/InitPushWooshUseCase'
import { PostEventPushWooshUseCase } from '@/domain/usecases/marketing/PostEventPushWooshUseCase'
import { RegisterPushWooshUseCase } from '@/domain/usecases/marketing/RegisterPushWooshUseCase'
import { SendEmailToPushWooshUseCase } from '@/domain/usecases/marketing/SendEmailToPushWooshUseCase'
import { SendRevenueEventsToFacebookUseCase } from '@/domain/usecases/marketing/SendRevenueEventsToFacebookUseCase'
import { SetEmailAddressPushWooshUseCase } from '@/domain/usecases/marketing/SetEmailAddressPushWooshUseCase'
import { SetFacebookUserIdUseCase } from '@/domain/usecases/marketing/SetFacebookUserIdUseCase'
import { SetTagsPushWooshUseCase } from '@/domain/usecases/marketing/SetTagsPushWooshUseCase'
import { SetTestGroupIdPushWooshUseCase } from '@/domain/usecases/marketing/SetTestGroupIdPushWooshUseCase'
import { SetUserIdPushWooshUseCase } from '@/domain/usecases/marketing/SetUserIdPushWooshUseCase'
import { UnregisterPushWooshUseCase } from '@/domain/usecases/marketing/UnregisterPushWooshUseCase'
import { AcceptTosUseCase } from '@/domain/usecases/offerwall/AcceptTosUseCase'
import { CheckIsInitializedUseCase } from '@/domain/usecases/offerwall/CheckIsInitializedUseCase'
import { ExecuteEngagementUseCase } from '@/domain/usecases/offerwall/ExecuteEngagementUseCase'
import { GetAdjoeParamsUseCase } from '@/domain/usecases/offerwall/GetAdjoeParamsUseCase'
import { GetAdjoeTestGroupUseCase } from '@/domain/usecases/offerwall/GetAdjoeTestGroupUseCase'
import { GetInstalledAppsUseCase } from '@/domain/usecases/offerwall/GetInstalledAppsUseCase'
import { GetOfferwallAppsUseCase } from '@/domain/usecases/offerwall/GetOfferwallAppsUseCase'
import { IsTosAcceptedUseCase } from '@/domain/usecases/offerwall/IsTosAcceptedUseCase'
import { LogImpressionEventUseCase } from '@/domain/usecases/offerwall/LogImpressionEventUseCase'
import { LogVideoEventsUseCase } from '@/domain/usecases/offerwall/LogVideoEventsUseCase'
import { OpenInStoreUseCase } from '@/domain/usecases/offerwall/OpenInStoreUseCase'
import { OpenInstalledCampaignUseCase } from '@/domain/usecases/offerwall/OpenInstalledCampaignUseCase'
import { OpenUsagePermissionSettingUseCase } from '@/domain/usecases/offerwall/OpenUsagePermissionSettingUseCase'
import { SendAdjoeOfferwallEventUseCase } from '@/domain/usecases/offerwall/SendAdjoeOfferwallEventUseCase'
import { SendProfileToAdjoeUseCase } from '@/domain/usecases/offerwall/SendProfileToAdjoeUseCase'
import { UsagePermissionAcceptedUseCase } from '@/domain/usecases/offerwall/UsagePermissionAcceptedUseCase'
import { CheckFaceVerificationStatusUseCase } from '@/domain/usecases/payout/CheckFaceVerificationStatusUseCase'
import { CreateHyperWalletUserUseCase } from '@/domain/usecases/payout/CreateHyperWalletUserUseCase'
import { GetAccountLevelStatusUseCase } from '@/domain/usecases/payout/GetAccountLevelStatusUseCase'
import { GetExchangeRateUseCase } from '@/domain/usecases/payout/GetExchangeRateUseCase'
import { GetGraphQLPayoutTypesUseCase } from '@/domain/usecases/payout/GetGraphQLPayoutTypesUseCase'
import { GetHyperWalletUserDataUseCase } from '@/domain/usecases/payout/GetHyperWalletUserDataUseCase'
import { GetMerchantsByTypeIdUseCase } from '@/domain/usecases/payout/GetMerchantsByTypeIdUseCase'
import { GetPayoutTypesUseCase } from '@/domain/usecases/payout/GetPayoutTypesUseCase'
import { GetPaypalLoginStatusUseCase } from '@/domain/usecases/payout/GetPaypalLoginStatusUseCase'
import { InitializePayoutCacheUseCase } from '@/domain/usecases/payout/InitializePayoutCacheUseCase'
import { PerformCoinbasePayoutUseCase } from '@/domain/usecases/payout/PerformCoinbasePayoutUseCase'
import { PerformPayoutUseCase } from '@/domain/usecases/payout/PerformPayoutUseCase'
import { PerformPaypalPayoutUseCase } from '@/domain/usecases/payout/PerformPaypalPayoutUseCase'
import { PerformRevolutPayoutUseCase } from '@/domain/usecases/payout/PerformRevolutPayoutUseCase'
import { PerformVoucherPayoutRequestUseCase } from '@/domain/usecases/payout/PerformVoucherPayoutRequestUseCase'
import { SetAccountLevelStatusUseCase } from '@/domain/usecases/payout/SetAccountLevelStatusUseCase'
import { SetPaypalLoginStatusUseCase } from '@/domain/usecases/payout/SetPaypalLoginStatusUseCase'
import { StartFaceVerificationUseCase } from '@/domain/usecases/payout/StartFaceVerificationUseCase'
import { GetOfferwallRecommendationsUserCase } from '@/domain/usecases/recommendations/GetOfferwallRecommendationsUserCase'
import { SendUserDataUseCase } from '@/domain/usecases/recommendations/SendUserDataUseCase'
import { GetFacebookFollowConfigUseCase } from '@/domain/usecases/referral/GetFacebookFollowConfigUseCase'
import { PostFacebookFollowRewardUseCase } from '@/domain/usecases/referral/PostFacebookFollowRewardUseCase'
import { ApplyBoosterRewardUseCase } from '@/domain/usecases/rewards/ApplyBoosterRewardUseCase'
import { GetCurrentBoosterRewardUseCase } from '@/domain/usecases/rewards/GetCurrentBoosterRewardUseCase'
import { GetGameBoostersUseCase } from '@/domain/usecases/rewards/GetGameBoostersUseCase'
import { GetPromoMailRewardUseCase } from '@/domain/usecases/rewards/GetPromoMailRewardUseCase'
import { GetWelcomeBonusUseCase } from '@/domain/usecases/rewards/GetWelcomeBonusUseCase'
import { PostInstagramFollowRewardUseCase } from '@/domain/usecases/rewards/PostInstagramFollowRewardUseCase'
import { RequestStartGameBoosterUseCase } from '@/domain/usecases/rewards/RequestStartGameBoosterUseCase'
import { RequestWelcomeBonusUseCase } from '@/domain/usecases/rewards/RequestWelcomeBonusUseCase'
import { GetLocalStorageDataUseCase } from '@/domain/usecases/storage/GetLocalStorageDataUseCase'
import { SaveLocalStorageDataUseCase } from '@/domain/usecases/storage/SaveLocalStorageDataUseCase'
import { GetTidioContactPropsUseCase } from '@/domain/usecases/support/GetTidioContactPropsUseCase'
import { SendUsageEventsUseCase } from '@/domain/usecases/usage/SendUsageEventsUseCase'
import { AnonymizeUserUseCase } from '@/domain/usecases/user/AnonymizeUserUseCase'
import { EditUserProfileUseCase } from '@/domain/usecases/user/EditUserProfileUseCase'
import { GetUserProfileUseCase } from '@/domain/usecases/user/GetUserProfileUseCase'
import { SetPromoMailForUserUseCase } from '@/domain/usecases/user/SetPromoMailForUserUseCase'
import { UnAnonymizeUserUseCase } from '@/domain/usecases/user/UnAnonymizeUserUseCase'
import { GetAccountLevelUseCase } from '@/domain/usecases/wallet/GetAccountLevelUseCase'
import { GetBalanceUseCase } from '@/domain/usecases/wallet/GetBalanceUseCase'
import { GetVaultBalanceUseCase } from '@/domain/usecases/wallet/GetVaultBalanceUseCase'
import { GetWalletUseCase } from '@/domain/usecases/wallet/GetWalletUseCase'
import { TransferAllFromVaultUseCase } from '@/domain/usecases/wallet/TransferAllFromVaultUseCase'
import { AccountLevelStore } from '@/state/AccountLevelStore'
import { AffiliateStore } from '@/state/AffiliateStore'
import { AppDetailsScreenStore } from '@/state/AppDetailsScreenStore'
import { BoosterRewardStore } from '@/state/BoosterRewardStore'
import { BottomSheetStore } from '@/state/BottomSheetStore'
import { ClickOfferStore } from '@/state/ClickOfferStore'
import { CoinbasePayoutStore } from '@/state/CoinbasePayoutStore'
import { ConfigStore } from '@/state/ConfigStore'
import { CorePayoutStore } from '@/state/CorePayoutStore'
import { DeepLinkStore } from '@/state/DeepLinkStore'
import { EmailCollectorStore } from '@/state/EmailCollectorStore'
import { ErrorStore } from '@/state/ErrorStore'
import { ExchangeRateStore } from '@/state/ExchangeRateStore'
import { FeatureFlagStore } from '@/state/FeatureFlagStore'
import { GraphQLPayoutStore } from '@/state/GraphQLPayoutStore'
import { HelpCenterStore } from '@/state/HelpCenterStore'
import { HyperWalletStore } from '@/state/HyperWalletStore'
import { IAPStore } from '@/state/IAPStore'
import { InAppReviewStore } from '@/state/InAppReviewStore'
import { InstalledAppsStore } from '@/state/InstalledAppsStore'
import { LoggingStore } from '@/state/LoggingStore'
import { OfferwallStore } from '@/state/OfferwallStore'
import { OnboardingStore } from '@/state/OnboardingStore'
import { PayoutLockerStore } from '@/state/PayoutLockerStore'
import { PaypalStore } from '@/state/PaypalStore'
import { PerGameBoosterStore } from '@/state/PerGameBoosterStore'
import { ProfileStore } from '@/state/ProfileStore'
import { QuestStore } from '@/state/QuestStore'
import { RevolutPayoutStore } from '@/state/RevolutPayoutStore'
import { SplashStore } from '@/state/SplashStore'
import { StreakStore } from '@/state/StreakStore'
import { TangoStore } from '@/state/TangoStore'
import { UsageStore } from '@/state/UsageStore'
import { UserStore } from '@/state/UserStore'
import { VouchersStore } from '@/state/VouchersStore'
import { WalletStore } from '@/state/WalletStore'
import { GraphQLQueryBuilder } from '@/util/payout/GraphQLQueryBuilder'
import {
  registerVantrelStoreDependencies,
  registerVantrelUseCase,
  type VXAppDependencies,
} from '@/vantrel/registerVantrel'

// A new class is one line here. Its token is its name; what it needs stands beside its constructor.

const services = {
  Logger: CrashlyticsLogger,
  HeaderConfigService,
  TokenRenewal,
  BackendClient,
  GraphQLQueryBuilder,
}

const dataSources = {
  GraphQLApiProvider: RxApolloProvider,
  ApiProvider: RxAxiosProvider,
  NativeDeviceDataSource: NativeDeviceDataSourceImpl,
  LocalAsyncDataSource: AsyncStorageDataSourceImpl,
  RemoteAuthenticationDataSource: AuthenticationDataSourceImpl,
  PayoutDataSource: PayoutDataSourceImpl,
  GraphQLPayoutDataSource: GraphQLPayoutDataSourceImpl,
  WalletDataSource: WalletDataSourceImpl,
  RewardDataSource: RewardDataSourceImpl,
  OfferwallDataSource: OfferwallDataSourceImpl,
  AttributionDataSource: AttributionDataSourceImpl,
  ConfigDataSource: ConfigDataSourceImpl,
  DeviceInfoDataSource: DeviceInfoDataSourceImpl,
  UserDataSource: UserDataSourceImpl,
  ClickOfferDataSource: ClickOfferDataSourceImpl,
  StreakDataSource: StreakDataSourceImpl,
  MessageQueueDataSource: MessageQueueDataSourceImpl,
  UsageDataSource: UsageDataSourceImpl,
  CRMDataSource: CRMDataSourceImpl,
  QuestDataSource: QuestDataSourceImpl,
  InAppEventPublishingDataSource: InAppEventPublishingDataSourceImpl,
  AppsFlyerDataSource: AppsFlyerDataSourceImpl,
  MLDataSource: MLDataSourceImpl,
  FirebaseRemoteDataSource: FirebaseDataSourceImpl,
  KestravaExperimentDataSource: KestravaExperimentDataSourceImpl,
  SupportDataSource: SupportDataSourceImpl,
  AffiliateDataSource: AffiliateDataSourceImpl,
  FacebookAnalyticsDataSource: FacebookAnalyticsDataSourceImpl,
}

const repositories = {
  AuthenticationRepository: AuthenticationRepositoryImpl,
  PayoutRepository: PayoutRepositoryImpl,
  GraphQLPayoutRepository: GraphQLPayoutRepositoryImpl,
  FaceVerificationRepository: FaceVerificationRepositoryImpl,
  WalletRepository: WalletRepositoryImpl,
  RewardRepository: RewardRepositoryImpl,
  UserRepository: UserRepositoryImpl,
  OfferwallRepository: OfferwallRepositoryImpl,
  ConfigRepository: ConfigRepositoryImpl,
  AttributionRepository: AttributionRepositoryImpl,
  LocalStorageRepository: LocalDataStorageRepositoryImpl,
  DeviceInfoRepository: DeviceInfoRepositoryImpl,
  ClickOfferRepository: ClickOfferRepositoryImpl,
  StreakRepository: StreakRepositoryImpl,
  MessageQueueRepository: MessageQueueRepositoryImpl,
  UsageRepository: AppUsageRepositoryImpl,
  PushWooshRepository: CRMRepositoryImpl,
  QuestRepository: QuestsRepositoryImpl,
  AnalyticsRepository: AnalyticsRepositoryImpl,
  AppsFlyerRepository: AppsFlyerRepositoryImpl,
  MLRepository: MLRepositoryImpl,
  FeatureFlagRepository: FeatureFlagRepositoryImpl,
  SupportRepository: SupportRepositoryImpl,
  NativeDeviceRepository: NativeDeviceRepositoryImpl,
  AffiliateRepository: AffiliateRepositoryImpl,
  FacebookAnalyticsRepository: FacebookAnalyticsRepositoryImpl,
}

const useCases = {
  AuthenticationUseCase,
  AuthTokenRefreshUseCase,
  GetMerchantsByTypeIdUseCase,
  GetRefreshTokenUseCase,
  GetGraphQLPayoutTypesUseCase,
  GetPayoutTypesUseCase,
  PerformPayoutUseCase,
  PerformCoinbasePayoutUseCase,
  PerformRevolutPayoutUseCase,
  CheckFaceVerificationStatusUseCase,
  StartFaceVerificationUseCase,
  GetWalletUseCase,
  GetBalanceUseCase,
  GetUserProfileUseCase,
  EditUserProfileUseCase,
  ApplyBoosterRewardUseCase,
  GetCurrentBoosterRewardUseCase,
  GetOfferwallAppsUseCase,
  GetInstalledAppsUseCase,
  SendProfileToAdjoeUseCase,
  LogVideoEventsUseCase,
  OpenUsagePermissionSettingUseCase,
  UsagePermissionAcceptedUseCase,
  GetAccountLevelUseCase,
  GetConfigsUseCase,
  PerformVoucherPayoutRequest: PerformVoucherPayoutRequestUseCase,
  CheckEmailVerificationStatusUseCase,
  PerformPaypalPayoutUseCase,
  SetPaypalLoginStatusUseCase,
  GetPaypalLoginStatusUseCase,
  GetAccessTokenUseCase,
  ResendVerificationEmailUseCase,
  GetHyperWalletUserDataUseCase,
  CreateHyperWalletUserUseCase,
  InitAttributionUseCase,
  GetLocalStorageDataUseCase,
  SaveLocalStorageDataUseCase,
  GetAdvertisingIdUseCase,
  AcceptTosUseCase,
  SignUpUseCase,
  IsTosAcceptedUseCase,
  GetDeviceInfoUseCase,
  GetGameBoostersUseCase,
  RequestStartGameBoosterUseCase,
  TransferAllFromVaultUseCase,
  GetAccountLevelStatusUseCase,
  SetAccountLevelStatusUseCase,
  GetWelcomeBonusUseCase,
  GetPromoMailRewardUseCase,
  PostInstagramFollowRewardUseCase,
  RequestWelcomeBonusUseCase,
  GetExchangeRateUseCase,
  GetVaultBalanceUseCase,
  AnonymizeUserUseCase,
  SetPromoMailForUserUseCase,
  UnAnonymizeUserUseCase,
  GetAttributionTestGroupUseCase,
  SetAttributionCustomUserIdUseCase,
  GenerateUuidUseCase,
  SendUsageEventsUseCase,
  GetActiveStreaksUseCase,
  OpenInStoreUseCase,
  OpenInstalledCampaignUseCase,
  ExecuteEngagementUseCase,
  LogImpressionEventUseCase,
  SendAdjoeOfferwallEventUseCase,
  InitPushWooshUseCase,
  RegisterPushWooshUseCase,
  UnregisterPushWooshUseCase,
  SetTagsPushWooshUseCase,
  PostEventPushWooshUseCase,
  GetPushTokenPushWooshUseCase,
  SetUserIdPushWooshUseCase,
  SetEmailAddressPushWooshUseCase,
  SetTestGroupIdPushWooshUseCase,
  EnablePushWooshUseCase,
  SendEmailToPushWooshUseCase,
  GetMessagesUseCase,
  GetQuestUseCase,
  LogInAppEventUseCase,
  GetFacebookRevenueMessagesUseCase,
  SendRevenueEventsToFacebookUseCase,
  InitAppsFlyerUseCase,
  GetAllDeviceInfoUseCase,
  GetAdjoeParamsUseCase,
  SendUserDataUseCase,
  SetExperimentVariantUseCase,
  GetTidioContactPropsUseCase,
  GetIAPMessagesUseCase,
  GetOfferwallRecommendationsUserCase,
  GetAdjoeTestGroupUseCase,
  SendAdjoeTestGroupToKestravaUseCase,
  ShowPrivacyPolicyUseCase,
  ShowConsentWithdrawalFormUseCase,
  DeclineToSUseCase,
  CheckIfUsagePermissionHasChangedUseCase,
  UserDeclinedUsagePermissionUseCase,
  UserAcceptedUsagePermissionUseCase,
  GetFacebookFollowConfigUseCase,
  PostFacebookFollowRewardUseCase,
  InitializePayoutCacheUseCase,
  SetFacebookUserIdUseCase,
  CheckIsInitializedUseCase,
}

const stores = {
  BottomSheetStore,
  WalletStore,
  ErrorStore,
  UserStore,
  FeatureFlagStore,
  ClickOfferStore,
  DeepLinkStore,
  ExchangeRateStore,
  LoggingStore,
  LocalStorageStore,
  GraphQLPayoutStore,
  SplashStore,
  OfferwallStore,
  ProfileStore,
  OnboardingStore,
  AffiliateStore,
  HelpCenterStore,
  EmailCollectorStore,
  InAppReviewStore,
  InstalledAppsStore,
  AppDetailsScreenStore,
  ConfigStore,
  IAPStore,
  AccountLevelStore,
  UsageStore,
  StreakStore,
  QuestStore,
  PayoutLockerStore,
  CorePayoutStore,
  PaypalStore,
  TangoStore,
  CoinbasePayoutStore,
  HyperWalletStore,
  VouchersStore,
  RevolutPayoutStore,
  PerGameBoosterStore,
  BoosterRewardStore,
}

/** What the container yields for each token. */
export interface AppDependencies
  extends Instances<typeof services>,
    Instances<typeof dataSources>,
    Instances<typeof repositories>,
    Instances<typeof useCases>,
    Instances<typeof stores>,
    VXAppDependencies {}

/** Names the class behind every token; the logger is the one object that this makes. */
export function registerDependencies() {
  registerVantrelUseCase()
  registerVantrelStoreDependencies()
  registerDataDependencies()
  registerRepositoryDependencies()
  registerUseCase()
  registerStoreDependencies()
  initModuleLogger(container.resolve('Logger'))
}

export function registerDataDependencies() {
  container.singletons(services)
  container.transients(dataSources)
}

export function registerRepositoryDependencies() {
  container.transients(repositories)
}

export function registerUseCase() {
  container.transients(useCases)
}

export function registerStoreDependencies() {
  container.singletons(stores)
}

/** Nothing is left to register here; the root still calls it. */
export function registerFlyValue() {}
