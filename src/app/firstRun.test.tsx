/*
 * Walks through a user's first run on a simulated phone: the terms, the usage access, the age and
 * gender, and the preview of games before the main screen. Tests that need the way through the app
 * draw AppRoot after startApp. Those about a single page use startSignedIn, draw that page with
 * renderScreen and know the next one by a short text such as 'Main'. The phone's state and answers
 * decide the course, and the checks look at the screen, the stores and the calls the phone
 * received.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { i18n } from '@/core/i18n/i18n'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { fails } from '@/platform/simulated/SimulatedPhone'
import '@/testing/allParts'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { setFields } from '@/testing/setFields'
import { settled } from '@/testing/settled'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { AgeAndGenderScreen } from '@/vantrel/screens/AgeAndGenderScreen'
import { GamesPreviewScreen } from '@/vantrel/screens/GamesPreviewScreen'
import { UsagePermissionRequestScreen } from '@/vantrel/screens/UsagePermissionRequestScreen'
import { AppRoot } from './AppRoot'

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))
/**
 * Each recorded call is the list of its arguments, and the first of them is the event.
 */
const offerwallEvents = (phone: SimulatedPhone) => phone.callsOf('playtime', 'sendEvent').map(([event]) => event)

describe('the terms', () => {
  // Ends with the press on Get Started, so a test goes on from the page with the terms.
  async function openTerms() {
    const { phone, sandbox } = await startApp()
    // These two settings shorten the way. With the access granted and no data wanted for
    // recommendations, accepting the terms leads straight to the preview of games, whose 'No Games
    // Detected' both tests wait for.
    phone.state.isUsageAccessGranted = true
    sandbox.configuration.shouldLogMlData = false
    render(<AppRoot />)
    await press('Get Started')
    return phone
  }

  test('accepted where they can be read, they lead past the usage access that is there already', async () => {
    await openTerms()
    fireEvent.click(await screen.findByRole('link', { name: 'Terms of Service' }))
    await screen.findByRole('heading', { name: 'Terms of Service' })
    // The page below has the same button.
    await waitFor(() => expect(resolve('OfferwallStore').usagePermissionAccepted).toBe(true))
    // Takes the last of the buttons found, which belongs to the page opened on top. The first
    // would be the one on the page below.
    const [accept] = screen.getAllByRole('button', { name: 'Accept' }).slice(-1)
    fireEvent.click(accept)
    await screen.findByText(/No Games Detected/)
  })

  test('say when they could not be accepted, and can be accepted again; declining them leads back', async () => {
    const phone = await openTerms()
    // The phone refuses the acceptance, so the press below has to end in a toast.
    phone.answer('playtime', 'setTosAccepted', fails('busy'))
    await press('Accept')
    await waitFor(() => expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('GENERIC_ERROR_MESSAGE'), 'long']]))
    await press('Reject')
    await press('Go back')
    // Lets work that is still under way finish before the check. Without it, an acceptance that
    // came late would go unnoticed.
    await act(settled)
    expect(phone.state.isTosAccepted).toBe(false)
    // Replaces the failing answer with one that works and sets the flag itself.
    phone.answer('playtime', 'setTosAccepted', async () => {
      phone.state.isTosAccepted = true
    })
    await press('Accept')
    await screen.findByText(/No Games Detected/)
  })
})

test('a link that starts the app leads to its tab', async () => {
  const { phone } = await startApp()
  phone.state.isTosAccepted = true
  // The path 'payouts' belongs to the tab labelled Rewards, and the query behind it must not keep
  // the link from being recognised.
  phone.answer('links', 'getInitial', async () => 'fernplay://app/payouts?source=mail')
  render(<AppRoot />)
  await screen.findByRole('tab', { name: 'Rewards', selected: true })
  // A link that has been followed is used up, so it must not be left waiting to lead there again.
  expect(resolve('DeepLinkStore').hasPendingDeepLink).toBe(false)
})

describe('the usage access', () => {
  async function openRequest() {
    const { phone } = await startSignedIn()
    await renderScreen(<UsagePermissionRequestScreen />)
    return phone
  }

  test('is asked for twice, and then the user gets in without', async () => {
    const phone = await openRequest()
    await press('Reject')
    await screen.findByText(/We Need Your Permission/)
    // The first refusal only brings up the second request and sends the offerwall nothing. The one
    // event counted below therefore comes from the second refusal.
    expect(offerwallEvents(phone)).toEqual([])
    await press('Reject')
    await screen.findByText('Main')
    expect(offerwallEvents(phone)).toHaveLength(1)
  })

  test.each([
    [true, 'Age And Gender'],
    [false, 'Games Preview'],
  ])('granted, with data wanted for recommendations: %s, leads to "%s"', async (shouldLogMlData, next) => {
    const phone = await openRequest()
    setFields('VXConfigStore', { shouldLogMlData })
    // No button is pressed here. The access changes on the phone first, and the return to the app
    // is what makes the page go on, so the two steps have to keep this order.
    phone.state.isUsageAccessGranted = true
    returnToApp()
    await screen.findByText(next)
  })
})

test('the age must be chosen, the gender may stay', async () => {
  await startSignedIn()
  await renderScreen(<AgeAndGenderScreen />)
  // With no age chosen this press leads nowhere, which shows in the next line: the choice of ages
  // is still there.
  await press('Continue')
  fireEvent.click(screen.getByRole('radio', { name: '55+' }))
  await press('Continue')
  await screen.findByText('Games Preview')
  // The test never touches the gender, so 'female' is the value the page starts with.
  expect(resolve('MLDataStore')).toMatchObject({ ageRange: '55+', gender: 'female' })
})

test('the games of the phone are shown once it tells them, but no other apps, and nothing leads back to them', async () => {
  const { phone } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  // Both packages have the same times, 300,000 ms or five minutes of use, so nothing but the kind
  // of app can decide which of them is shown.
  const played = ['games.wordorchard', 'tools.postbox'].map(packageName => ({
    packageName,
    totalTimeInForeground: 300_000,
    firstTimeStamp: 1,
    lastTimeUsed: 2,
  }))
  // A query that failed is not the same as a phone without games: the page has to offer another
  // try and must not say that none were detected.
  phone.answer('usageStatistics', 'queryUsageStats', fails('busy'))
  await renderScreen(<GamesPreviewScreen />)
  const retry = await screen.findByRole('button', { name: /An unexpected error/ })
  expect(screen.queryByText(/No Games Detected/)).toBeNull()
  phone.answer('usageStatistics', 'queryUsageStats', async () => played)
  fireEvent.click(retry)
  await screen.findByText('Word Orchard')
  expect(screen.queryByText('Postbox')).toBeNull()
  await press('Got It')
  await screen.findByText('Main')
  // Nothing lies below the main screen any more, so going back cannot reach the preview.
  expect(navigationRef.current?.canGoBack()).toBe(false)
})
