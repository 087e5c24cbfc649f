import type { NavigatorScreenParams } from '@react-navigation/native'
import type { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { LegalPages } from '@/core/LegalPages'
import type { OptionWithCategory } from '../payout/payoutSections'
import type { ScreenNames } from './ScreenNames'

/** The routes of this brand. */
export const ROUTES = {
  SPLASH: 'Splash',
  WELCOME: 'Welcome',
  ACCEPT_TOS: 'AcceptTos',
  REJECT_TOS: 'RejectTos',
  TOS_DETAILS: 'TosDetails',
  USAGE_PERMISSION: 'Usage Permission',
  AGE_AND_GENDER: 'Age And Gender',
  GAMES_PREVIEW: 'Games Preview',
  GAMES_DASHBOARD: 'Games Dashboard',
  MAIN: 'Main',
  WALLET: 'wallet',
  PROFILE_DETAILS: 'ProfileDetails',
  REWARD_DETAILS: 'RewardDetails',
  GAME_DETAILS: 'GameDetails',
  DISCOVER_STACK: 'DiscoverStack',
  GAMES_STACK: 'GamesStack',
  REWARDS: 'Rewards',
  PROFILE: 'Profile',
  GAME_LIST: 'Game List',
} as const

/** What a page of the profile needs to show itself. */
export interface ProfilePageParams {
  appId: string
  locale: string
  title: string
  url: string
  screenName: LegalPages
}

type Route<Name extends keyof typeof ROUTES> = (typeof ROUTES)[Name]

export type TabRoutes = Record<Route<'GAME_LIST' | 'GAMES_STACK' | 'REWARDS' | 'PROFILE'>, undefined>

type PlainRoutes = Route<
  | 'SPLASH'
  | 'WELCOME'
  | 'ACCEPT_TOS'
  | 'REJECT_TOS'
  | 'TOS_DETAILS'
  | 'USAGE_PERMISSION'
  | 'AGE_AND_GENDER'
  | 'GAMES_PREVIEW'
  | 'WALLET'
  | 'GAME_DETAILS'
>

/** What each route of the stack is entered with. A sheet that led to a page shows again when the page is left. */
export type StackRoutes = Record<PlainRoutes, undefined> &
  Record<Route<'MAIN'>, NavigatorScreenParams<TabRoutes> | undefined> &
  Record<Route<'REWARD_DETAILS'>, OptionWithCategory> &
  Record<Route<'PROFILE_DETAILS'>, ProfilePageParams & { sheet?: BottomSheetContentState }>

/** Screens that the brands share also name routes that this brand doesn't have. */
type OtherRoutes = Record<
  Exclude<(typeof ScreenNames)[keyof typeof ScreenNames], keyof StackRoutes>,
  object | undefined
>

declare global {
  namespace ReactNavigation {
    interface RootParamList extends StackRoutes, OtherRoutes {}
  }
}
