/*
 * Tests components where they meet Android's native side. Events are fired at native views or
 * emitted by the video player, and the results are read from mocked native modules, spies and
 * callbacks. Several tests draw the component a second time with other props, to see what carries
 * over and what changes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { NativeModules, Text } from 'react-native'
import { settings } from '@/core/settings'
import { DatePicker } from './DatePicker'
import { RemoteAnimation } from './RemoteAnimation'
import { VideoPlayer } from './VideoPlayer'
import { WebPage } from './WebPage'

/**
 * Gives an empty array where nothing fits, so a test can also check that a view is absent.
 */
const findNative = (name: string) => screen.UNSAFE_root.findAll(({ type }) => type === name)

test('a web page keeps to the addresses that are allowed, and lets no page start another app', async () => {
  const START = 'https://help.example/start'
  const onNavigate = jest.fn()
  await render(<WebPage address={START} allows={url => !url.endsWith('refused')} onNavigate={onNavigate} />)
  const [page] = findNative('RNCWebView')
  const { shouldStartLoadWithLockIdentifier: answer } = NativeModules.RNCWebViewModule
  const addresses = [START, 'https://help.example/next', 'https://help.example/refused', 'mailto:help@help.example']
  for (const [index, url] of addresses.entries()) {
    await fireEvent(page, 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: index + 1 } })
  }
  // The first argument of each answer, in the order of `addresses`: `allows` refuses the third,
  // and the fourth fails for its scheme.
  expect(answer.mock.calls.map(([mayOpen]: [boolean]) => mayOpen)).toEqual([true, true, false, false])
  // A refusal by `allows` ends before `onNavigate`. The two pages that may open would be reported
  // by a change of navigation state, which isn't fired here.
  expect(onNavigate.mock.calls).toEqual([[{ url: addresses[3] }, expect.anything()]])
})

test('an animation of the deployment takes the place of its stand-in, one from elsewhere is never loaded', async () => {
  // Of the two addresses below, only the second lies under this one.
  settings.ANIMATION_URL = 'https://app.example/animations'
  const standIn = <Text>stand-in</Text>
  await render(<RemoteAnimation address="https://evil.example/a.json">{standIn}</RemoteAnimation>)
  expect(findNative('LottieAnimationView')).toEqual([])
  await screen.rerender(<RemoteAnimation address="https://app.example/animations/a.json">{standIn}</RemoteAnimation>)
  const [animation] = findNative('LottieAnimationView')
  screen.getByText('stand-in')
  await fireEvent(animation, 'animationLoaded')
  expect(screen.queryByText('stand-in')).toBeNull()
})

test('a video runs over and over, and pauses with its owner', async () => {
  const { VideoPlayer: Player } = globalThis.expo.modules.ExpoVideo
  const calls = ['play', 'pause', 'replay'].map(name => jest.spyOn(Player.prototype, name))
  const onEnd = jest.fn()
  await render(<VideoPlayer address="https://app.example/a.mp4" isPlaying onEnd={onEnd} />)
  // The component makes its player itself; the `this` of the first `play` call gets hold of it.
  const [player] = calls[0].mock.contexts
  await act(() => player.emit('playToEnd'))
  await screen.rerender(<VideoPlayer address="https://app.example/a.mp4" isPlaying={false} onEnd={onEnd} />)
  // In the order play, pause, replay, `onEnd`. The end of a run leads to `replay`, so `play` stays
  // at 1.
  expect([...calls, onEnd].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1, 1])
})

test('the calendar opens once, however often the page is drawn meanwhile, and its answer reaches the page', async () => {
  const { open } = NativeModules.RNCDatePicker
  const chosen = new Date(1990, 4, 17)
  let choose: (answer: object) => void = () => {}
  // Left pending, so that the page can be drawn again while the calendar is open; `choose` settles
  // it later.
  open.mockReturnValue(new Promise(resolve => (choose = resolve)))
  const onPick = jest.fn()
  const limits = { earliest: new Date(1940, 0, 1), latest: new Date(2006, 0, 1), onCancel: jest.fn() }
  // This `onPick` is a different mock from the one checked below: the answer has to reach the
  // callback of the latest drawing.
  await render(<DatePicker value={new Date(2000, 0, 1)} {...limits} onPick={jest.fn()} />)
  await screen.rerender(<DatePicker value={new Date(2001, 0, 1)} {...limits} onPick={onPick} />)
  await act(async () => choose({ action: 'dateSetAction', timestamp: chosen.getTime(), utcOffset: 0 }))
  expect(open).toHaveBeenCalledTimes(1)
  expect(onPick).toHaveBeenCalledWith(chosen)
})
