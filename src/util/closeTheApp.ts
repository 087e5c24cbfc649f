/*
 * Asks the native helper to finish the app; without the helper nothing happens.
 */
import { platform } from '@/platform/platform'

export function closeTheApp() {
  platform.NBNativeDeviceHelper?.justFinish()
}
