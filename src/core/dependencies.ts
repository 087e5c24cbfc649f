import type { ILogger } from '@/core/ILogger'
import type { HeaderConfigService } from '@/data/api/HeaderConfigService'
import type { RxRemoteGraphQLProvider } from '@/data/api/RxApolloProvider'
import type { RxRemoteProvider } from '@/data/api/RxAxiosProvider'
import type { AffiliateRepository } from '@/data/repositories/AffiliateRepository'
import type { AuthenticationRepository } from '@/data/repositories/AuthenticationRepository'
import type { ClickOfferRepository } from '@/data/repositories/ClickOfferRepository'
import type { ConfigRepository } from '@/data/repositories/ConfigRepository'
import type { FaceVerificationRepository } from '@/data/repositories/FaceVerificationRepository'
import type { GraphQLPayoutRepository } from '@/data/repositories/GraphQLPayoutRepository'
import type { LocalStorageRepository } from '@/data/repositories/LocalStorageRepository'
import type { MessageQueueRepository } from '@/data/repositories/MessageQueueRepository'
import type { MLRepository } from '@/data/repositories/MLRepository'
import type { PayoutRepository } from '@/data/repositories/PayoutRepository'
import type { QuestRepository } from '@/data/repositories/QuestRepository'
import type { RewardRepository } from '@/data/repositories/RewardRepository'
import type { SupportRepository } from '@/data/repositories/SupportRepository'
import type { UserRepository } from '@/data/repositories/UserRepository'
import type { WalletRepository } from '@/data/repositories/WalletRepository'
import type { AffiliateDataSource } from '@/data/sources/AffiliateDataSource'
import type { AsyncDataSource } from '@/data/sources/AsyncDataSource'
import type { AuthenticationDataSource } from '@/data/sources/AuthenticationDataSource'
import type { ClickOfferDataSource } from '@/data/sources/ClickOfferDataSource'
import type { ConfigDataSource } from '@/data/sources/ConfigDataSource'
import type { DeviceInfoDataSource } from '@/data/sources/DeviceInfoDataSource'
import type { GraphQLPayoutDataSource } from '@/data/sources/GraphQLPayoutDataSource'
import type { MessageQueueDataSource } from '@/data/sources/MessageQueueDataSource'
import type { MLDataSource } from '@/data/sources/MLDataSource'
import type { NativeDeviceDataSource } from '@/data/sources/NativeDeviceDataSource'
import type { OfferwallDataSource } from '@/data/sources/OfferwallDataSource'
import type { PayoutDataSource } from '@/data/sources/PayoutDataSource'
import type { QuestDataSource } from '@/data/sources/QuestDataSource'
import type { RewardDataSource } from '@/data/sources/RewardDataSource'
import type { StreakDataSource } from '@/data/sources/StreakDataSource'
import type { SupportDataSource } from '@/data/sources/SupportDataSource'
import type { UserDataSource } from '@/data/sources/UserDataSource'
import type { WalletDataSource } from '@/data/sources/WalletDataSource'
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
  PayoutDataSource: PayoutDataSource
  GraphQLPayoutDataSource: GraphQLPayoutDataSource
  WalletDataSource: WalletDataSource
  ConfigDataSource: ConfigDataSource
  RewardDataSource: RewardDataSource
  OfferwallDataSource: OfferwallDataSource
  DeviceInfoDataSource: DeviceInfoDataSource
  UserDataSource: UserDataSource
  ClickOfferDataSource: ClickOfferDataSource
  StreakDataSource: StreakDataSource
  MessageQueueDataSource: MessageQueueDataSource
  QuestDataSource: QuestDataSource
  MLDataSource: MLDataSource
  SupportDataSource: SupportDataSource
  AffiliateDataSource: AffiliateDataSource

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
  ClickOfferRepository: ClickOfferRepository
  MessageQueueRepository: MessageQueueRepository
  QuestRepository: QuestRepository
  MLRepository: MLRepository
  SupportRepository: SupportRepository
  AffiliateRepository: AffiliateRepository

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
