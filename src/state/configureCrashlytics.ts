import { platform } from '@/platform/platform'
import { askPhone } from '@/util/askPhone'

/** Says in every later crash report whose app it was, and which bundle ran. */
export async function configureCrashlytics(uuid: string, bundleVersion: string): Promise<void> {
  const configure = async () => {
    await platform.crashReporter.setUserId(uuid)
    await platform.crashReporter.setAttribute('bundle-version', bundleVersion)
  }
  await askPhone('crashReporter', configure, () => {})
}
