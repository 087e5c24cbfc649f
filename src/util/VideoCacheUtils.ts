/*
 * Fetches videos into the cache folder and finds them there again. A preload looks for the
 * finished file first and otherwise starts a download or joins the one running for that address.
 * The transfer writes to a separate folder, and only a complete file is moved to its final place.
 * A map of running downloads ties together the callers, their progress reports and the stopping by
 * id.
 */
import { md5 } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { getLogger } from '@/core/moduleLogger'
import { NetworkError } from '@/core/NetworkError'
import type { Download } from '@/platform/device'
import { platform } from '@/platform/platform'

export type OnVideoProgress = (downloadId: number, percent: number) => void

/** How a download ends that the user stopped. */
export class VideoDownloadStopped extends Error {
  override name = 'VideoDownloadStopped'
}

interface RunningDownload {
  id: number
  listeners: OnVideoProgress[]
  isStopped?: boolean
  transfer?: Download
}

const PROGRESS_REPORTS = 20

/** By address, so that a video which two callers want at once is fetched for both. */
const runningDownloads = new Map<string, RunningDownload & { done: Promise<void> }>()
let lastDownloadId = 0

const getVideoFolder = () => `${platform.files.cacheDirectory}/videos`
const getDownloadFolder = () => `${getVideoFolder()}/download`
/**
 * Hashing gives a file name of fixed length without special characters. The whole address counts,
 * so another query means another file.
 */
const getFileName = (address: string) => `${bytesToHex(md5(utf8ToBytes(address)))}.mp4`

/** Files in the video folder are complete, those in its download folder may be partial. */
const getPathForVideo = (address: string) => `${getVideoFolder()}/${getFileName(address)}`
const getDownloadPathForVideo = (address: string) => `${getDownloadFolder()}/${getFileName(address)}`

const isVideoCached = (address: string) => platform.files.exists(getPathForVideo(address))

async function createVideoFolderIfNotExists() {
  for (const folder of [getVideoFolder(), getDownloadFolder()]) {
    if (!(await platform.files.exists(folder))) await platform.files.createFolder(folder)
  }
}

function loadVideoFromUrl(address: string, onProgress?: OnVideoProgress): Promise<void> {
  const listeners = onProgress ? [onProgress] : []
  const running = runningDownloads.get(address)
  // A caller who comes late shares the transfer and its id, and hears only the reports still to
  // come. Stopping that id ends the download for all who wait.
  if (running) {
    running.listeners.push(...listeners)
    return running.done
  }
  lastDownloadId += 1
  const download: RunningDownload = { id: lastDownloadId, listeners }
  // The entry goes away after a failure as well, so a later call can try again. The callback never
  // runs at once, so the entry is set below before it is deleted.
  const done = run(address, download).finally(() => runningDownloads.delete(address))
  // Adds the promise to the very object that the run already holds, so that listeners joining
  // later and the mark of a stop are seen there.
  runningDownloads.set(address, Object.assign(download, { done }))
  return done
}

async function run(address: string, download: RunningDownload) {
  const path = getDownloadPathForVideo(address)
  const status = await transfer(address, path, download).catch(error => {
    const message = `Download failed for URL "${address}": ${error instanceof Error ? error.message : error}`
    // Cancelling makes the transfer fail like any other error; only the mark tells the two apart.
    throw download.isStopped ? new VideoDownloadStopped(message) : new Error(message)
  })
  // The transfer can end well with an error page as its file, so the status decides. A failing
  // removal is ignored, as the caller needs to learn the status.
  if (status !== 200) {
    await platform.files.remove(path).catch(() => {})
    throw Object.assign(new NetworkError('Error'), { code: status })
  }
  // Comes last, because a file at the final path counts as a cached video.
  await platform.files.move(path, getPathForVideo(address))
}

async function transfer(address: string, path: string, download: RunningDownload): Promise<number> {
  await createVideoFolderIfNotExists()
  let reported = 0
  download.transfer = platform.files.download(address, path, (received, total) => {
    // Turns the progress into steps of a twentieth, rounded up: 51 of 1000 bytes is step 2. A
    // total that isn't known gives step 0, which is never reported.
    const step = total > 0 ? Math.ceil((received / total) * PROGRESS_REPORTS) : 0
    // Lets each step through once, so the listeners are called at most twenty times, however often
    // the platform reports.
    if (step <= reported) return
    reported = step
    for (const listener of download.listeners) listener(download.id, Math.round((received / total) * 100))
  })
  return download.transfer.done
}

/** The path of the video on the phone, or the empty text when it can't be had. */
async function preLoadVideo(address?: string | null, onProgress?: OnVideoProgress): Promise<string> {
  if (!address) return ''
  try {
    if (!(await isVideoCached(address))) await loadVideoFromUrl(address, onProgress)
    return getPathForVideo(address)
  } catch (error) {
    // The error ends here, so callers have to check for the empty path. A stopped download comes
    // this way too.
    getLogger().error('Could not load video', error)
    return ''
  }
}

async function stopVideoDownload(downloadId: number) {
  const download = [...runningDownloads.values()].find(({ id }) => id === downloadId)
  if (!download) return
  // Set before cancelling, as the failure that follows is judged by this mark.
  download.isStopped = true
  await download.transfer?.cancel()
}

/**
 * Removes only what lies in the download folder; finished videos stay.
 */
const clearDownloads = () => platform.files.remove(getDownloadFolder())

/** Keeps the games' videos on the phone, one file for each address. */
export const VideoCacheUtils = {
  getPathForVideo,
  getDownloadPathForVideo,
  isVideoCached,
  createVideoFolderIfNotExists,
  loadVideoFromUrl,
  preLoadVideo,
  stopVideoDownload,
  clearDownloads,
}
