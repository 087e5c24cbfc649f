/*
 * Passes the question for the Tidio contact data on to the support source and returns its answer
 * unchanged.
 */
import type { Contract } from '@/util/streams'
import type { SupportDataSource } from '../sources/SupportDataSource'

export class SupportRepositoryImpl {
  static readonly needs = ['SupportDataSource'] as const

  constructor(private readonly remote: SupportDataSource) {}

  getTidioContactProps = () => this.remote.getTidioContactProps()
}

export type SupportRepository = Contract<SupportRepositoryImpl>
