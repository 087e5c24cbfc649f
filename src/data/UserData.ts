import { firstValueFrom } from 'rxjs'
import { FraudStatus } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { AsyncStorageKeys, OF_THE_INSTALLATION } from '@/core/storageKeys'
import { resetStores } from './persistFields'
import type { AsyncDataSource } from './sources/AsyncDataSource'

/** All that the phone knows of its user, in its storage and in the stores. */
export class UserData {
  static readonly needs = ['LocalAsyncDataSource', 'Logger'] as const

  constructor(
    private readonly storage: AsyncDataSource,
    private readonly logger: ILogger,
  ) {}

  /** Before a sign-in is saved: a new user begins with nothing of the one before, but needn't accept the terms again. */
  async makeWayFor(userId?: string): Promise<void> {
    const former = await firstValueFrom(this.storage.getString(AsyncStorageKeys.USER_ID))
    if (former && userId && former !== userId) await this.clear([...OF_THE_INSTALLATION, AsyncStorageKeys.TOS_ACCEPTED])
  }

  /**
   * The app may end at any step. Without the refresh token, which goes first, nobody is signed in any more; and as long
   * as the user's id is there, which goes last, the next sign-in clears the rest.
   */
  async clear(kept = OF_THE_INSTALLATION): Promise<void> {
    await this.remove(AsyncStorageKeys.REFRESH_TOKEN)
    const known: string[] = Object.values(AsyncStorageKeys)
    const all = new Set([...known, ...(await firstValueFrom(this.storage.getAllKeys()))])
    const staying = [...kept, AsyncStorageKeys.USER_ID]
    await Promise.all([...all].filter(key => !staying.includes(key)).map(key => this.remove(key)))
    await resetStores(kept)
    this.logger.setFraudStatus(FraudStatus.NONE)
    await this.remove(AsyncStorageKeys.USER_ID)
  }

  private remove(key: string): Promise<void> {
    return firstValueFrom(this.storage.remove(key))
  }
}
