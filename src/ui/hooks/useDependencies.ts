import { container, type Dependency, type Token } from '@/core/container'
import { reportError } from '@/core/reportError'

const TOKENS = {
  userStore: 'UserStore',
  revolutPayoutStore: 'RevolutPayoutStore',
  walletStore: 'WalletStore',
  coinbasePayoutStore: 'CoinbasePayoutStore',
  clickOfferStore: 'ClickOfferStore',
  bottomSheetStore: 'BottomSheetStore',
  vouchersStore: 'VouchersStore',
  tangoStore: 'TangoStore',
  paypalStore: 'PaypalStore',
  corePayoutStore: 'CorePayoutStore',
  hyperWalletStore: 'HyperWalletStore',
  errorStore: 'ErrorStore',
  configStore: 'ConfigStore',
  appDetailsScreenStore: 'AppDetailsScreenStore',
  boosterRewardStore: 'BoosterRewardStore',
  offerWallStore: 'OfferwallStore',
  splashStore: 'SplashStore',
  headerConfig: 'HeaderConfigService',
  accountLevelStore: 'AccountLevelStore',
  perGameBoosterStore: 'PerGameBoosterStore',
  usageStore: 'UsageStore',
  localStorageStore: 'LocalStorageStore',
  questStore: 'QuestStore',
  loggingStore: 'LoggingStore',
  installedAppsStore: 'InstalledAppsStore',
  deepLinkStore: 'DeepLinkStore',
  emailCollectorStore: 'EmailCollectorStore',
  streakStore: 'StreakStore',
  accountStore: 'AccountLevelStore',
  affiliateStore: 'AffiliateStore',
  featureFlagStore: 'FeatureFlagStore',
  inAppReviewStore: 'InAppReviewStore',
  helpCenterStore: 'HelpCenterStore',
  graphQLStore: 'GraphQLPayoutStore',
  payoutLockerStore: 'PayoutLockerStore',
  iapStore: 'IAPStore',
  onboardingStore: 'OnboardingStore',
  profileStore: 'ProfileStore',
  exchangeRateStore: 'ExchangeRateStore',
} as const satisfies Record<string, Token>

export type Dependencies = { [K in keyof typeof TOKENS]: Dependency<(typeof TOKENS)[K]> }

const dependencies = Object.defineProperties(
  {},
  Object.fromEntries(
    Object.entries(TOKENS).map(([key, token]) => [key, { enumerable: true, get: () => resolve(token) }]),
  ),
) as Dependencies

/**
 * The app's stores. Each is made when it is first read, so that a screen starts without those that it doesn't need. Those
 * of the brand are reached by their token, with `useDependency`.
 */
export const useDependencies = (): Dependencies => dependencies

function resolve(token: Token): unknown {
  try {
    return container.resolve(token)
  } catch (cause) {
    throw new Error(`Failed to resolve dependency: ${token}`, { cause })
  }
}

/** The object behind one token, or nothing when it can't be had: its callers do without it then. */
export function useDependency<K extends Token>(token: K): [Dependency<K> | undefined] {
  try {
    return [container.resolve(token)]
  } catch (error) {
    // Components ask again at every drawing.
    if (!missing.has(token)) reportError(`Failed to resolve dependency: ${token}`, error)
    missing.add(token)
    return [undefined]
  }
}

const missing = new Set<Token>()
