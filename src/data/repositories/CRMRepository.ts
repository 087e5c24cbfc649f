/*
 * Forwards push registration, tags, events and user details to the CRM source and returns its
 * answers unchanged. Nothing is stored or queued here, so a call made before initialize goes to
 * the source just the same.
 */
import type { PushTags } from '@/platform/marketing'
import type { Contract } from '@/util/streams'
import type { CRMDataSource } from '../sources/CRMDataSource'

export class CRMRepositoryImpl {
  static readonly needs = ['CRMDataSource'] as const

  constructor(private readonly crm: CRMDataSource) {}

  initialize = (appId: string, projectNumber: string) => this.crm.initialize(appId, projectNumber)
  register = () => this.crm.register()
  unregister = () => this.crm.unregister()
  setTags = (tags: PushTags) => this.crm.setTags(tags)
  postEvent = (event: string, attributes?: Record<string, string>) => this.crm.postEvent(event, attributes)
  getPushToken = () => this.crm.getPushToken()
  setUserId = (userId: string) => this.crm.setUserId(userId)
  setEmailAddress = (email: string) => this.crm.setEmailAddress(email)
}

export type CRMRepository = Contract<CRMRepositoryImpl>
