import known from '../../settings.json'

/** What a deployment may set, as settings.json lists it; an empty text counts as missing. */
export type Settings = Partial<typeof known>

declare global {
  /** Set before the app's code loads: by settings.js in the browser, by the shell on a phone, by the set-up in tests. */
  var APP_SETTINGS: Settings | undefined
}

/** Set when the app was built. */
const built: Settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}')

export const settings: Settings = { ...known, ...built, ...globalThis.APP_SETTINGS }
