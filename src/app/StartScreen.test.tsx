/*
 * Drawing StartScreen starts the sign-in, and these tests check both ways it can end: a stored
 * user_id with a greeting, or a long toast and one call that closes the app.
 */
import { render, screen, waitFor } from '@testing-library/react'
import { resolve, startApp } from '@/testing/startApp'
import { StartScreen } from './StartScreen'

test('a signed-in user is greeted by the name of the app', async () => {
  const { phone } = await startApp()
  render(<StartScreen splash={resolve('SplashStore')} />)
  await screen.findByText('Welcome to Fernplay!')
  // The id has the form of a random UUID, version 4: its third group starts with 4 and its fourth
  // with 8, 9, a or b.
  expect(phone.state.values.user_id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/)
})

test('without a user the app says so and closes', async () => {
  const { sandbox, phone } = await startApp()
  // This has to come before the drawing, because the effect of StartScreen asks for the user as
  // soon as it is mounted.
  sandbox.fail('/auth/v1/create', { status: 500 })
  render(<StartScreen splash={resolve('SplashStore')} />)
  await waitFor(() => expect(phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(1))
  expect(phone.callsOf('notices', 'toast')).toEqual([[expect.any(String), 'long']])
  expect(phone.state.values.user_id).toBeUndefined()
})
