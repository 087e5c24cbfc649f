/*
 * Checks two stored flags, the user's wish and whether the address went out before, and only then
 * sends the address and sets the second flag.
 */
import { defer, firstValueFrom, type Observable } from 'rxjs'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { GetLocalStorageDataUseCase } from '../storage/GetLocalStorageDataUseCase'
import type { SaveLocalStorageDataUseCase } from '../storage/SaveLocalStorageDataUseCase'
import type { SetEmailAddressPushWooshUseCase } from './SetEmailAddressPushWooshUseCase'

/** Tells the push service a user's address, once for every installation and only if the user wants e-mails. */
export class SendEmailToPushWooshUseCase {
  static readonly needs = [
    'GetLocalStorageDataUseCase',
    'SaveLocalStorageDataUseCase',
    'SetEmailAddressPushWooshUseCase',
  ] as const

  constructor(
    private readonly getValue: GetLocalStorageDataUseCase,
    private readonly saveValue: SaveLocalStorageDataUseCase,
    private readonly setEmail: SetEmailAddressPushWooshUseCase,
  ) {}

  call({ email }: { email: string }): Observable<void> {
    return defer(async () => {
      // Returning early still yields undefined, so a caller can't tell a skipped address from a
      // sent one, but isn't left without a value either.
      if (!(await this.isSet(AsyncStorageKeys.OPT_IN_FOR_EMAIL))) return
      if (await this.isSet(AsyncStorageKeys.EMAIL_SENT_TO_PUSHWOOSH)) return
      await firstValueFrom(this.setEmail.call({ email }))
      // Saved only after the service has taken the address: if sending fails, the flag stays unset
      // and the next call tries again.
      await firstValueFrom(this.saveValue.call({ key: AsyncStorageKeys.EMAIL_SENT_TO_PUSHWOOSH, value: true }))
    })
  }

  private isSet(key: AsyncStorageKeys): Promise<boolean> {
    // A flag that was never stored counts as false.
    return firstValueFrom(this.getValue.call({ key, defaultValue: false }))
  }
}
