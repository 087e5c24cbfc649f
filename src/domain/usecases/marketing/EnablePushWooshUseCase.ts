/*
 * Reads the user's id and test group, then takes the push service through its set-up one step at a
 * time: initialize, name the user, register the phone, tag the test group. Each step is a use case
 * of its own, and each waits for the first value of the one before.
 */
import { defer, firstValueFrom, type Observable } from 'rxjs'
import { getLogger } from '@/core/moduleLogger'
import { settings } from '@/core/settings'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { GetAttributionTestGroupUseCase } from '../attribution/GetAttributionTestGroupUseCase'
import type { GetLocalStorageDataUseCase } from '../storage/GetLocalStorageDataUseCase'
import type { InitPushWooshUseCase } from './InitPushWooshUseCase'
import type { RegisterPushWooshUseCase } from './RegisterPushWooshUseCase'
import type { SetTestGroupIdPushWooshUseCase } from './SetTestGroupIdPushWooshUseCase'
import type { SetUserIdPushWooshUseCase } from './SetUserIdPushWooshUseCase'

/** Lets push messages come, and tells their service whom they are for. */
export class EnablePushWooshUseCase {
  /**
   * Listed in the order of the constructor's parameters; change both together.
   */
  static readonly needs = [
    'GetLocalStorageDataUseCase',
    'GetAttributionTestGroupUseCase',
    'InitPushWooshUseCase',
    'SetUserIdPushWooshUseCase',
    'RegisterPushWooshUseCase',
    'SetTestGroupIdPushWooshUseCase',
  ] as const

  constructor(
    private readonly getValue: GetLocalStorageDataUseCase,
    private readonly getTestGroup: GetAttributionTestGroupUseCase,
    private readonly init: InitPushWooshUseCase,
    private readonly setUserId: SetUserIdPushWooshUseCase,
    private readonly register: RegisterPushWooshUseCase,
    private readonly setTestGroupId: SetTestGroupIdPushWooshUseCase,
  ) {}

  /** Yields true once all is set. */
  call(): Observable<boolean> {
    return defer(async () => {
      // Both values are read before the service is touched, so a failed read leaves it as it was.
      const userId = await firstValueFrom(this.getValue.call({ key: AsyncStorageKeys.USER_ID, defaultValue: '' }))
      const testGroupId = await firstValueFrom(this.getTestGroup.call())
      const { PUSHWOOSH_APP_ID: appId, FIREBASE_SENDER_ID: projectNumber } = settings
      await firstValueFrom(this.init.call({ appId, projectNumber }))
      await firstValueFrom(this.setUserId.call({ userId }))
      // A step that fails, or completes without a value, rejects here and skips the rest: without
      // registration, the test group isn't sent.
      await firstValueFrom(this.register.call())
      getLogger().info('Got push token')
      await firstValueFrom(this.setTestGroupId.call({ testGroupId }))
      return true
    })
  }
}
