/*
 * Hands the games installed on the phone to the quest source and returns its answer as it is,
 * keeping nothing in between.
 */
import type { PartnerApp } from '@/core/partnerApp'
import type { Contract } from '@/util/streams'
import type { QuestDataSource } from '../sources/QuestDataSource'

export class QuestsRepositoryImpl {
  static readonly needs = ['QuestDataSource'] as const

  constructor(private readonly remote: QuestDataSource) {}

  getQuests = (installedGames: PartnerApp[]) => this.remote.getQuests(installedGames)
}

export type QuestRepository = Contract<QuestsRepositoryImpl>
