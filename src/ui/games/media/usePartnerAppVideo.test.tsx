/*
 * Tests the video hook against a simulated phone on which every download fails. A video can thus
 * only play if something already lies at its cache path. Each test opens the hook with playing at
 * once, presses as a user would, and compares the state and the events that were sent.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import { PlaytimeEvent } from '@/platform/playtime'
import { errorsOf } from '@/testing/errorsOf'
import { makePartnerApp } from '@/testing/records'
import { settled } from '@/testing/settled'
import { startApp } from '@/testing/startApp'
import { VideoCacheUtils } from '@/util/VideoCacheUtils'
import { usePartnerAppVideo } from './usePartnerAppVideo'

async function open(videoUrl: string, isThere = false) {
  const { phone } = await startApp()
  phone.answer('files', 'download', () => ({ done: Promise.reject(new Error('offline')), cancel: async () => {} }))
  // A folder at the cache path is enough to count as the stored video.
  if (isThere) await phone.platform.files.createFolder(VideoCacheUtils.getPathForVideo(videoUrl))
  const { result } = renderHook(() => usePartnerAppVideo(makePartnerApp({ videoUrl }), true))
  await waitFor(() => expect(result.current.isLoading).toBe(false))
  // Reads toggle anew for each press, since it is either pause or resume depending on the last
  // render. The async act also waits for resume to finish.
  const press = () => act(async () => result.current.toggle())
  const told = async () => {
    await settled()
    // Turns the event's number back into its enum name and drops the first 12 characters, which
    // leaves words such as PLAY.
    return phone.callsOf('playtime', 'sendEvent').map(([event]) => PlaytimeEvent[Number(event)].slice(12))
  }
  return { phone, result, press, told }
}

test('a video plays at once, and each press pauses it or goes on', async () => {
  const { result, press, told } = await open('https://videos.example/cats.mp4', true)
  expect(result.current).toMatchObject({ canBePressed: true, isPlaying: true, address: expect.stringMatching(/mp4$/) })
  await press()
  expect(result.current.isPlaying).toBe(false)
  await press()
  expect(result.current).toMatchObject({ isPlaying: true, isLoading: false })
  expect(await told()).toEqual(['PLAY', 'PAUSE', 'PLAY'])
})

// PLAY is sent even here, because the hook reports it after preparing, however that went.
test.each(['', 'https://videos.example/lost.mp4'])('without its video "%s" the picture stays', async videoUrl => {
  const { result, told } = await open(videoUrl)
  expect(result.current).toMatchObject({ hasFailed: true, canBePressed: false })
  expect(await told()).toEqual(['PLAY'])
})

// The text 'null' marks a game without a video, which is no failure at first. The hook starts as
// playing, so the first press pauses, and only the second tries to get the video, fails and shows
// the one toast.
test('who wants to see a video that the game lacks is told so', async () => {
  const { phone, result, press, told } = await open('null')
  await press()
  await press()
  expect(result.current).toMatchObject({ hasFailed: true, canBePressed: false })
  expect(phone.callsOf('notices', 'toast')).toHaveLength(1)
  expect(errorsOf(phone)).toEqual([expect.stringMatching(/^Could not get video/)])
  expect(await told()).toEqual(['PLAY', 'PAUSE', 'PLAY'])
})
