export type PushTags = Record<string, string | number | boolean>

/** The push and CRM service. */
export interface Pushwoosh {
  init(options: { pw_appid: string; project_number: string }): Promise<void>
  register(): Promise<string>
  unregister(): Promise<void>
  setTags(tags: PushTags): Promise<void>
  postEvent(name: string, attributes?: Record<string, string>): void
  getPushToken(onToken: (token: string) => void): void
  setUserId(userId: string): Promise<void>
  setEmails(email: string): Promise<void>
  /** Returns the function that ends the subscription. */
  addListener(event: 'pushReceived' | 'pushOpened', listener: (push: unknown) => void): () => void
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
  canShow(content: SharedPhoto): Promise<boolean>
  show(content: SharedPhoto): Promise<unknown>
}

export interface CrashReporter {
  log(line: string): void
  recordError(error: Error, name: string): void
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
