import { getLogger } from '@/core/moduleLogger'
import type { PartnerApp } from '@/core/partnerApp'
import { type OnVideoProgress, VideoCacheUtils, VideoDownloadStopped } from '@/util/VideoCacheUtils'

/** The path of the game's video on the phone; the empty text without one, and when its download was stopped. */
export async function getPartnerAppVideo({ videoUrl }: PartnerApp, onProgress?: OnVideoProgress): Promise<string> {
  if (!videoUrl) return ''
  try {
    if (!(await VideoCacheUtils.isVideoCached(videoUrl))) await VideoCacheUtils.loadVideoFromUrl(videoUrl, onProgress)
    return VideoCacheUtils.getPathForVideo(videoUrl)
  } catch (error) {
    if (error instanceof VideoDownloadStopped) return ''
    throw error
  }
}

export function stopPartnerAppVideoDownload(downloadId: number) {
  VideoCacheUtils.stopVideoDownload(downloadId).catch(error => getLogger().error('Could not stopVideoDownload ', error))
}
