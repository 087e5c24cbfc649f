import type { ILogger } from '@/core/ILogger'
import type { HeaderConfigService } from '@/data/api/HeaderConfigService'
import type { RxRemoteGraphQLProvider } from '@/data/api/RxApolloProvider'
import type { RxRemoteProvider } from '@/data/api/RxAxiosProvider'
import type { AuthenticationRepository } from '@/data/repositories/AuthenticationRepository'
import type { LocalStorageRepository } from '@/data/repositories/LocalStorageRepository'
import type { AsyncDataSource } from '@/data/sources/AsyncDataSource'
import type { AuthenticationDataSource } from '@/data/sources/AuthenticationDataSource'
import type { DeviceInfoDataSource } from '@/data/sources/DeviceInfoDataSource'
import type { NativeDeviceDataSource } from '@/data/sources/NativeDeviceDataSource'
import type { AuthenticationUseCase } from '@/domain/usecases/authentication/AuthenticationUseCase'
import type { AuthTokenRefreshUseCase } from '@/domain/usecases/authentication/AuthTokenRefreshUseCase'
import type { CheckEmailVerificationStatusUseCase } from '@/domain/usecases/authentication/CheckEmailVerificationStatusUseCase'
import type { GetAccessTokenUseCase } from '@/domain/usecases/authentication/GetAccessTokenUseCase'
import type { GetRefreshTokenUseCase } from '@/domain/usecases/authentication/GetRefreshTokenUseCase'
import type { ResendVerificationEmailUseCase } from '@/domain/usecases/authentication/ResendVerificationEmailUseCase'
import type { SignUpUseCase } from '@/domain/usecases/authentication/SignUpUseCase'
import type { GetLocalStorageDataUseCase } from '@/domain/usecases/storage/GetLocalStorageDataUseCase'
import type { SaveLocalStorageDataUseCase } from '@/domain/usecases/storage/SaveLocalStorageDataUseCase'
import type { LocalStorageStore } from '@/state/LocalStorageStore'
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
  DeviceInfoDataSource: DeviceInfoDataSource

  // Repositories
  AuthenticationRepository: AuthenticationRepository
  LocalStorageRepository: LocalStorageRepository

  // Use cases
  AuthenticationUseCase: AuthenticationUseCase
  AuthTokenRefreshUseCase: AuthTokenRefreshUseCase
  GetRefreshTokenUseCase: GetRefreshTokenUseCase
  CheckEmailVerificationStatusUseCase: CheckEmailVerificationStatusUseCase
  GetAccessTokenUseCase: GetAccessTokenUseCase
  ResendVerificationEmailUseCase: ResendVerificationEmailUseCase
  GetLocalStorageDataUseCase: GetLocalStorageDataUseCase
  SaveLocalStorageDataUseCase: SaveLocalStorageDataUseCase
  SignUpUseCase: SignUpUseCase

  // Stores
  LocalStorageStore: LocalStorageStore
  SplashStore: SplashStore
}
