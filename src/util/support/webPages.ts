import { isOwnPage } from '@/core/origins'
import { reportError } from '@/core/reportError'
import { settings } from '@/core/settings'
import { platform } from '@/platform/platform'

/** What the rules need of a web view. */
export interface PageView {
  stopLoading(): void
}

/** A page can't start just any app of the phone. */
const OPENED_OUTSIDE = /^(https?|mailto|tel|market):/i

/** Keeps a web view on the pages of its owners, the backend unless others are named; the rest opens outside the app. */
export function handleNavigationStateChange({ url }: { url: string }, view: PageView, owners = [settings.API_URL]) {
  if (isOwnPage(url, owners)) return
  view.stopLoading()
  if (!OPENED_OUTSIDE.test(url)) return
  openOutside(url)
}

export function openOutside(url: string) {
  platform.links.open(url).catch(error => reportError('Could not open a page outside the app', error))
}

/** A page script: its text can't be selected, and a long press opens no menu. */
export const disableTextSelectionScript = `
  document.body.style.userSelect = 'none';
  document.body.style.webkitUserSelect = 'none';
  document.body.style.webkitTouchCallout = 'none';
`
