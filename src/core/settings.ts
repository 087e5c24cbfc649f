import known from '../../settings.json'

/** What a deployment may set, as settings.json lists it; an empty text counts as missing. */
export type Settings = typeof known

declare global {
  /** Set before the app's code loads: by settings.js in the browser, by the shell on a phone, by the set-up in tests. */
  var APP_SETTINGS: Partial<Settings> | undefined
}

/** Set when the app was built. */
const built: Partial<Settings> = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}')

/** A shell names them all, also those that it has no value for. */
const given = Object.entries(globalThis.APP_SETTINGS ?? {}).filter(([, value]) => value)

export const settings: Settings = { ...known, ...built, ...Object.fromEntries(given) }
// Paths are appended to it.
settings.API_URL = settings.API_URL.replace(/\/+$/, '')
