import { AppDependencies } from '@/core/AppDependencies'
import { CrashlyticsLogger } from '@/core/CrashlyticsLogger'
import { container } from '@/core/container'
import { initModuleLogger } from '@/core/moduleLogger'
import { createApiProvider } from '@/data/api/createApiProvider'
import { createGraphQLApiProvider } from '@/data/api/createGraphQLApiProvider'
import { HeaderConfigService } from '@/data/api/HeaderConfigService'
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
import { GetPushTokenPushWooshUseCase } from '@/domain/usecases/marketing/GetPushTokenPushWooshUseCase'
import { InitAppsFlyerUseCase } from '@/domain/usecases/marketing/InitAppsFlyerUseCase'
import { InitPushWooshUseCase } from '@/domain/usecases/marketing/InitPushWooshUseCase'
import { PostEventPushWooshUseCase } from '@/domain/usecases/marketing/PostEventPushWooshUseCase'
import { RegisterPushWooshUseCase } from '@/domain/usecases/marketing/RegisterPushWooshUseCase'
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
import { GraphQLPayoutStore } from '@/state/GraphQLPayoutStore'
import { LocalStorageStore } from '@/state/LocalStorageStore'
import { LoggingStore } from '@/state/LoggingStore'
import { SplashStore } from '@/state/SplashStore'
import { GraphQLQueryBuilder } from '@/util/payout/GraphQLQueryBuilder'

/** Names the class behind every token; the logger is the one object that this makes. */
export function registerDependencies() {
  registerDataDependencies()
  registerRepositoryDependencies()
  registerUseCase()
  registerStoreDependencies()
  initModuleLogger(container.resolve(AppDependencies.Logger))
}

export function registerDataDependencies() {
  container.singleton(AppDependencies.Logger, CrashlyticsLogger)
  container.transient(AppDependencies.NativeDeviceDataSource, NativeDeviceDataSourceImpl)
  container.singleton(AppDependencies.HeaderConfigService, HeaderConfigService)
  container.factory(AppDependencies.GraphQLApiProvider, createGraphQLApiProvider)
  container.singleton(AppDependencies.GraphQLQueryBuilder, GraphQLQueryBuilder)
  container.factory(AppDependencies.ApiProvider, createApiProvider)
  container.transient(AppDependencies.LocalAsyncDataSource, AsyncStorageDataSourceImpl)
  container.transient(AppDependencies.RemoteAuthenticationDataSource, AuthenticationDataSourceImpl)
  container.transient(AppDependencies.PayoutDataSource, PayoutDataSourceImpl)
  container.transient(AppDependencies.GraphQLPayoutDataSource, GraphQLPayoutDataSourceImpl)
  container.transient(AppDependencies.WalletDataSource, WalletDataSourceImpl)
  container.transient(AppDependencies.RewardDataSource, RewardDataSourceImpl)
  container.transient(AppDependencies.OfferwallDataSource, OfferwallDataSourceImpl)
  container.transient(AppDependencies.AttributionDataSource, AttributionDataSourceImpl)
  container.transient(AppDependencies.ConfigDataSource, ConfigDataSourceImpl)
  container.transient(AppDependencies.DeviceInfoDataSource, DeviceInfoDataSourceImpl)
  container.transient(AppDependencies.UserDataSource, UserDataSourceImpl)
  container.transient(AppDependencies.ClickOfferDataSource, ClickOfferDataSourceImpl)
  container.transient(AppDependencies.StreakDataSource, StreakDataSourceImpl)
  container.transient(AppDependencies.MessageQueueDataSource, MessageQueueDataSourceImpl)
  container.transient(AppDependencies.UsageDataSource, UsageDataSourceImpl)
  container.transient(AppDependencies.CRMDataSource, CRMDataSourceImpl)
  container.transient(AppDependencies.QuestDataSource, QuestDataSourceImpl)
  container.transient(AppDependencies.InAppEventPublishingDataSource, InAppEventPublishingDataSourceImpl)
  container.transient(AppDependencies.AppsFlyerDataSource, AppsFlyerDataSourceImpl)
  container.transient(AppDependencies.MLDataSource, MLDataSourceImpl)
  container.transient(AppDependencies.FirebaseRemoteDataSource, FirebaseDataSourceImpl)
  container.transient(AppDependencies.KestravaExperimentDataSource, KestravaExperimentDataSourceImpl)
  container.transient(AppDependencies.SupportDataSource, SupportDataSourceImpl)
  container.transient(AppDependencies.AffiliateDataSource, AffiliateDataSourceImpl)
  container.transient(AppDependencies.FacebookAnalyticsDataSource, FacebookAnalyticsDataSourceImpl)
}

export function registerRepositoryDependencies() {
  container.transient(AppDependencies.AuthenticationRepository, AuthenticationRepositoryImpl)
  container.transient(AppDependencies.PayoutRepository, PayoutRepositoryImpl)
  container.transient(AppDependencies.GraphQLPayoutRepository, GraphQLPayoutRepositoryImpl)
  container.transient(AppDependencies.FaceVerificationRepository, FaceVerificationRepositoryImpl)
  container.transient(AppDependencies.WalletRepository, WalletRepositoryImpl)
  container.transient(AppDependencies.RewardRepository, RewardRepositoryImpl)
  container.transient(AppDependencies.UserRepository, UserRepositoryImpl)
  container.transient(AppDependencies.OfferwallRepository, OfferwallRepositoryImpl)
  container.transient(AppDependencies.ConfigRepository, ConfigRepositoryImpl)
  container.transient(AppDependencies.AttributionRepository, AttributionRepositoryImpl)
  container.transient(AppDependencies.LocalStorageRepository, LocalDataStorageRepositoryImpl)
  container.transient(AppDependencies.DeviceInfoRepository, DeviceInfoRepositoryImpl)
  container.transient(AppDependencies.ClickOfferRepository, ClickOfferRepositoryImpl)
  container.transient(AppDependencies.StreakRepository, StreakRepositoryImpl)
  container.transient(AppDependencies.MessageQueueRepository, MessageQueueRepositoryImpl)
  container.transient(AppDependencies.UsageRepository, AppUsageRepositoryImpl)
  container.transient(AppDependencies.PushWooshRepository, CRMRepositoryImpl)
  container.transient(AppDependencies.QuestRepository, QuestsRepositoryImpl)
  container.transient(AppDependencies.AnalyticsRepository, AnalyticsRepositoryImpl)
  container.transient(AppDependencies.AppsFlyerRepository, AppsFlyerRepositoryImpl)
  container.transient(AppDependencies.MLRepository, MLRepositoryImpl)
  container.transient(AppDependencies.FeatureFlagRepository, FeatureFlagRepositoryImpl)
  container.transient(AppDependencies.SupportRepository, SupportRepositoryImpl)
  container.transient(AppDependencies.NativeDeviceRepository, NativeDeviceRepositoryImpl)
  container.transient(AppDependencies.AffiliateRepository, AffiliateRepositoryImpl)
  container.transient(AppDependencies.FacebookAnalyticsRepository, FacebookAnalyticsRepositoryImpl)
}

export function registerUseCase() {
  container.transient(AppDependencies.AuthenticationUseCase, AuthenticationUseCase)
  container.transient(AppDependencies.AuthTokenRefreshUseCase, AuthTokenRefreshUseCase)
  container.transient(AppDependencies.GetMerchantsByTypeIdUseCase, GetMerchantsByTypeIdUseCase)
  container.transient(AppDependencies.GetRefreshTokenUseCase, GetRefreshTokenUseCase)
  container.transient(AppDependencies.GetGraphQLPayoutTypesUseCase, GetGraphQLPayoutTypesUseCase)
  container.transient(AppDependencies.GetPayoutTypesUseCase, GetPayoutTypesUseCase)
  container.transient(AppDependencies.PerformPayoutUseCase, PerformPayoutUseCase)
  container.transient(AppDependencies.PerformCoinbasePayoutUseCase, PerformCoinbasePayoutUseCase)
  container.transient(AppDependencies.PerformRevolutPayoutUseCase, PerformRevolutPayoutUseCase)
  container.transient(AppDependencies.CheckFaceVerificationStatusUseCase, CheckFaceVerificationStatusUseCase)
  container.transient(AppDependencies.StartFaceVerificationUseCase, StartFaceVerificationUseCase)
  container.transient(AppDependencies.GetWalletUseCase, GetWalletUseCase)
  container.transient(AppDependencies.GetBalanceUseCase, GetBalanceUseCase)
  container.transient(AppDependencies.GetUserProfileUseCase, GetUserProfileUseCase)
  container.transient(AppDependencies.EditUserProfileUseCase, EditUserProfileUseCase)
  container.transient(AppDependencies.ApplyBoosterRewardUseCase, ApplyBoosterRewardUseCase)
  container.transient(AppDependencies.GetCurrentBoosterRewardUseCase, GetCurrentBoosterRewardUseCase)
  container.transient(AppDependencies.GetOfferwallAppsUseCase, GetOfferwallAppsUseCase)
  container.transient(AppDependencies.GetInstalledAppsUseCase, GetInstalledAppsUseCase)
  container.transient(AppDependencies.SendProfileToAdjoeUseCase, SendProfileToAdjoeUseCase)
  container.transient(AppDependencies.LogVideoEventsUseCase, LogVideoEventsUseCase)
  container.transient(AppDependencies.OpenUsagePermissionSettingUseCase, OpenUsagePermissionSettingUseCase)
  container.transient(AppDependencies.UsagePermissionAcceptedUseCase, UsagePermissionAcceptedUseCase)
  container.transient(AppDependencies.GetAccountLevelUseCase, GetAccountLevelUseCase)
  container.transient(AppDependencies.GetConfigsUseCase, GetConfigsUseCase)
  container.transient(AppDependencies.PerformVoucherPayoutRequest, PerformVoucherPayoutRequestUseCase)
  container.transient(AppDependencies.CheckEmailVerificationStatusUseCase, CheckEmailVerificationStatusUseCase)
  container.transient(AppDependencies.PerformPaypalPayoutUseCase, PerformPaypalPayoutUseCase)
  container.transient(AppDependencies.SetPaypalLoginStatusUseCase, SetPaypalLoginStatusUseCase)
  container.transient(AppDependencies.GetPaypalLoginStatusUseCase, GetPaypalLoginStatusUseCase)
  container.transient(AppDependencies.GetAccessTokenUseCase, GetAccessTokenUseCase)
  container.transient(AppDependencies.ResendVerificationEmailUseCase, ResendVerificationEmailUseCase)
  container.transient(AppDependencies.GetHyperWalletUserDataUseCase, GetHyperWalletUserDataUseCase)
  container.transient(AppDependencies.CreateHyperWalletUserUseCase, CreateHyperWalletUserUseCase)
  container.transient(AppDependencies.InitAttributionUseCase, InitAttributionUseCase)
  container.transient(AppDependencies.GetLocalStorageDataUseCase, GetLocalStorageDataUseCase)
  container.transient(AppDependencies.SaveLocalStorageDataUseCase, SaveLocalStorageDataUseCase)
  container.transient(AppDependencies.GetAdvertisingIdUseCase, GetAdvertisingIdUseCase)
  container.transient(AppDependencies.AcceptTosUseCase, AcceptTosUseCase)
  container.transient(AppDependencies.SignUpUseCase, SignUpUseCase)
  container.transient(AppDependencies.IsTosAcceptedUseCase, IsTosAcceptedUseCase)
  container.transient(AppDependencies.GetDeviceInfoUseCase, GetDeviceInfoUseCase)
  container.transient(AppDependencies.GetGameBoostersUseCase, GetGameBoostersUseCase)
  container.transient(AppDependencies.RequestStartGameBoosterUseCase, RequestStartGameBoosterUseCase)
  container.transient(AppDependencies.TransferAllFromVaultUseCase, TransferAllFromVaultUseCase)
  container.transient(AppDependencies.GetAccountLevelStatusUseCase, GetAccountLevelStatusUseCase)
  container.transient(AppDependencies.SetAccountLevelStatusUseCase, SetAccountLevelStatusUseCase)
  container.transient(AppDependencies.GetWelcomeBonusUseCase, GetWelcomeBonusUseCase)
  container.transient(AppDependencies.GetPromoMailRewardUseCase, GetPromoMailRewardUseCase)
  container.transient(AppDependencies.PostInstagramFollowRewardUseCase, PostInstagramFollowRewardUseCase)
  container.transient(AppDependencies.RequestWelcomeBonusUseCase, RequestWelcomeBonusUseCase)
  container.transient(AppDependencies.GetExchangeRateUseCase, GetExchangeRateUseCase)
  container.transient(AppDependencies.GetVaultBalanceUseCase, GetVaultBalanceUseCase)
  container.transient(AppDependencies.AnonymizeUserUseCase, AnonymizeUserUseCase)
  container.transient(AppDependencies.SetPromoMailForUserUseCase, SetPromoMailForUserUseCase)
  container.transient(AppDependencies.UnAnonymizeUserUseCase, UnAnonymizeUserUseCase)
  container.transient(AppDependencies.GetAttributionTestGroupUseCase, GetAttributionTestGroupUseCase)
  container.transient(AppDependencies.SetAttributionCustomUserIdUseCase, SetAttributionCustomUserIdUseCase)
  container.transient(AppDependencies.GenerateUuidUseCase, GenerateUuidUseCase)
  container.transient(AppDependencies.SendUsageEventsUseCase, SendUsageEventsUseCase)
  container.transient(AppDependencies.GetActiveStreaksUseCase, GetActiveStreaksUseCase)
  container.transient(AppDependencies.OpenInStoreUseCase, OpenInStoreUseCase)
  container.transient(AppDependencies.OpenInstalledCampaignUseCase, OpenInstalledCampaignUseCase)
  container.transient(AppDependencies.ExecuteEngagementUseCase, ExecuteEngagementUseCase)
  container.transient(AppDependencies.LogImpressionEventUseCase, LogImpressionEventUseCase)
  container.transient(AppDependencies.SendAdjoeOfferwallEventUseCase, SendAdjoeOfferwallEventUseCase)
  container.transient(AppDependencies.InitPushWooshUseCase, InitPushWooshUseCase)
  container.transient(AppDependencies.RegisterPushWooshUseCase, RegisterPushWooshUseCase)
  container.transient(AppDependencies.UnregisterPushWooshUseCase, UnregisterPushWooshUseCase)
  container.transient(AppDependencies.SetTagsPushWooshUseCase, SetTagsPushWooshUseCase)
  container.transient(AppDependencies.PostEventPushWooshUseCase, PostEventPushWooshUseCase)
  container.transient(AppDependencies.GetPushTokenPushWooshUseCase, GetPushTokenPushWooshUseCase)
  container.transient(AppDependencies.SetUserIdPushWooshUseCase, SetUserIdPushWooshUseCase)
  container.transient(AppDependencies.SetEmailAddressPushWooshUseCase, SetEmailAddressPushWooshUseCase)
  container.transient(AppDependencies.SetTestGroupIdPushWooshUseCase, SetTestGroupIdPushWooshUseCase)
  container.transient(AppDependencies.GetMessagesUseCase, GetMessagesUseCase)
  container.transient(AppDependencies.GetQuestUseCase, GetQuestUseCase)
  container.transient(AppDependencies.LogInAppEventUseCase, LogInAppEventUseCase)
  container.transient(AppDependencies.GetFacebookRevenueMessagesUseCase, GetFacebookRevenueMessagesUseCase)
  container.transient(AppDependencies.InitAppsFlyerUseCase, InitAppsFlyerUseCase)
  container.transient(AppDependencies.GetAllDeviceInfoUseCase, GetAllDeviceInfoUseCase)
  container.transient(AppDependencies.GetAdjoeParamsUseCase, GetAdjoeParamsUseCase)
  container.transient(AppDependencies.SendUserDataUseCase, SendUserDataUseCase)
  container.transient(AppDependencies.SetExperimentVariantUseCase, SetExperimentVariantUseCase)
  container.transient(AppDependencies.GetTidioContactPropsUseCase, GetTidioContactPropsUseCase)
  container.transient(AppDependencies.GetIAPMessagesUseCase, GetIAPMessagesUseCase)
  container.transient(AppDependencies.GetOfferwallRecommendationsUserCase, GetOfferwallRecommendationsUserCase)
  container.transient(AppDependencies.GetAdjoeTestGroupUseCase, GetAdjoeTestGroupUseCase)
  container.transient(AppDependencies.SendAdjoeTestGroupToKestravaUseCase, SendAdjoeTestGroupToKestravaUseCase)
  container.transient(AppDependencies.ShowPrivacyPolicyUseCase, ShowPrivacyPolicyUseCase)
  container.transient(AppDependencies.ShowConsentWithdrawalFormUseCase, ShowConsentWithdrawalFormUseCase)
  container.transient(AppDependencies.DeclineToSUseCase, DeclineToSUseCase)
  container.transient(AppDependencies.CheckIfUsagePermissionHasChangedUseCase, CheckIfUsagePermissionHasChangedUseCase)
  container.transient(AppDependencies.UserDeclinedUsagePermissionUseCase, UserDeclinedUsagePermissionUseCase)
  container.transient(AppDependencies.UserAcceptedUsagePermissionUseCase, UserAcceptedUsagePermissionUseCase)
  container.transient(AppDependencies.GetFacebookFollowConfigUseCase, GetFacebookFollowConfigUseCase)
  container.transient(AppDependencies.PostFacebookFollowRewardUseCase, PostFacebookFollowRewardUseCase)
  container.transient(AppDependencies.InitializePayoutCacheUseCase, InitializePayoutCacheUseCase)
  container.transient(AppDependencies.SetFacebookUserIdUseCase, SetFacebookUserIdUseCase)
  container.transient(AppDependencies.CheckIsInitializedUseCase, CheckIsInitializedUseCase)
}

export function registerStoreDependencies() {
  container.singleton(AppDependencies.LoggingStore, LoggingStore)
  container.singleton(AppDependencies.LocalStorageStore, LocalStorageStore)
  container.singleton(AppDependencies.GraphQLPayoutStore, GraphQLPayoutStore)
  container.singleton(AppDependencies.SplashStore, SplashStore)
}

/** Nothing is left to register here; the root still calls it. */
export function registerFlyValue() {}
