import { isDunnock, isSorrelby, isTillmoss, isVantrel } from '../brand'
import { ROUTES } from './routes'
import { ScreenNames } from './ScreenNames'

export interface Navigation {
  navigate(route: string, params?: object): void
}

type Params = Readonly<Record<string, string>>

const { HOME_STACK, DRAWER_STACK, TAB_NAVIGATION, PAYOUT_STACK, PAYOUT_TABS, STREAKS_STACK } = ScreenNames
const { GAMES, MY_GAMES, PAYOUTS, WALLET, PROFILE, APP_DETAILS, STREAKS_MAIN, STREAKS_DETAILS, QUESTS } = ScreenNames

/** What stands around the screens that the brands share. */
const around = isDunnock ? [HOME_STACK, DRAWER_STACK] : isSorrelby ? [DRAWER_STACK] : [DRAWER_STACK, TAB_NAVIGATION]

/** Where a link leads, from the outermost navigator to the screen. What isn't here leads nowhere. */
const CHAINS: Partial<Record<string, readonly string[]>> = isVantrel
  ? {
      [GAMES]: [ROUTES.MAIN, ROUTES.GAME_LIST],
      [MY_GAMES]: [ROUTES.MAIN, ROUTES.GAMES_STACK],
      [PAYOUTS]: [ROUTES.MAIN, ROUTES.REWARDS],
      [PROFILE]: [ROUTES.MAIN, ROUTES.PROFILE],
    }
  : {
      [GAMES]: [...around, ScreenNames.GAMES_STACK, GAMES],
      [MY_GAMES]: [...around, MY_GAMES],
      [PAYOUTS]: [...around, PAYOUT_STACK, PAYOUTS, PAYOUT_TABS],
      [WALLET]: [...around, WALLET],
      [PROFILE]: [...around, PROFILE],
      [APP_DETAILS]: [...around, APP_DETAILS],
      ...(isTillmoss && {
        [STREAKS_MAIN]: [DRAWER_STACK, STREAKS_STACK, STREAKS_MAIN],
        [STREAKS_DETAILS]: [DRAWER_STACK, STREAKS_STACK, STREAKS_DETAILS],
        [QUESTS]: [DRAWER_STACK, QUESTS],
      }),
    }

/** Follows a link. Whoever hasn't accepted the terms stays where they are. */
export function navigateByRouteName(
  navigation: Navigation,
  routeName: string,
  params: Params = {},
  isTosAccepted = false,
) {
  if (!isTosAccepted) return
  // This brand's tabs take none.
  navigateChain(navigation, CHAINS[routeName] ?? [], isVantrel ? undefined : params)
}

/** Goes to a screen inside other navigators; the parameters are the screen's. */
export function navigateChain(navigation: Navigation, [outermost, ...inner]: readonly string[], params?: object) {
  if (!outermost) return
  const nested = inner.reduceRight<object | undefined>(
    (innerParams, screen) => ({ screen, ...(innerParams && { params: innerParams }) }),
    params,
  )
  navigation.navigate(outermost, nested)
}
