/*
 * Checks that a profile row needs the phone's language before its page can open, by letting the
 * phone fail first and answer later.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { i18n } from '@/core/i18n/i18n'
import { renderScreen } from '@/testing/renderScreen'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'
import { ProfileScreen } from './ProfileScreen'

test('a row opens its page as soon as the phone has told its language, and tells of each press', async () => {
  const { phone } = await startSignedIn()
  phone.answer('NBNativeDeviceHelper', 'getDeviceLocale', () => {
    throw new Error('no locale')
  })
  await renderScreen(<ProfileScreen />)
  const press = () => {
    // Emptied before the click, so the count below concerns this press alone. One event is
    // expected even if no page opens.
    phone.calls.length = 0
    fireEvent.click(screen.getByRole('button', { name: 'Cancel Membership' }))
    expect(phone.callsOf('kestrava', 'publishEvent')).toHaveLength(1)
  }
  // With no language there is a toast in place of a page.
  press()
  expect(screen.queryByText(/^ProfileDetails/)).toBeNull()
  expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('GENERIC_ERROR_MESSAGE'), 'long']])

  phone.answer('NBNativeDeviceHelper', 'getDeviceLocale', onLocale => onLocale('pt_BR'))
  await settled()
  // After this press the store comes to hold 'pt', cut from 'pt_BR'. The next press can then build
  // the address.
  press()
  await waitFor(() => expect(resolve('ProfileStore').locale).toBe('pt'))
  press()
  const { textContent } = await screen.findByText(/^ProfileDetails/)
  // The text is the route's name followed by its parameters as JSON.
  expect(JSON.parse(textContent?.replace('ProfileDetails', '') ?? '')).toEqual({
    appId: 'com.fernplay.app',
    locale: 'pt',
    title: 'Cancel Membership',
    url: expect.stringMatching(/^http.*\/legal\/v1\/agreement-cancellation\/com.fernplay.app\/pt$/),
    screenName: 'cancel',
  })
})
