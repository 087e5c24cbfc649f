import type { Settings } from '@/core/settings'
import { platform } from '@/platform/platform'

/**
 * Loads modules anew under other settings, on the same phone. For what is fixed when the app starts, such as its brand:
 * `loadWithSettings({ FLAVOR: 'tillmoss' }, () => require('./brand') as typeof import('./brand'))`
 */
export function loadWithSettings<T>(changes: Partial<Settings>, load: () => T): T {
  const settings = globalThis.APP_SETTINGS
  globalThis.APP_SETTINGS = { ...settings, ...changes }
  try {
    const loaded: T[] = []
    jest.isolateModules(() => {
      require('@/platform/platform').installPlatform(platform)
      loaded.push(load())
    })
    return loaded[0]
  } finally {
    globalThis.APP_SETTINGS = settings
  }
}
