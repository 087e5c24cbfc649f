/*
 * Tries the payee form from the typed or picked value to the body of the request. Each test names
 * the details that are missing, fills them in through the visible labels and buttons, and reads
 * the last request the sandbox got or the callback that was called. The replies of the backend can
 * be made to fail, to see which failures the form survives.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { HyperWalletUser } from '@/data/sources/PayoutDataSource'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { makeProfile } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { settled } from '@/testing/settled'
import { HyperWalletView } from './HyperWalletView'

const onCreated = jest.fn()
const onDismissed = jest.fn()
const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } })
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }))
/**
 * An enabled button has no `aria-disabled` attribute at all, so null means that the form can be
 * sent.
 */
const canSend = () => screen.getByRole('button', { name: 'Next' }).getAttribute('aria-disabled') === null

/**
 * `missing` holds the names as the backend knows them, such as `addressLine1`. They are put in the
 * store as `false`, and the profile gives the country, all before the form is drawn.
 */
async function openForm(missing: string[], countryIso = 'US') {
  const app = await openPayouts(REWARDS.hyperwallet)
  // Without a reward the form takes what the store knows already.
  app.core.setPayoutOption()
  const known = Object.fromEntries(missing.map(field => [field, false])) as unknown as HyperWalletUser
  setFields('HyperWalletStore', { hyperWalletUserData: known })
  setFields('UserStore', { user: makeProfile({ countryIso }) })
  await renderScreen(
    <HyperWalletView onSuccessfulHyperWalletUserCreate={onCreated} dismissHyperWalletView={onDismissed} />,
  )
  // Reads the body when called, not when the form opens, and takes the latest request in case
  // there were several.
  const getPayee = () => app.sandbox.requestsTo('/payout/v1/hyperwallet/user/create').at(-1)?.body
  return { ...app, getPayee }
}

test('only what is missing is asked for, and what is picked is sent as the provider writes it', async () => {
  const { getPayee } = await openForm(['email', 'dateOfBirth', 'stateProvince'])
  // The city wasn't among the missing details, so its field isn't drawn.
  expect(screen.queryByLabelText('City')).toBeNull()
  type('PayPal Email', 'fern@play.example')
  expect(canSend()).toBe(false)
  press('State')
  // Stray spaces and capitals don't matter: this is searched as "new y", which is part of "new
  // york".
  fireEvent.change(screen.getByLabelText('Search'), { target: { value: ' NEW y' } })
  press('New York')
  press('Date of Birth')
  type('Date', '1990-05-17')
  press('OK')
  await waitFor(() => expect(canSend()).toBe(true))
  press('Next')
  await waitFor(() => expect(onCreated).toHaveBeenCalledTimes(1))
  // The state is picked by its name and sent as its code. The country comes from the profile, and
  // the city, which wasn't asked for, goes out empty.
  expect(getPayee()).toMatchObject({
    email: 'fern@play.example',
    dateOfBirth: '1990-05-17',
    country: 'US',
    stateProvince: 'NY',
    city: '',
  })
})

test('a payee for whom only the country is missing can send it', async () => {
  // With no country in the profile nothing is chosen beforehand, so the form can't be sent yet.
  const { getPayee } = await openForm(['country'], '')
  expect(canSend()).toBe(false)
  // The country row shows no text until a country is chosen, so it can't be found by name; it is
  // the first button in the form.
  fireEvent.click(screen.getAllByRole('button')[0])
  fireEvent.change(screen.getByLabelText('Search'), { target: { value: 'norw' } })
  // A pattern, because the row's name may hold the flag as well.
  press(/Norway/)
  await waitFor(() => expect(canSend()).toBe(true))
  press('Next')
  await waitFor(() => expect(getPayee()).toMatchObject({ country: 'NO' }))
})

test('what the backend refuses is marked until it is corrected; any other failure closes the form', async () => {
  const { sandbox } = await openForm(['addressLine1'])
  // The refusal names the second address line, yet the form has a single field for the street, and
  // the error has to show there.
  const extra = [{ fieldName: 'addressLine2', constraints: {} }]
  sandbox.fail('/payout/v1/hyperwallet/user/create', { status: 400, body: { code: 500, extra } })
  type('Street Address', '§')
  press('Next')
  await screen.findByText(/enter your address/i)
  expect(canSend()).toBe(false)
  // The correction alone must lift the error and free the button, with no new request in between.
  type('Street Address', 'Fern Street 1')
  await waitFor(() => expect(canSend()).toBe(true))
  sandbox.fail('/payout/v1/hyperwallet/user/create', { status: 500, body: {} })
  press('Next')
  await waitFor(() => expect(onDismissed).toHaveBeenCalled())
  await settled()
})
