/*
 * Checks the two screens that show profile pages, with an iframe as the page. `follow` opens the
 * terms, lets the frame move to another address and hands back the phone, whose recorded calls
 * show whether that address was opened outside. The last test covers a page that does not load in
 * time, and the retry.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { LegalPages } from '@/core/LegalPages'
import { settings } from '@/core/settings'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startSignedIn } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { ProfileDetailsScreen } from '@/vantrel/screens/ProfileDetailsScreen'
import { ProfileSettingScreen } from '../screens/ProfileSettingScreen'

const ELSEWHERE = 'https://elsewhere.example/page'

/** Opens the terms; then a link in them leads somewhere else. */
async function follow(Screen: () => React.ReactNode, more = {}) {
  const { phone } = await startSignedIn()
  phone.answer('links', 'open', async () => {})
  const url = `${settings.API_URL}/legal/v1/terms/app/en`
  const page = { appId: 'app', locale: 'en', title: 'Terms', url, screenName: LegalPages.Tos, ...more }
  await renderScreen(<Screen />, 'ProfileDetails', page)
  const routes = [{ name: 'Main' }, { name: 'ProfileDetails', params: page }]
  // Puts `Main` beneath the page, so that going back has somewhere to lead.
  act(() => navigationRef.current?.reset({ index: 1, routes }))
  const frame = screen.getByTitle<HTMLIFrameElement>(url)
  // The frame is moved by hand, and the message then reports the new address as if the page had
  // sent it: its `source` is the frame's own window.
  frame.src = ELSEWHERE
  const data = { address: ELSEWHERE }
  fireEvent(
    window,
    new MessageEvent('message', { data, origin: 'https://elsewhere.example', source: frame.contentWindow }),
  )
  // By now the frame has been put back to the address it was opened with.
  expect(frame.src).toBe(url)
  return phone
}

test('a page that leads away keeps its place, and the rest opens outside the app', async () => {
  const phone = await follow(ProfileDetailsScreen)
  expect(phone.callsOf('links', 'open')).toEqual([[ELSEWHERE]])
})

test('the page that the brands share leads nowhere but to the help centre, and back to where it was opened', async () => {
  // Has to turn up unchanged as the sheet's payload once the page is left.
  const emailCollectorPayload = { fromProfile: true }
  const phone = await follow(ProfileSettingScreen, {
    showCloseIcon: true,
    reopenEmailCollector: true,
    emailCollectorPayload,
  })
  expect(phone.callsOf('links', 'open')).toEqual([])
  fireEvent.click(screen.getByRole('button', { name: 'Back' }))
  expect(resolve('BottomSheetStore')).toMatchObject({
    bottomSheetContentState: BottomSheetContentState.EMAIL_COLLECTOR_REWARD_INPUT,
    bottomSheetPayload: emailCollectorPayload,
  })
  await screen.findByText('Main')
})

test('a page that does not come can be asked for again', async () => {
  await startSignedIn()
  const url = `${settings.API_URL}/legal/v1/terms/app/en`
  const params = { appId: 'app', locale: 'en', title: 'Terms', url, screenName: LegalPages.Tos }
  jest.useFakeTimers()
  // Not awaited yet: the faked clock stands still until it is advanced below, and waiting here
  // could block the test.
  const drawn = renderScreen(<ProfileDetailsScreen />, 'ProfileDetails', params)
  await jest.advanceTimersByTimeAsync(16_000)
  await drawn
  jest.useRealTimers()
  // The old element is kept to compare with: a retry has to bring a new frame, not the same one.
  const page = screen.getByTitle(url)
  fireEvent.click(screen.getByText(i18n.t('GENERIC_ERROR_MESSAGE')))
  expect(screen.getByTitle(url)).not.toBe(page)
  expect(screen.queryByText(i18n.t('GENERIC_ERROR_MESSAGE'))).toBeNull()
})
