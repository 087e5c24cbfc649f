/*
 * Talks to the app's own native helper module, which a build may lack. Questions go through
 * askDevice, which other sources use too, and which turns every failure into a LocalException.
 * Closing and restarting bypass it and call the module directly.
 */
import { catchError, map, type Observable, throwError } from 'rxjs'
import { LocalException } from '@/core/LocalException'
import { platform } from '@/platform/platform'
import type { ShellModules } from '@/platform/shell'
import { askPhone } from '@/util/askPhone'
import { type Contract, startNow } from '@/util/streams'

type DeviceHelper = NonNullable<ShellModules['NBNativeDeviceHelper']>

export class NativeDeviceDataSourceImpl {
  /**
   * Without the module this does nothing and returns undefined, where the questions below would
   * fail; restartApp does the same.
   */
  closeApp() {
    return platform.NBNativeDeviceHelper?.justFinish()
  }

  restartApp() {
    return platform.NBNativeDeviceHelper?.justRestart()
  }

  getAppId(): Observable<string> {
    return askDevice('readAppId', device => device.readAppId())
  }

  /** The language alone: "pt" on a phone set to Brazilian Portuguese. */
  getDeviceLocale(): Observable<string> {
    // "pt_BR" is split into "pt" and "BR", and the first part is kept. A locale without an
    // underscore, such as "pt-BR", stays whole in the split and is cut to "pt" by slice.
    return askDevice('readDeviceLocale', device => device.readDeviceLocale()).pipe(
      map(locale => locale.split('_')[0].slice(0, 2)),
    )
  }

  getAndroidId(): Observable<string> {
    return askDevice('readAndroidId', device => device.readAndroidId())
  }
}

export type NativeDeviceDataSource = Contract<NativeDeviceDataSourceImpl>

/** Starts at the call; fails in a build without the module. */
export function askDevice(name: string, question: (device: DeviceHelper) => Promise<string>): Observable<string> {
  return startNow(() => {
    const { NBNativeDeviceHelper: device } = platform
    // Thrown inside startNow, so it reaches the caller as an error of the observable, wrapped like
    // any other, and not as an exception at the call.
    if (!device) throw new Error('This build has no NBNativeDeviceHelper')
    return askPhone(name, () => question(device))
  }).pipe(catchError(error => throwError(() => new LocalException(error))))
}
