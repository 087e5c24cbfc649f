/*
 * Fetches the partner games in three steps: the readiness check, the terms, then the repository's
 * list. An error in one step ends the stream before the next is run.
 */
import { defer, firstValueFrom, switchMap } from 'rxjs'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import type { CheckIsInitializedUseCase } from './CheckIsInitializedUseCase'
import { fetchWhenInitialized } from './fetchWhenInitialized'

export class GetOfferwallAppsUseCase {
  static readonly needs = ['OfferwallRepository', 'CheckIsInitializedUseCase'] as const

  constructor(
    private readonly offerwall: OfferwallRepository,
    private readonly checkIsInitialized: CheckIsInitializedUseCase,
  ) {}

  call() {
    // defer turns the promise of confirmTos into a stream that starts on subscription.
    return fetchWhenInitialized(this.checkIsInitialized, () =>
      defer(() => this.confirmTos()).pipe(switchMap(() => this.offerwall.fetchPartnerApps())),
    )
  }

  /** The SDK may have lost an acceptance that the app remembers: it is told again. */
  private async confirmTos() {
    if (await firstValueFrom(this.offerwall.hasTosAccepted())) return
    // Neither the SDK nor the phone knows of an acceptance, so the list must not be fetched.
    if (!(await firstValueFrom(this.offerwall.hasAGBAcceptedLocally()))) throw new Error('User has not accepted tos')
    await firstValueFrom(this.offerwall.setTosAccepted())
  }
}
