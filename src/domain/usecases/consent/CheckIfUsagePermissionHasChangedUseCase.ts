import { defer, firstValueFrom } from 'rxjs'
import { AppDependencies } from '@/core/AppDependencies'
import type { Dependencies } from '@/core/dependencies'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { UsagePermissionAcceptedUseCase } from '../offerwall/UsagePermissionAcceptedUseCase'
import type { GetLocalStorageDataUseCase } from '../storage/GetLocalStorageDataUseCase'

/** Notices that the user gave the usage access in the phone's settings, outside the app. */
export class CheckIfUsagePermissionHasChangedUseCase {
  static readonly needs = [
    AppDependencies.UsagePermissionAcceptedUseCase,
    AppDependencies.GetLocalStorageDataUseCase,
    AppDependencies.LoggingStore,
  ] as const

  constructor(
    private readonly usagePermissionAccepted: UsagePermissionAcceptedUseCase,
    private readonly getValue: GetLocalStorageDataUseCase,
    private readonly loggingStore: Dependencies['LoggingStore'],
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
