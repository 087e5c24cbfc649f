import { screen } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { startSignedIn } from '@/testing/startApp'
import { ExternalAppsUsageCard } from './ExternalAppsUsageCard'

test('what a day pays is asked for again at each return, so that a failure at the start costs the user nothing', async () => {
  const { phone, sandbox } = await startSignedIn()
  phone.state.isUsageAccessGranted = true
  sandbox.configuration.quorvanePlaytimeCapMaxCoinsPerDay = 300
  sandbox.fail('/config/v1', { status: 500 })
  await renderScreen(<ExternalAppsUsageCard />)
  await screen.findByText(/out of 120 min/)
  sandbox.recover()
  returnToApp()
  await screen.findByText(/out of 150 min/)
})
