/*
 * Decides what one press of the back button does, in a fixed order: sheet, going back, leaving, or
 * the hint that opens the exit window. The window is a timer shared by all calls, and its mere
 * presence makes the next press leave. Closing a sheet or going back ends it, so that the two
 * presses must follow each other directly.
 */
import { i18n } from '@/core/i18n/i18n'
import { reportError } from '@/core/reportError'
import { platform } from '@/platform/platform'
import { closeTheApp } from '../closeTheApp'
import { getNavigationState } from './navigationRef'
import { ScreenNames } from './ScreenNames'

export interface BackPressContext {
  appBarWithBottomSheetLayout?: { scrollTo(position: number): void }
  bottomSheetModalOpen?: boolean
  bottomSheetDismissed?: boolean
  props?: { navigation?: { goBack(): void; canGoBack?(): boolean } }
}

const EXIT_WINDOW_IN_MS = 2000
/**
 * Typed as unknown so that includes accepts any string, and undefined too.
 */
const SCREENS_TO_LEAVE_FROM: unknown[] = [ScreenNames.GAMES, ScreenNames.TAB_NAVIGATION]

/** Runs while another press leaves the app. */
let exitWindow: ReturnType<typeof setTimeout> | undefined

function closeExitWindow() {
  clearTimeout(exitWindow)
  exitWindow = undefined
}

/** The phone's back button: closes an open sheet, goes back, or leaves the app at the second press. */
export function handleBackButtonClick(context: BackPressContext = {}): true {
  const { appBarWithBottomSheetLayout: sheet, bottomSheetModalOpen, bottomSheetDismissed } = context
  const navigation = context.props?.navigation
  if (sheet && bottomSheetModalOpen && !bottomSheetDismissed) {
    sheet.scrollTo(0)
    // Without this, a press soon after the sheet has closed could leave the app without a new
    // hint.
    closeExitWindow()
  } else if (!SCREENS_TO_LEAVE_FROM.includes(getInnerScreen()) && navigation?.canGoBack?.()) {
    navigation.goBack()
    closeExitWindow()
  } else if (exitWindow) {
    closeTheApp()
  } else {
    platform.notices.toast(i18n.t('BACK_BUTTON_HANDLER_ON_EXIT'), 'short')
    exitWindow = setTimeout(closeExitWindow, EXIT_WINDOW_IN_MS)
  }
  return true
}

/** The name of the screen inside the drawer, or else inside the current route. */
function getInnerScreen(): string | undefined {
  try {
    const root = getNavigationState()
    const drawer = root?.routes.find(({ name, state }) => name === ScreenNames.DRAWER_STACK && state)
    // A drawer that has no state yet is passed over in favour of the root's current route.
    const inner = (drawer ?? root?.routes[root.index])?.state
    return inner?.index === undefined ? undefined : inner.routes[inner.index].name
  } catch (error) {
    reportError(`BackButtonHandler: Could not get navigation state: ${error}`, error)
    // No name matches the screens to leave from, so the press still goes back where the navigation
    // can.
    return undefined
  }
}
