/*
 * Runs both hooks inside a bare component in a started app with a simulated phone, and judges them
 * by the calls that reach the phone and the text on screen. Screen hands the results of the hooks
 * out through module variables, so they can be used only after renderScreen.
 */
import { screen } from '@testing-library/react'
import { CAMPAIGN_TYPE_ADVANCE, CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME } from '@/core/partnerApp'
import { makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { settled } from '@/testing/settled'
import { startApp } from '@/testing/startApp'
import { useInstalledAppsHint } from './useInstalledAppsHint'
import { useInstalledAppsNavigation } from './useInstalledAppsNavigation'

let navigation: ReturnType<typeof useInstalledAppsNavigation>
let hint: ReturnType<typeof useInstalledAppsHint>

function Screen() {
  navigation = useInstalledAppsNavigation()
  hint = useInstalledAppsHint()
  return null
}

test.each([
  [CAMPAIGN_TYPE_PLAYTIME, false, 'asks for the access'],
  [CAMPAIGN_TYPE_PLAYTIME, true, 'starts'],
  [CAMPAIGN_TYPE_ADVANCE, false, 'starts'],
  [CAMPAIGN_TYPE_ADVANCE_PLUS, false, 'shows its details'],
])('a press on a game of the type "%s", with access %s, %s', async (campaignType, hasUsagePermission, effect) => {
  const { phone } = await startApp()
  phone.answer('playtimeStudio', 'openInstalledCampaign', async () => {})
  phone.answer('playtimeStudio', 'openInStore', async () => {})
  const showPermissionRequestDialog = jest.fn()
  await renderScreen(<Screen />)
  navigation.handleInstalledAppPress(makePartnerApp({ campaignType }), {
    hasUsagePermission,
    showPermissionRequestDialog,
  })
  await settled()
  // A start may reach the phone by either call, so both count as the same outcome.
  const starts = ['openInstalledCampaign', 'openInStore'].flatMap(name => phone.callsOf('playtimeStudio', name))
  // The computed key comes last and replaces one of the three zeros, so a row also proves that the
  // other two outcomes did not happen.
  expect({
    'asks for the access': showPermissionRequestDialog.mock.calls.length,
    starts: starts.length,
    'shows its details': screen.queryAllByText('appDetails').length,
  }).toEqual({ 'asks for the access': 0, starts: 0, 'shows its details': 0, [effect]: 1 })
})

test('the hint about installed games shows once, however often it is asked for', async () => {
  const { phone } = await startApp()
  await renderScreen(<Screen />)
  const { ensureInstalledAppsHintShown } = hint
  // The second call arrives while the first still waits for storage; the third, after both, finds
  // the stored flag.
  await Promise.all([ensureInstalledAppsHintShown(), ensureInstalledAppsHintShown()])
  await ensureInstalledAppsHintShown()
  expect(phone.callsOf('notices', 'toast')).toHaveLength(1)
})
