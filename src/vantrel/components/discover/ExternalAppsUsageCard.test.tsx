import { fireEvent, screen, waitFor } from '@testing-library/react'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { resolve, startSignedIn } from '@/testing/startApp'
import { ExternalAppsUsageCard } from './ExternalAppsUsageCard'
import { SpecialGames } from './SpecialGames'

test('what a day pays is asked for again at each return, so that a failure at the start costs the user nothing', async () => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  sandbox.configuration.quorvanePlaytimeCapMaxCoinsPerDay = 300
  sandbox.fail('/config/v1', { status: 500 })
  await renderScreen(<ExternalAppsUsageCard />)
  await screen.findByText(/out of 120 min/)
  await waitFor(() => expect(resolve('VXConfigStore').isLoading).toBe(false))
  sandbox.recover()
  returnToApp()
  await screen.findByText(/out of 150 min/)
})

test.each([0, 1])(
  'while claim %d is under way there is no other, for the sheet tells the coins of one',
  async index => {
    const { phone, sandbox } = await startSignedIn()
    phone.state.isUsageAccessGranted = true
    phone.play(SIMULATED_APPS.find(({ isGame, campaign }) => isGame && !campaign)?.packageName ?? '', 300)
    sandbox.user.vault = 50
    await resolve('WalletStore').loadVaultBalance()
    await renderScreen(
      <>
        <ExternalAppsUsageCard />
        <SpecialGames />
      </>,
    )
    const buttons = () => screen.getAllByRole<HTMLButtonElement>('button', { name: 'Claim' })
    const areDisabled = () =>
      buttons().map(button => button.getAttribute('aria-disabled') === 'true' || button.disabled)
    await waitFor(() => expect(areDisabled()).toEqual([false, false]))
    sandbox.fail('/reward/v1/create', {})
    sandbox.fail('/wallet/v1/vault/transfer', {})
    fireEvent.click(buttons()[index])
    await waitFor(() => expect(areDisabled()).toEqual([true, true]))
  },
)
