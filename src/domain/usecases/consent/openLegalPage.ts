/*
 * Builds the address of a legal page from a link, the app's id and the language, and opens it.
 */
import { defer, forkJoin, type Observable, switchMap } from 'rxjs'
import { pathTo } from '@/data/api/pathTo'
import type { NativeDeviceRepository } from '@/data/repositories/NativeDeviceRepository'
import { platform } from '@/platform/platform'

/** Opens the page for this app and the phone's language, outside the app. */
export function openLegalPage(device: NativeDeviceRepository, link: string, name: string): Observable<void> {
  return defer(() => forkJoin([device.getAppId(), device.getDeviceLocale()])).pipe(
    switchMap(async ([appId, language]) => {
      const address = link + pathTo`/${appId}/${language}`
      // Checked before opening, so that the caller gets an error that names the page and open
      // isn't called at all.
      if (!(await platform.links.canOpen(address))) throw new Error(`cannot open ${name} url`)
      await platform.links.open(address)
    }),
  )
}
