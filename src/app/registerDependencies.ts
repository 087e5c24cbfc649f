import { AppDependencies } from '@/core/AppDependencies'
import { CrashlyticsLogger } from '@/core/CrashlyticsLogger'
import { container } from '@/core/container'
import { initModuleLogger } from '@/core/moduleLogger'
import { HeaderConfigService } from '@/data/api/HeaderConfigService'
import { createApiProvider, createGraphQLApiProvider } from '@/data/api/providers'
import { AuthenticationRepositoryImpl } from '@/data/repositories/AuthenticationRepository'
import { LocalDataStorageRepositoryImpl } from '@/data/repositories/LocalStorageRepository'
import { AsyncStorageDataSourceImpl } from '@/data/sources/AsyncDataSource'
import { AuthenticationDataSourceImpl } from '@/data/sources/AuthenticationDataSource'
import { DeviceInfoDataSourceImpl } from '@/data/sources/DeviceInfoDataSource'
import { NativeDeviceDataSourceImpl } from '@/data/sources/NativeDeviceDataSource'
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
  container.transient(AppDependencies.DeviceInfoDataSource, DeviceInfoDataSourceImpl)
}

export function registerRepositoryDependencies() {
  container.transient(AppDependencies.AuthenticationRepository, AuthenticationRepositoryImpl)
  container.transient(AppDependencies.LocalStorageRepository, LocalDataStorageRepositoryImpl)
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
