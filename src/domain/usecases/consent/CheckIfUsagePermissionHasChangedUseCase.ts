import { defer, firstValueFrom } from 'rxjs'
import type { Dependency } from '@/core/container'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { UsagePermissionAcceptedUseCase } from '../offerwall/UsagePermissionAcceptedUseCase'
import type { GetLocalStorageDataUseCase } from '../storage/GetLocalStorageDataUseCase'

/** Notices that the user gave the usage access in the phone's settings, outside the app. */
export class CheckIfUsagePermissionHasChangedUseCase {
  static readonly needs = ['UsagePermissionAcceptedUseCase', 'GetLocalStorageDataUseCase', 'LoggingStore'] as const

  constructor(
    private readonly usagePermissionAccepted: UsagePermissionAcceptedUseCase,
    private readonly getValue: GetLocalStorageDataUseCase,
    private readonly loggingStore: Dependency<'LoggingStore'>,
  ) {}

  call() {
    return defer(async () => {
      // Read first: asking for the current answer also stores it.
      const wasGranted = await firstValueFrom(
        this.getValue.call({ key: AsyncStorageKeys.USAGE_PERMISSION_GIVEN, defaultValue: false }),
      )
      const isGranted = await firstValueFrom(this.usagePermissionAccepted.call())
      if (isGranted && !wasGranted) this.loggingStore.logUsagePermissionGranted()
      return isGranted
    })
  }
}
