import { AppDependencies } from '@/core/AppDependencies'
import { CrashlyticsLogger } from '@/core/CrashlyticsLogger'
import { container } from '@/core/container'
import { initModuleLogger } from '@/core/moduleLogger'
import { createApiProvider } from '@/data/api/createApiProvider'
import { createGraphQLApiProvider } from '@/data/api/createGraphQLApiProvider'
import { HeaderConfigService } from '@/data/api/HeaderConfigService'
import { AffiliateRepositoryImpl } from '@/data/repositories/AffiliateRepository'
import { AuthenticationRepositoryImpl } from '@/data/repositories/AuthenticationRepository'
import { ClickOfferRepositoryImpl } from '@/data/repositories/ClickOfferRepository'
import { ConfigRepositoryImpl } from '@/data/repositories/ConfigRepository'
import { FaceVerificationRepositoryImpl } from '@/data/repositories/FaceVerificationRepository'
import { GraphQLPayoutRepositoryImpl } from '@/data/repositories/GraphQLPayoutRepository'
import { LocalDataStorageRepositoryImpl } from '@/data/repositories/LocalStorageRepository'
import { MessageQueueRepositoryImpl } from '@/data/repositories/MessageQueueRepository'
import { MLRepositoryImpl } from '@/data/repositories/MLRepository'
import { PayoutRepositoryImpl } from '@/data/repositories/PayoutRepository'
import { QuestsRepositoryImpl } from '@/data/repositories/QuestRepository'
import { RewardRepositoryImpl } from '@/data/repositories/RewardRepository'
import { SupportRepositoryImpl } from '@/data/repositories/SupportRepository'
import { UserRepositoryImpl } from '@/data/repositories/UserRepository'
import { WalletRepositoryImpl } from '@/data/repositories/WalletRepository'
import { AffiliateDataSourceImpl } from '@/data/sources/AffiliateDataSource'
import { AsyncStorageDataSourceImpl } from '@/data/sources/AsyncDataSource'
import { AuthenticationDataSourceImpl } from '@/data/sources/AuthenticationDataSource'
import { ClickOfferDataSourceImpl } from '@/data/sources/ClickOfferDataSource'
import { ConfigDataSourceImpl } from '@/data/sources/ConfigDataSource'
import { DeviceInfoDataSourceImpl } from '@/data/sources/DeviceInfoDataSource'
import { GraphQLPayoutDataSourceImpl } from '@/data/sources/GraphQLPayoutDataSource'
import { MessageQueueDataSourceImpl } from '@/data/sources/MessageQueueDataSource'
import { MLDataSourceImpl } from '@/data/sources/MLDataSource'
import { NativeDeviceDataSourceImpl } from '@/data/sources/NativeDeviceDataSource'
import { OfferwallDataSourceImpl } from '@/data/sources/OfferwallDataSource'
import { PayoutDataSourceImpl } from '@/data/sources/PayoutDataSource'
import { QuestDataSourceImpl } from '@/data/sources/QuestDataSource'
import { RewardDataSourceImpl } from '@/data/sources/RewardDataSource'
import { StreakDataSourceImpl } from '@/data/sources/StreakDataSource'
import { SupportDataSourceImpl } from '@/data/sources/SupportDataSource'
import { UserDataSourceImpl } from '@/data/sources/UserDataSource'
import { WalletDataSourceImpl } from '@/data/sources/WalletDataSource'
import { AuthenticationUseCase } from '@/domain/usecases/authentication/AuthenticationUseCase'
import { AuthTokenRefreshUseCase } from '@/domain/usecases/authentication/AuthTokenRefreshUseCase'
import { CheckEmailVerificationStatusUseCase } from '@/domain/usecases/authentication/CheckEmailVerificationStatusUseCase'
import { GetAccessTokenUseCase } from '@/domain/usecases/authentication/GetAccessTokenUseCase'
import { GetRefreshTokenUseCase } from '@/domain/usecases/authentication/GetRefreshTokenUseCase'
import { ResendVerificationEmailUseCase } from '@/domain/usecases/authentication/ResendVerificationEmailUseCase'
import { SignUpUseCase } from '@/domain/usecases/authentication/SignUpUseCase'
import { GetLocalStorageDataUseCase } from '@/domain/usecases/storage/GetLocalStorageDataUseCase'
import { SaveLocalStorageDataUseCase } from '@/domain/usecases/storage/SaveLocalStorageDataUseCase'
import { LocalStorageStore } from '@/state/LocalStorageStore'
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
  container.transient(AppDependencies.ConfigDataSource, ConfigDataSourceImpl)
  container.transient(AppDependencies.DeviceInfoDataSource, DeviceInfoDataSourceImpl)
  container.transient(AppDependencies.UserDataSource, UserDataSourceImpl)
  container.transient(AppDependencies.ClickOfferDataSource, ClickOfferDataSourceImpl)
  container.transient(AppDependencies.StreakDataSource, StreakDataSourceImpl)
  container.transient(AppDependencies.MessageQueueDataSource, MessageQueueDataSourceImpl)
  container.transient(AppDependencies.QuestDataSource, QuestDataSourceImpl)
  container.transient(AppDependencies.MLDataSource, MLDataSourceImpl)
  container.transient(AppDependencies.SupportDataSource, SupportDataSourceImpl)
  container.transient(AppDependencies.AffiliateDataSource, AffiliateDataSourceImpl)
}

export function registerRepositoryDependencies() {
  container.transient(AppDependencies.AuthenticationRepository, AuthenticationRepositoryImpl)
  container.transient(AppDependencies.PayoutRepository, PayoutRepositoryImpl)
  container.transient(AppDependencies.GraphQLPayoutRepository, GraphQLPayoutRepositoryImpl)
  container.transient(AppDependencies.FaceVerificationRepository, FaceVerificationRepositoryImpl)
  container.transient(AppDependencies.WalletRepository, WalletRepositoryImpl)
  container.transient(AppDependencies.RewardRepository, RewardRepositoryImpl)
  container.transient(AppDependencies.UserRepository, UserRepositoryImpl)
  container.transient(AppDependencies.ConfigRepository, ConfigRepositoryImpl)
  container.transient(AppDependencies.LocalStorageRepository, LocalDataStorageRepositoryImpl)
  container.transient(AppDependencies.ClickOfferRepository, ClickOfferRepositoryImpl)
  container.transient(AppDependencies.MessageQueueRepository, MessageQueueRepositoryImpl)
  container.transient(AppDependencies.QuestRepository, QuestsRepositoryImpl)
  container.transient(AppDependencies.MLRepository, MLRepositoryImpl)
  container.transient(AppDependencies.SupportRepository, SupportRepositoryImpl)
  container.transient(AppDependencies.AffiliateRepository, AffiliateRepositoryImpl)
}

export function registerUseCase() {
  container.transient(AppDependencies.AuthenticationUseCase, AuthenticationUseCase)
  container.transient(AppDependencies.AuthTokenRefreshUseCase, AuthTokenRefreshUseCase)
  container.transient(AppDependencies.GetRefreshTokenUseCase, GetRefreshTokenUseCase)
  container.transient(AppDependencies.CheckEmailVerificationStatusUseCase, CheckEmailVerificationStatusUseCase)
  container.transient(AppDependencies.GetAccessTokenUseCase, GetAccessTokenUseCase)
  container.transient(AppDependencies.ResendVerificationEmailUseCase, ResendVerificationEmailUseCase)
  container.transient(AppDependencies.GetLocalStorageDataUseCase, GetLocalStorageDataUseCase)
  container.transient(AppDependencies.SaveLocalStorageDataUseCase, SaveLocalStorageDataUseCase)
  container.transient(AppDependencies.SignUpUseCase, SignUpUseCase)
}

export function registerStoreDependencies() {
  container.singleton(AppDependencies.LocalStorageStore, LocalStorageStore)
  container.singleton(AppDependencies.SplashStore, SplashStore)
}

/** Nothing is left to register here; the root still calls it. */
export function registerFlyValue() {}
