/*
 * Each call builds a new GET request for the contact data; the values are typed as unknown, so a
 * reader has to check them first.
 */
import type { Contract } from '@/util/streams'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'

export class SupportDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /** What the support chat is told about the user. */
  getTidioContactProps = () => this.api.get<Record<string, unknown>>('/support/v1/tidio/contact-data').pipe(body())
}

export type SupportDataSource = Contract<SupportDataSourceImpl>
