import { useEffect, useState } from 'react'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { reportError } from '@/core/reportError'
import { VideoEvent } from '@/core/VideoEvent'
import { platform } from '@/platform/platform'
import { useDependency } from '@/ui/hooks/useDependencies'
import { getPartnerAppVideo, stopPartnerAppVideoDownload } from '@/util/games/partnerAppVideo'
import { VideoCacheUtils } from '@/util/VideoCacheUtils'

/** How the offerwall writes that a game has no video. */
const NO_VIDEO = 'null'

const AT_START = {
  /** For good: the game's picture stands for its video then. */
  hasFailed: false,
  isLoading: false,
  isPlaying: true,
  /** Of the file on the phone, once it is there. */
  address: '',
  downloadId: undefined as number | undefined,
  percent: 0,
}

/** Brings a game's video onto the phone and plays it, and tells the offerwall what becomes of it. */
export function usePartnerAppVideo(partnerApp: PartnerApp, isPlayedAtOnce: boolean) {
  const [offerwallStore] = useDependency('OfferwallStore')
  const [video, setVideo] = useState(AT_START)
  const { packageName, videoUrl } = partnerApp

  const change = (changes: Partial<typeof AT_START>) => setVideo(current => ({ ...current, ...changes }))
  const tell = (event: VideoEvent) => offerwallStore?.logVideoEvent({ appId: packageName, event })
  const showProgress = (downloadId: number, percent: number) => change({ downloadId, percent })

  // biome-ignore lint/correctness/useExhaustiveDependencies: another game or video comes with another component
  useEffect(() => {
    if (!offerwallStore || !isPlayedAtOnce) return
    let isClosed = false
    const prepare = async () => {
      change({ isLoading: true })
      const address = videoUrl === NO_VIDEO ? '' : await VideoCacheUtils.preLoadVideo(videoUrl, showProgress)
      if (isClosed) return
      change({ address, hasFailed: !address && videoUrl !== NO_VIDEO, isLoading: false })
      tell(VideoEvent.PLAY)
    }
    prepare()
    return () => {
      isClosed = true
    }
  }, [offerwallStore, isPlayedAtOnce])

  const pause = () => {
    change({ isPlaying: false })
    tell(VideoEvent.PAUSE)
  }

  const resume = async () => {
    change({ isPlaying: true, isLoading: !video.address })
    tell(VideoEvent.PLAY)
    try {
      change({ address: await getPartnerAppVideo(partnerApp, showProgress), isLoading: false })
    } catch (error) {
      platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
      reportError('Could not get video', error)
      setVideo({ ...AT_START, hasFailed: true })
    }
  }

  return {
    ...video,
    canBePressed: offerwallStore !== undefined && !video.isLoading && !video.hasFailed,
    toggle: video.isPlaying ? pause : resume,
    cancelDownload() {
      if (video.downloadId === undefined) return
      stopPartnerAppVideoDownload(video.downloadId)
      setVideo({ ...AT_START, isPlaying: video.isPlaying })
    },
    end: () => tell(VideoEvent.STOP),
    fail(error: unknown) {
      reportError('Video load failed!', error)
      change({ hasFailed: true })
    },
  }
}
