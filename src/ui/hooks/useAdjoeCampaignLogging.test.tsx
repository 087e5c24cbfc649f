/*
 * Draws a component that does nothing but run the hook, and reads back the events that reached the
 * playtime module. One run goes through arriving games, a screen on top, a return to the app and a
 * step back, so the order of events matters as much as their number.
 */
import { act } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { PlaytimeEvent } from '@/platform/playtime'
import { makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { returnToApp } from '@/testing/returnToApp'
import { setFields } from '@/testing/setFields'
import { settled } from '@/testing/settled'
import { startApp } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { ROUTES } from '@/util/navigation/routes'
import { useAdjoeCampaignLogging } from './useAdjoeCampaignLogging'

const Screen = observer(() => {
  useAdjoeCampaignLogging()
  return null
})

test('the offerwall hears of each visit, and of its games once there are any and at each look at them', async () => {
  const { phone } = await startApp()
  const sent = () => phone.callsOf('playtime', 'sendEvent').map(([event]) => PlaytimeEvent[Number(event)])
  await renderScreen(<Screen />)
  // No games are listed yet, so the focus at the start logs only the visit.
  expect(sent()).toEqual(['EVENT_FIRST_IMPRESSION'])
  act(() => setFields('OfferwallStore', { allPartnerApps: [makePartnerApp()] }))
  act(() => navigationRef.current?.navigate(ROUTES.WALLET))
  // The wallet has the focus at this point: the return logs a visit but no games, which follow
  // with goBack.
  returnToApp()
  act(() => navigationRef.current?.goBack())
  await settled()
  expect(sent().slice(1)).toEqual(['EVENT_CAMPAIGNS_SHOWN', 'EVENT_FIRST_IMPRESSION', 'EVENT_CAMPAIGNS_SHOWN'])
})
