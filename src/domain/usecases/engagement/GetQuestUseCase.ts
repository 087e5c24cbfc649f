/*
 * Passes the installed games to the quest repository and hands on the quests it answers with.
 */
import type { PartnerApp } from '@/core/partnerApp'
import type { QuestRepository } from '@/data/repositories/QuestRepository'

export class GetQuestUseCase {
  static readonly needs = ['QuestRepository'] as const

  constructor(private readonly quests: QuestRepository) {}

  call(installedGames: PartnerApp[]) {
    return this.quests.getQuests(installedGames)
  }
}
