/*
 * Compares the user's current group at the offerwall with the one sent last and passes it on if it
 * differs. The stored group is the only memory between two runs, so the order of reading, sending
 * and saving decides what is sent again.
 */
import { defer, firstValueFrom, type Observable } from 'rxjs'
import { getLogger } from '@/core/moduleLogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { GetAdjoeTestGroupUseCase } from '../offerwall/GetAdjoeTestGroupUseCase'
import type { GetLocalStorageDataUseCase } from '../storage/GetLocalStorageDataUseCase'
import type { SaveLocalStorageDataUseCase } from '../storage/SaveLocalStorageDataUseCase'
import type { SetExperimentVariantUseCase } from './SetExperimentVariantUseCase'

const key = AsyncStorageKeys.ADJOE_TEST_GROUP_SENT_TO_KESTRAVA

/** Tells the attribution SDK the user's test group at the offerwall, once for every change. */
export class SendAdjoeTestGroupToKestravaUseCase {
  static readonly needs = [
    'GetLocalStorageDataUseCase',
    'SaveLocalStorageDataUseCase',
    'SetExperimentVariantUseCase',
    'GetAdjoeTestGroupUseCase',
  ] as const

  constructor(
    private readonly getValue: GetLocalStorageDataUseCase,
    private readonly saveValue: SaveLocalStorageDataUseCase,
    private readonly setExperimentVariant: SetExperimentVariantUseCase,
    private readonly getAdjoeTestGroup: GetAdjoeTestGroupUseCase,
  ) {}

  /** Yields whether there was something to tell. */
  call(): Observable<boolean> {
    // Nothing is read or sent before someone subscribes, and a second subscription makes the whole
    // comparison again.
    return defer(async () => {
      const sentGroup = await firstValueFrom(this.getValue.call({ key, defaultValue: '' }))
      // Made into text to match the stored one. Group 0 becomes "0" and is sent, while null
      // becomes an empty text and counts as no group.
      const testGroup = String((await firstValueFrom(this.getAdjoeTestGroup.call())) ?? '')
      if (!testGroup || testGroup === sentGroup) return false
      getLogger().info('send adjoe test group to kestrava', { testGroup })
      await firstValueFrom(this.setExperimentVariant.call('adjoe', testGroup))
      // Saved only after the SDK took the group: if sending fails, the old value stays and the
      // next run tries again.
      await firstValueFrom(this.saveValue.call({ key, value: testGroup }))
      return true
    })
  }
}
