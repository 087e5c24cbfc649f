import { act, fireEvent, screen } from '@testing-library/react-native'
import { settled } from '@/testing/settled'
import { phone } from '@/testing/setUpPhone'
import { startOnPhone } from '@/testing/startOnPhone'

/** Pages below the one in front may have a button of the same name: the last one counts. */
async function press(name: string | RegExp, role: 'button' | 'tab' = 'button') {
  const [element] = (await screen.findAllByRole(role, { name })).slice(-1)
  await fireEvent.press(element)
}

/** Nobody lays out the page in a test, but a sheet waits for the height of its content. */
async function layOut() {
  for (const element of screen.container.queryAll(({ props }) => props.onLayout)) {
    await fireEvent(element, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 412, height: 300 } } })
    if (element.props.onContentSizeChange) await fireEvent(element, 'contentSizeChange', 412, 300)
  }
  await act(settled)
}

test('a user gets in, and finds a game, a reward and help', async () => {
  phone.state.isUsageAccessGranted = true
  const sandbox = await startOnPhone()
  sandbox.configuration.shouldLogMlData = false
  await press('Get Started')
  await press('Accept')
  await press('Got It')

  await press(/Sugar Volcano/)
  await press('How it works')
  await screen.findByText(/Spend at least/, { includeHiddenElements: true })
  await layOut()
  await press('Got It')
  await press('Back')

  await press('Rewards', 'tab')
  await press(/^Amazon \$10/)
  await screen.findByText(/A gift card from Amazon/)
  await press('Back')

  await press('Games', 'tab')
  await screen.findByText('Your Games')
  await press('Profile', 'tab')
  await press('Info & help')
  const [page] = screen.container.queryAll(({ type }) => type === 'RNCWebView')
  expect(page.props.source).toMatchObject({ headers: { 'mc-client-id': 'com.fernplay.app' } })
})
