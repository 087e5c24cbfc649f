import known from '../../settings.json'

/** What a deployment may set, as settings.json lists it; an empty text counts as missing. */
export type Settings = Partial<typeof known>

declare global {
  /** Set before the app's code loads: by settings.js in the browser, by the shell on a phone, by the set-up in tests. */
  var APP_SETTINGS: Settings | undefined
}

export const settings: Settings = { ...known, ...globalThis.APP_SETTINGS }
