/*
 * Asks the support repository for the Tidio contact properties and returns its answer unchanged.
 */
import type { SupportRepository } from '@/data/repositories/SupportRepository'

export class GetTidioContactPropsUseCase {
  static readonly needs = ['SupportRepository'] as const

  constructor(private readonly support: SupportRepository) {}

  call() {
    return this.support.getTidioContactProps()
  }
}
