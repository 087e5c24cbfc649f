/*
 * Reads the backend address and the app version from the settings at each access.
 */
import { settings } from '@/core/settings'

export const BuildConfig = {
  get ApiUrl() {
    return settings.API_URL
  },
  get AppVersion() {
    return settings.APP_VERSION
  },
}

export function getBaseUrl(): string {
  return settings.API_URL
}
