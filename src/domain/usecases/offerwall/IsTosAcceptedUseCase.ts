import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import { logErrors } from '@/util/streams'

export class IsTosAcceptedUseCase {
  static readonly needs = ['OfferwallRepository'] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  /** While the SDK can't say, what the phone remembers counts: no known user is to be greeted as a new one. */
  call() {
    return this.offerwall
      .hasTosAccepted()
      .pipe(logErrors('Adjoe could not say whether the terms are accepted', this.offerwall.hasAGBAcceptedLocally()))
  }
}
