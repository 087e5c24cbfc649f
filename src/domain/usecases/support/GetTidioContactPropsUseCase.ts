import { AppDependencies } from '@/core/AppDependencies'
import type { SupportRepository } from '@/data/repositories/SupportRepository'

export class GetTidioContactPropsUseCase {
  static readonly needs = [AppDependencies.SupportRepository] as const

  constructor(private readonly support: SupportRepository) {}

  call() {
    return this.support.getTidioContactProps()
  }
}
