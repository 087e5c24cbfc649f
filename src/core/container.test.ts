import { registerDependencies } from '@/app/registerDependencies'
import type { HeaderConfigService } from '@/data/api/HeaderConfigService'
import type { AsyncDataSource } from '@/data/sources/AsyncDataSource'
import { CrashlyticsLogger } from './CrashlyticsLogger'
import { Container, container, type Token } from './container'

/** All that the app may ask for: a line that is missing in the registration shows here and not on a phone. */
const TOKENS = `
  Logger HeaderConfigService GraphQLQueryBuilder ApiProvider GraphQLApiProvider
  NativeDeviceDataSource LocalAsyncDataSource RemoteAuthenticationDataSource PayoutDataSource
  GraphQLPayoutDataSource WalletDataSource ConfigDataSource RewardDataSource OfferwallDataSource
  AttributionDataSource DeviceInfoDataSource UserDataSource ClickOfferDataSource StreakDataSource
  MessageQueueDataSource UsageDataSource CRMDataSource QuestDataSource InAppEventPublishingDataSource
  AppsFlyerDataSource MLDataSource FirebaseRemoteDataSource KestravaExperimentDataSource SupportDataSource
  AffiliateDataSource FacebookAnalyticsDataSource
  AuthenticationRepository PayoutRepository GraphQLPayoutRepository FaceVerificationRepository WalletRepository
  ConfigRepository RewardRepository UserRepository LocalStorageRepository OfferwallRepository AttributionRepository
  DeviceInfoRepository ClickOfferRepository StreakRepository MessageQueueRepository UsageRepository
  PushWooshRepository QuestRepository AnalyticsRepository AppsFlyerRepository MLRepository FeatureFlagRepository
  SupportRepository NativeDeviceRepository AffiliateRepository FacebookAnalyticsRepository
  AuthenticationUseCase AuthTokenRefreshUseCase GetMerchantsByTypeIdUseCase GetRefreshTokenUseCase
  GetGraphQLPayoutTypesUseCase GetPayoutTypesUseCase PerformPayoutUseCase PerformCoinbasePayoutUseCase
  PerformRevolutPayoutUseCase CheckFaceVerificationStatusUseCase StartFaceVerificationUseCase GetWalletUseCase
  GetBalanceUseCase GetUserProfileUseCase EditUserProfileUseCase ApplyBoosterRewardUseCase
  GetCurrentBoosterRewardUseCase GetOfferwallAppsUseCase GetInstalledAppsUseCase SendProfileToAdjoeUseCase
  LogVideoEventsUseCase OpenUsagePermissionSettingUseCase UsagePermissionAcceptedUseCase GetAccountLevelUseCase
  GetConfigsUseCase PerformVoucherPayoutRequest CheckEmailVerificationStatusUseCase PerformPaypalPayoutUseCase
  SetPaypalLoginStatusUseCase GetPaypalLoginStatusUseCase GetAccessTokenUseCase ResendVerificationEmailUseCase
  GetHyperWalletUserDataUseCase CreateHyperWalletUserUseCase InitAttributionUseCase GetLocalStorageDataUseCase
  SaveLocalStorageDataUseCase GetAdvertisingIdUseCase AcceptTosUseCase SignUpUseCase IsTosAcceptedUseCase
  GetDeviceInfoUseCase GetGameBoostersUseCase RequestStartGameBoosterUseCase TransferAllFromVaultUseCase
  GetAccountLevelStatusUseCase SetAccountLevelStatusUseCase GetWelcomeBonusUseCase GetPromoMailRewardUseCase
  PostInstagramFollowRewardUseCase RequestWelcomeBonusUseCase GetExchangeRateUseCase GetVaultBalanceUseCase
  AnonymizeUserUseCase SetPromoMailForUserUseCase UnAnonymizeUserUseCase GetAttributionTestGroupUseCase
  SetAttributionCustomUserIdUseCase GenerateUuidUseCase SendUsageEventsUseCase GetActiveStreaksUseCase
  OpenInStoreUseCase OpenInstalledCampaignUseCase ExecuteEngagementUseCase LogImpressionEventUseCase
  SendAdjoeOfferwallEventUseCase InitPushWooshUseCase RegisterPushWooshUseCase UnregisterPushWooshUseCase
  SetTagsPushWooshUseCase PostEventPushWooshUseCase GetPushTokenPushWooshUseCase SetUserIdPushWooshUseCase
  SetEmailAddressPushWooshUseCase SetTestGroupIdPushWooshUseCase GetMessagesUseCase GetQuestUseCase
  LogInAppEventUseCase GetFacebookRevenueMessagesUseCase InitAppsFlyerUseCase GetAllDeviceInfoUseCase
  GetAdjoeParamsUseCase SendUserDataUseCase SetExperimentVariantUseCase GetTidioContactPropsUseCase
  GetIAPMessagesUseCase GetOfferwallRecommendationsUserCase GetAdjoeTestGroupUseCase
  SendAdjoeTestGroupToKestravaUseCase ShowPrivacyPolicyUseCase ShowConsentWithdrawalFormUseCase DeclineToSUseCase
  CheckIfUsagePermissionHasChangedUseCase UserDeclinedUsagePermissionUseCase UserAcceptedUsagePermissionUseCase
  GetFacebookFollowConfigUseCase PostFacebookFollowRewardUseCase InitializePayoutCacheUseCase
  SetFacebookUserIdUseCase CheckIsInitializedUseCase
  LoggingStore UserStore LocalStorageStore RevolutPayoutStore WalletStore CoinbasePayoutStore ClickOfferStore
  BottomSheetStore VouchersStore GraphQLPayoutStore TangoStore PaypalStore CorePayoutStore HyperWalletStore
  ErrorStore ConfigStore AppDetailsScreenStore PayoutLockerStore BoosterRewardStore OfferwallStore SplashStore
  AccountLevelStore StreakStore QuestStore UsageStore PerGameBoosterStore InstalledAppsStore DeepLinkStore
  EmailCollectorStore AffiliateStore FeatureFlagStore InAppReviewStore HelpCenterStore IAPStore OnboardingStore
  ExchangeRateStore ProfileStore
`

test('every token resolves; services and stores once, the rest anew', () => {
  registerDependencies()
  for (const token of TOKENS.trim().split(/\s+/)) expect(container.resolve(token as Token)).toBeDefined()
  expect(container.resolve('Logger')).toBe(container.resolve('Logger'))
  expect(container.resolve('LocalStorageStore')).toBe(container.resolve('LocalStorageStore'))
  expect(container.resolve('LocalAsyncDataSource')).not.toBe(container.resolve('LocalAsyncDataSource'))
})

test('a later registration wins, and none constructs anything', () => {
  const constructed: string[] = []
  const logger = (name: string) =>
    class {
      constructor() {
        constructed.push(name)
      }
    }
  const own = new Container()
  own.singletons({ Logger: logger('first') })
  own.transients({ Logger: logger('second') })
  expect(constructed).toEqual([])
  own.resolve('Logger')
  expect(constructed).toEqual(['second'])
})

test('a ring and a missing registration fail by name', () => {
  const own = new Container()
  own.factories({ Logger: () => own.resolve('ApiProvider'), ApiProvider: () => own.resolve('Logger') })
  expect(() => own.resolve('Logger')).toThrow('Logger > ApiProvider > Logger')
  expect(() => own.resolve('SplashStore')).toThrow('SplashStore')
})

test('the compiler holds a constructor against its list', () => {
  class Listed extends CrashlyticsLogger {
    static readonly needs = ['HeaderConfigService', 'LocalAsyncDataSource'] as const
    constructor(_headers: HeaderConfigService, _storage: AsyncDataSource) {
      super()
    }
  }
  class Swapped extends CrashlyticsLogger {
    static readonly needs = ['LocalAsyncDataSource', 'HeaderConfigService'] as const
    constructor(_headers: HeaderConfigService, _storage: AsyncDataSource) {
      super()
    }
  }
  class Unknown {
    static readonly needs = ['Loger'] as const
    constructor(readonly logger: CrashlyticsLogger) {}
  }
  const own = new Container()
  own.transients({ Listed })
  // @ts-expect-error the list and the constructor disagree
  own.transients({ Swapped })
  // @ts-expect-error nothing has this name
  own.transients({ Unknown })
})

test('the brand registers before the app', () => {
  const tokens: string[] = []
  const singletons = jest.spyOn(container, 'singletons').mockImplementation(classes => {
    tokens.push(...Object.keys(classes))
  })
  registerDependencies()
  singletons.mockRestore()
  expect(tokens.indexOf('VXUsageStore')).toBeGreaterThan(-1)
  expect(tokens.indexOf('VXUsageStore')).toBeLessThan(tokens.indexOf('HeaderConfigService'))
})
