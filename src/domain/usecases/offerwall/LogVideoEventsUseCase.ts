/*
 * Hands the app ID and the video event, still in one object, to the offerwall repository's
 * sendVideoEvent.
 */
import type { VideoEvent } from '@/core/VideoEvent'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'

export class LogVideoEventsUseCase {
  static readonly needs = ['OfferwallRepository'] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  call(video: { appId: string; event: VideoEvent }) {
    return this.offerwall.sendVideoEvent(video)
  }
}
