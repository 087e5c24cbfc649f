/*
 * Checks the video cache against a simulated phone and server: sharing one download, finding files
 * again, failing and being stopped. Each test starts a new app, so the phone and the server's list
 * of requests begin empty.
 */
import { settings } from '@/core/settings'
import { platform } from '@/platform/platform'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { startApp } from '@/testing/startApp'
import type { Sandbox } from '../../sandbox/Sandbox'
import { VideoCacheUtils, VideoDownloadStopped } from './VideoCacheUtils'

const { loadVideoFromUrl, preLoadVideo, stopVideoDownload, getPathForVideo, getDownloadPathForVideo } = VideoCacheUtils

let sandbox: Sandbox
let phone: SimulatedPhone
let address: string

beforeEach(async () => {
  ;({ sandbox, phone } = await startApp())
  address = `${settings.API_URL}/video.mp4?v=1`
  // Despite its name this call sets up a success here, with status 200.
  sandbox.fail('/video.mp4', { status: 200 })
})

test('a video is fetched once and then played from the phone', async () => {
  const progress = jest.fn()
  const paths = await Promise.all([preLoadVideo(address, progress), preLoadVideo(address, progress)])
  expect(paths).toEqual([getPathForVideo(address), getPathForVideo(address)])
  // The second call joins the download of the first, so the single report of 100 percent reaches
  // the listener twice, with the same id.
  expect(progress.mock.calls).toEqual([
    [expect.any(Number), 100],
    [progress.mock.calls[0][0], 100],
  ])
  expect(await preLoadVideo(address, progress)).toBe(paths[0])
  // The third call finds the file, so it causes neither a report nor a request.
  expect(progress).toHaveBeenCalledTimes(2)
  expect(sandbox.requests).toHaveLength(1)
  expect(await platform.files.exists(getDownloadPathForVideo(address))).toBe(false)
  expect(await preLoadVideo('')).toBe('')
})

test('each address has its own file, named by its MD5 digest', () => {
  expect(getPathForVideo('abc')).toBe('/cache/videos/900150983cd24fb0d6963f7d28e17f72.mp4')
  expect(getPathForVideo('abc?v=2')).not.toBe(getPathForVideo('abc'))
})

test('a video that the server lacks leaves no file', async () => {
  sandbox.fail('/video.mp4', { status: 404 })
  await expect(loadVideoFromUrl(address)).rejects.toMatchObject({ message: 'Error', code: 404 })
  expect(await preLoadVideo(address)).toBe('')
  // The direct load only rejects; the one recorded error comes from the preload, which logs it and
  // answers with an empty path.
  expect(phone.callsOf('crashReporter', 'recordError')).toHaveLength(1)
  for (const path of [getPathForVideo(address), getDownloadPathForVideo(address)]) {
    expect(await platform.files.exists(path)).toBe(false)
  }
})

test('a stopped download can be told from a failed one, and reports at most twenty times', async () => {
  const progress = jest.fn()
  phone.answer('files', 'download', (_address, _path, onProgress) => {
    let cancel = () => {}
    const done = new Promise<number>((_, reject) => {
      cancel = () => reject(new Error('aborted'))
    })
    // With an unknown total there is no percentage, so this causes no report.
    onProgress?.(5, -1)
    // A report is due whenever a new twentieth is entered: at 1, 51, 101 and so on up to 951,
    // which makes twenty.
    for (let received = 0; received <= 1000; received++) onProgress?.(received, 1000)
    return { cancel: async () => cancel(), done }
  })
  const loading = loadVideoFromUrl(address, progress)
  // The expectation is attached before the stop, so the rejection finds a handler waiting.
  const outcome = expect(loading).rejects.toEqual(
    new VideoDownloadStopped(`Download failed for URL "${address}": aborted`),
  )
  // Gives the loading time to look for its folders and start the transfer, which takes several
  // promise steps.
  await new Promise(resolve => setTimeout(resolve))
  expect(progress).toHaveBeenCalledTimes(20)
  await stopVideoDownload(progress.mock.calls[0][0])
  await outcome
  await expect(loading).rejects.toBeInstanceOf(VideoDownloadStopped)
  // Stopping a download that has ended does nothing and doesn't throw.
  await stopVideoDownload(progress.mock.calls[0][0])
})
