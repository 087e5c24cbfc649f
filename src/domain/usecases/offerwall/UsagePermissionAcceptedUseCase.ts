/*
 * Reads the usage permission, saves the answer under USAGE_PERMISSION_GIVEN and then emits it. The
 * caller hears the answer only after the save has emitted, so a failed save fails the whole stream
 * even though the permission was read.
 */
import { map, switchMap } from 'rxjs'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import type { SaveLocalStorageDataUseCase } from '../storage/SaveLocalStorageDataUseCase'

/** Whether the app may see usage statistics now; the answer is remembered. */
export class UsagePermissionAcceptedUseCase {
  static readonly needs = ['OfferwallRepository', 'SaveLocalStorageDataUseCase'] as const

  constructor(
    private readonly offerwall: OfferwallRepository,
    private readonly saveValue: SaveLocalStorageDataUseCase,
  ) {}

  call() {
    return this.offerwall
      .hasAcceptedUsagePermission()
      .pipe(
        switchMap(isGranted =>
          this.saveValue
            .call({ key: AsyncStorageKeys.USAGE_PERMISSION_GIVEN, value: isGranted })
            .pipe(map(() => isGranted)),
        ),
      )
  }
}
