import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'

export class IsTosAcceptedUseCase {
  static readonly needs = ['OfferwallRepository'] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  call() {
    return this.offerwall.hasTosAccepted()
  }
}
