/*
 * Translates the app's own event types into the playtime SDK's codes and sends them through the
 * offerwall repository. SDK_EVENTS gives the code for a type and marks those that need a game;
 * call looks the type up, checks the app ID and only then sends.
 */
import { type Observable, of } from 'rxjs'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import { PlaytimeEvent } from '@/platform/playtime'

/** What the user saw or did that the offerwall wants to hear of. */
export enum OfferwallEventType {
  AGB_SHOWN = 'AGB_SHOWN',
  AGB_ACCEPTED = 'AGB_ACCEPTED',
  AGB_DECLINED = 'AGB_DECLINED',
  CAMPAIGNS_SHOWN = 'CAMPAIGNS_SHOWN',
  USAGE_PERMISSION_ACCEPTED = 'USAGE_PERMISSION_ACCEPTED',
  USAGE_PERMISSION_DECLINED = 'USAGE_PERMISSION_DECLINED',
  VIDEO_PLAY = 'VIDEO_PLAY',
  VIDEO_PAUSE = 'VIDEO_PAUSE',
  VIDEO_STOP = 'VIDEO_STOP',
  APP_OPEN = 'APP_OPEN',
  FIRST_IMPRESSION = 'FIRST_IMPRESSION',
  INSTALL_CLICKED = 'INSTALL_CLICKED',
}

export interface OfferwallEvent {
  type: OfferwallEventType
  /** The game's package name, for events about one game. */
  appId?: string
}

/**
 * The Record type makes the compiler demand an entry for a newly added event type. Names may
 * differ between the two sides: VIDEO_STOP goes out as EVENT_VIDEO_ENDED.
 */
const SDK_EVENTS: Record<OfferwallEventType, { code: PlaytimeEvent; isAboutApp?: true }> = {
  [OfferwallEventType.AGB_SHOWN]: { code: PlaytimeEvent.EVENT_AGB_SHOWN },
  [OfferwallEventType.AGB_ACCEPTED]: { code: PlaytimeEvent.EVENT_AGB_ACCEPTED },
  [OfferwallEventType.AGB_DECLINED]: { code: PlaytimeEvent.EVENT_AGB_DECLINED },
  [OfferwallEventType.CAMPAIGNS_SHOWN]: { code: PlaytimeEvent.EVENT_CAMPAIGNS_SHOWN },
  [OfferwallEventType.USAGE_PERMISSION_ACCEPTED]: { code: PlaytimeEvent.EVENT_USAGE_PERMISSION_ACCEPTED },
  [OfferwallEventType.USAGE_PERMISSION_DECLINED]: { code: PlaytimeEvent.EVENT_USAGE_PERMISSION_DENIED },
  [OfferwallEventType.VIDEO_PLAY]: { code: PlaytimeEvent.EVENT_VIDEO_PLAY, isAboutApp: true },
  [OfferwallEventType.VIDEO_PAUSE]: { code: PlaytimeEvent.EVENT_VIDEO_PAUSE, isAboutApp: true },
  [OfferwallEventType.VIDEO_STOP]: { code: PlaytimeEvent.EVENT_VIDEO_ENDED, isAboutApp: true },
  [OfferwallEventType.APP_OPEN]: { code: PlaytimeEvent.EVENT_APP_OPEN },
  [OfferwallEventType.FIRST_IMPRESSION]: { code: PlaytimeEvent.EVENT_FIRST_IMPRESSION },
  [OfferwallEventType.INSTALL_CLICKED]: { code: PlaytimeEvent.EVENT_INSTALL_CLICKED, isAboutApp: true },
}

export class SendAdjoeOfferwallEventUseCase {
  static readonly needs = ['OfferwallRepository'] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  /** An event that can't be sent fails at the call itself. */
  call(event?: OfferwallEvent): Observable<void> {
    // With nothing to send, the caller still gets a stream that emits once and completes, so
    // firstValueFrom resolves.
    if (!event) return of(undefined)
    const { type, appId } = event
    // A cast can get an unknown type past the compiler; without this check the destructuring below
    // would fail with a less telling TypeError.
    if (!(type in SDK_EVENTS)) throw new Error('Invalid offerwall event type')
    const { code, isAboutApp } = SDK_EVENTS[type]
    // An app ID given with such an event is dropped: APP_OPEN with 'a.b' goes out as the code
    // alone.
    if (!isAboutApp) return this.offerwall.sendEvent(code)
    // An empty string counts as missing, too.
    if (!appId) throw new Error('App ID is required for this event type')
    return this.offerwall.sendEvent(code, appId)
  }
}
