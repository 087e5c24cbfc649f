/*
 * Checks the way from a game to the path of its video: a download that fails, one that succeeds, a
 * game without a video, and a download that is stopped midway. Each test starts the app with a
 * simulated phone, whose calls are counted or answered by hand.
 */
import { settings } from '@/core/settings'
import { startApp } from '@/testing/startApp'
import { VideoCacheUtils } from '@/util/VideoCacheUtils'
import { mapStudioAppToPartnerApp } from './mapStudioAppToPartnerApp'
import { getPartnerAppVideo, stopPartnerAppVideoDownload } from './partnerAppVideo'

const makeGame = (landscape?: string) => mapStudioAppToPartnerApp({ video: { landscape } })

test("a game's video comes from the phone, and a failed download is told", async () => {
  const { sandbox, phone } = await startApp()
  const address = `${settings.API_URL}/video.mp4`
  sandbox.fail('/video.mp4', { status: 404 })
  await expect(getPartnerAppVideo(makeGame(address))).rejects.toMatchObject({ code: 404 })
  sandbox.fail('/video.mp4', { status: 200 })
  expect(await getPartnerAppVideo(makeGame(address))).toBe(VideoCacheUtils.getPathForVideo(address))

  // Counted beforehand, because the downloads above have asked for files too; a game without a
  // video must add no such question.
  const calls = phone.callsOf('files', 'exists').length
  expect(await getPartnerAppVideo(makeGame())).toBe('')
  expect(phone.callsOf('files', 'exists')).toHaveLength(calls)
})

test('a stopped download gives no video, and a stop that fails is logged', async () => {
  const { phone } = await startApp()
  // The progress report comes before the download fails after 5 milliseconds, so the stop is
  // requested while it still runs. Cancelling itself is refused.
  phone.answer('files', 'download', (_address, _path, onProgress) => {
    const done = new Promise<number>((_, reject) => setTimeout(() => reject(new Error('aborted')), 5))
    setTimeout(() => onProgress?.(1, 2))
    return { cancel: () => Promise.reject(new Error('no')), done }
  })
  // The stop function stands in the place of the progress callback, so the first report already
  // stops the download.
  expect(await getPartnerAppVideo(makeGame('https://host/video.mp4'), stopPartnerAppVideoDownload)).toBe('')
  expect(phone.callsOf('crashReporter', 'recordError')).toHaveLength(1)
})
