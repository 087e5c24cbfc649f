export type PushTags = Record<string, string | number | boolean>

export interface PushMessage {
  /** What the analytics call it. */
  element_name: string
}

/** The push and CRM service. */
export interface Pushwoosh {
  /** May be called again. A push that opened the app is told of afterwards: before that, nobody may be listening. */
  init(options: { pw_appid: string; project_number: string }): Promise<void>
  /** Asks the user for the permission. Yields the push token; fails after a refusal, and may be called again. */
  register(): Promise<string>
  setTags(tags: PushTags): Promise<void>
  postEvent(name: string, attributes?: Record<string, string>): void
  setUserId(userId: string): Promise<void>
  /** Returns the function that ends the subscription. */
  addListener(event: 'pushReceived' | 'pushOpened', listener: (push: PushMessage) => void): () => void

  // Never called so far: a shell needn't have them.
  unregister(): Promise<void>
  getPushToken(onToken: (token: string) => void): void
  setEmails(email: string): Promise<void>
}

/** The Facebook SDK's logger of app events. */
export interface AppEventsLogger {
  setUserID(userId: string): void
  logPurchase(amount: number, currency: string): void
}

export interface SharedPhoto {
  contentType: 'photo'
  photos: { imageUrl: string }[]
}

/** The Facebook SDK's dialog in which the user shares something. */
export interface ShareDialog {
  // Never called so far: a shell needn't have them.
  canShow(content: SharedPhoto): Promise<boolean>
  show(content: SharedPhoto): Promise<unknown>
}

export interface CrashReporter {
  log(line: string): void
  recordError(error: { message: string; stack?: string }, name: string): void
  setUserId(userId: string): Promise<void>
  setAttribute(name: string, value: string): Promise<void>
}

/** Firebase's remote configuration and analytics. */
export interface Firebase {
  setUserProperty(name: string, value: string): Promise<void>
  setMinimumFetchInterval(milliseconds: number): Promise<void>
  fetchAndActivate(): Promise<boolean>
  /** The source is "static" for a key that has neither a remote nor a default value. */
  getValue(key: string): { source: 'remote' | 'default' | 'static'; value: string }
}
