import { makeAutoObservable, observableRef } from 'mobx'
import { EventDimensionKeys, type InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { ILogger } from '@/core/ILogger'
import type { PushMessage } from '@/platform/marketing'
import { platform } from '@/platform/platform'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import type { LoggingStore } from './LoggingStore'

const { GAMES, MY_GAMES, PROFILE, WALLET, PAYOUTS, STREAKS_MAIN, STREAKS_DETAILS, QUESTS, APP_DETAILS } = ScreenNames
/** Where a link may lead. */
const ROUTES = [GAMES, MY_GAMES, PROFILE, WALLET, PAYOUTS, STREAKS_MAIN, STREAKS_DETAILS, QUESTS, APP_DETAILS] as const
export type DeepLinkRoute = (typeof ROUTES)[number]

export enum InAppMessageDestination {
  DISCOVER_SCREEN = 'discover_screen',
}

export enum InAppMessageAction {
  OPEN = 'open',
}

/** The link that opened the app, until somebody has followed it; and what becomes of push messages. */
export class DeepLinkStore {
  static readonly needs = ['LoggingStore', 'Logger'] as const

  hasPendingDeepLink = false
  routeName: DeepLinkRoute | null = null
  /** Comes from outside: any text under any name. */
  routeParams: Readonly<Record<string, string>> = noParams()
  baseRoute: string | null = null
  deepLinkSource: string | null = null
  fromPush = false

  private stopWatchingLinks = () => {}
  private hearsPushes = false

  constructor(
    private readonly logging: LoggingStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this, { routeParams: observableRef })
  }

  /** Somebody has followed the link, or nobody ever will. */
  reset() {
    this.hasPendingDeepLink = false
    this.routeName = null
    this.routeParams = noParams()
    this.baseRoute = null
    this.deepLinkSource = null
    this.fromPush = false
  }

  async triggerInAppMessage(destination: InAppMessageDestination, action: InAppMessageAction): Promise<void> {
    this.logging.logPushwooshEvent(`${destination}_${action}`)
  }

  /** When this ends, the link that the app was opened with is pending. */
  async initListeners(): Promise<void> {
    // First: the screen that asked may be gone before the link is known.
    this.stopWatchingLinks = platform.links.watch(url => this.handleDeepLinkEvent(url))
    this.hearPushes()
    try {
      const link = await platform.links.getInitial()
      if (link) this.handleDeepLinkEvent(link)
    } catch (error) {
      this.logger.error('Could not get the link that opened the app', error)
    }
  }

  /** Push messages are heard on: the one that opened the app comes once they are registered for, after the splash. */
  disposeListeners() {
    this.stopWatchingLinks()
  }

  handleDeepLinkEvent(link: string) {
    this.parseDeepLink(link, 'linking')
  }

  /** A link that can't be read is dropped: what was pending stays. */
  parseDeepLink(link: string, source: string) {
    try {
      const [address, query = ''] = link.split('?')
      const params = readParams(query)
      const schemeEnd = address.lastIndexOf('://')
      const path = schemeEnd < 0 ? address : address.slice(schemeEnd + 3)
      const [host = '', route = host] = path.split('/').filter(Boolean)
      this.baseRoute = host
      this.routeName = ROUTES.find(known => known === route) ?? ScreenNames.GAMES
      this.routeParams = params
      this.deepLinkSource = source
      this.fromPush = source === 'push'
      this.hasPendingDeepLink = true
    } catch (error) {
      this.logger.error('deep link store catch an error', error)
    }
  }

  onPushReceived(push?: PushMessage | null) {
    this.logPush('onPushReceived', QVEvents.NOTIFICATION_SHOW, push)
  }

  onPushOpened(push?: PushMessage | null) {
    this.logPush('onPushOpened', QVEvents.NOTIFICATION_CLICK, push)
  }

  private hearPushes() {
    if (this.hearsPushes) return
    this.hearsPushes = true
    platform.pushwoosh.addListener('pushReceived', push => this.onPushReceived(push))
    platform.pushwoosh.addListener('pushOpened', push => this.onPushOpened(push))
  }

  private logPush(handler: string, event: InAppEvent, push?: PushMessage | null) {
    if (push) {
      this.logging.logInAppEvent(event, [{ key: EventDimensionKeys.KV_ELEMENT, value: push.element_name }])
      return
    }
    this.logger.debug(`${handler}: event is null/undefined`)
    this.logger.error(`${handler} without event data`)
  }
}

/** Without a prototype, so that a parameter called "constructor" or "__proto__" is one like any other. */
const noParams = (): Record<string, string> => Object.create(null)

function readParams(query: string): Record<string, string> {
  const params = noParams()
  for (const piece of query.split('&').filter(Boolean)) {
    const [name, value = ''] = piece.split('=')
    params[name] = decodeURIComponent(value)
  }
  return params
}
