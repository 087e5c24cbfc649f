/*
 * Tests the terms, the usage permission and the age and gender screens in a started app with a
 * signed-in user. Each test works one screen by its buttons, the back key or a return to the app,
 * and knows the next screen by the route name that appears as text.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { settled } from '@/testing/settled'
import { startSignedIn } from '@/testing/startApp'
import { AgeAndGenderScreen } from './AgeAndGenderScreen'
import { TermsOfServiceScreen } from './TermsOfServiceScreen'
import { UsagePermissionScreen } from './UsagePermissionScreen'

/**
 * Takes the last button of that name: what lies on top comes later in the document than a button
 * of the same name below it. Without a match the query throws.
 */
const press = (name: string) => fireEvent.click(screen.getAllByRole('button', { name }).slice(-1)[0])
const pressBack = () => fireEvent.keyDown(document, { key: 'Escape' })

test('terms that are declined where they are read are there again, and accepting them leads on', async () => {
  const { phone } = await startSignedIn()
  // Answered with nothing done, so the app lives on after it is told to finish and the test can
  // still accept the terms.
  phone.answer('NBNativeDeviceHelper', 'justFinish', () => {})
  await renderScreen(<TermsOfServiceScreen />)
  fireEvent.click(screen.getByRole('link', { name: 'Terms of Service' }))
  await screen.findByRole('dialog')
  press('Reject')
  await screen.findByRole('alertdialog')
  // Back undoes one layer at a time. The first press closes only the alert, and the terms are
  // there again.
  pressBack()
  await waitFor(() => expect(screen.queryByRole('alertdialog')).toBeNull())
  screen.getByText('Data usage')

  // The second press puts the terms away without finishing the app; only the third, with no layer
  // left to close, calls justFinish.
  pressBack()
  await waitFor(() => expect(screen.queryByText('Data usage')).toBeNull())
  expect(phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(0)
  pressBack()
  expect(phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(1)
  fireEvent.click(await screen.findByRole('button', { name: 'Accept' }))
  await screen.findByText('Register_Usage_Permission')
})

test('a user who was sent to the settings gets home, whatever they did there', async () => {
  const { phone } = await startSignedIn()
  // The settings open but grant nothing, and the user still gets home at the end.
  phone.answer('playtime', 'showUsagePermissionScreen', async () => {})
  await renderScreen(<UsagePermissionScreen />)
  returnToApp()
  // Waits for pending work to finish first; otherwise the missing text below would prove nothing.
  await settled()
  expect(screen.queryByText(/drawerStack/)).toBeNull()
  // Only a return after this press leads home. The earlier one, before the user was sent to the
  // settings, changed nothing.
  press('Grant')
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Grant' })).toBeNull())
  returnToApp()
  await screen.findByText('drawerStack {"screen":"gamesStack"}')
})

test('age and gender are sent until the backend has taken them', async () => {
  const { phone, sandbox } = await startSignedIn()
  await renderScreen(<AgeAndGenderScreen />)
  fireEvent.click(screen.getByRole('radio', { name: '55+' }))
  sandbox.fail('/', { status: 500 })
  press('Continue')
  // The failed attempt shows one toast and leaves the user on the screen, so the same button can
  // be pressed again once the backend has recovered.
  await waitFor(() => expect(phone.callsOf('notices', 'toast')).toHaveLength(1))
  sandbox.recover()
  press('Continue')
  await screen.findByText('Register_Usage_Permission')
  expect(sandbox.user.profile).toMatchObject({ gender: 'female' })
  // The choice '55+' is sent as a birth date 55 years back: in 2030 the year would be 1975.
  expect(new Date(sandbox.user.profile.birthDate ?? 0).getFullYear()).toBe(new Date().getFullYear() - 55)
})
