/*
 * Gives the push service an e-mail address; SendEmailToPushWooshUseCase decides whether it may.
 */
import type { CRMRepository } from '@/data/repositories/CRMRepository'

export class SetEmailAddressPushWooshUseCase {
  static readonly needs = ['PushWooshRepository'] as const

  constructor(private readonly crm: CRMRepository) {}

  call({ email }: { email: string }) {
    return this.crm.setEmailAddress(email)
  }
}
