/*
 * Plays the part of the page in the frame. `open` spies on the frame's `postMessage` and returns
 * `report`, which sends the app a `message` event with an address, an origin and a source. The
 * tests then check what came of it: the script sent back, the calls of `onNavigate` or the frame's
 * `src`.
 */
import { fireEvent, screen } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { WebPage, type WebPageProps } from './WebPage'

const START = 'https://help.example/start'

/** Draws the page and lets what is in its frame say where it is. */
async function open(props: Partial<WebPageProps>) {
  await renderScreen(<WebPage address={START} {...props} />)
  const frame = screen.getByTitle<HTMLIFrameElement>(START)
  const post = jest.spyOn(frame.contentWindow as Window, 'postMessage').mockImplementation()
  const report = (address: string, origin = 'https://help.example', source = frame.contentWindow) =>
    fireEvent(window, new MessageEvent('message', { data: { address }, origin, source }))
  return { frame, post, report }
}

test('a page gets the script for its address, and the app hears where the user is', async () => {
  const onNavigate = jest.fn()
  const { post, report } = await open({ onNavigate, scriptFor: address => `at('${address}')` })
  report(START)
  expect(post.mock.calls).toEqual([[{ script: `at('${START}')` }, 'https://help.example']])
  // Neither a page that claims to be another nor another window is heard.
  report('https://help.example/finished', 'https://evil.example')
  // Address and origin fit here, but the sender is the app's own window, not the frame's.
  report('https://help.example/finished', 'https://help.example', window)
  expect(onNavigate.mock.calls.map(([{ url }]) => url)).toEqual([START])
})

test('a page that may not open, or is stopped, gives way to the one before it', async () => {
  const { frame, report } = await open({
    allows: address => !address.endsWith('refused'),
    onNavigate: ({ url }, view) => url.endsWith('stopped') && view.stopLoading(),
  })
  report('https://help.example/next')
  for (const name of ['refused', 'stopped']) {
    // Emptied in each round, or the second could pass on the `src` that the first one left.
    frame.src = ''
    report(`https://help.example/${name}`)
    expect(frame.src).toBe('https://help.example/next')
  }
})
