/*
 * Asks the backend for quests, describing the partner games on the phone in the request. Only the
 * fields picked here are sent, not the whole PartnerApp.
 */
import type { Quest } from '@/core/engagement'
import { CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { checkIfIapEventAvailableSync } from '@/util/games/cashback'
import type { Contract } from '@/util/streams'
import { list, type RxRemoteProvider } from '../api/RxAxiosProvider'

export class QuestDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /** The quests that fit the partner games on the phone. */
  getQuests(installedGames: PartnerApp[]) {
    // Without games this is { installQuestAvailable: false, installedApps: [] }, and the request
    // still goes out. A game whose campaign type is missing or empty counts as
    // CAMPAIGN_TYPE_PLAYTIME, and one without an advancePlusConfig sends an empty list of
    // sequential events.
    const request = {
      installQuestAvailable: installedGames.length > 0,
      installedApps: installedGames.map(game => ({
        campaignType: game.campaignType || CAMPAIGN_TYPE_PLAYTIME,
        packageId: game.packageName,
        name: game.name,
        iapAvailable: checkIfIapEventAvailableSync(game),
        sequentialEvents: game.advancePlusConfig?.sequentialEvents ?? [],
      })),
    }
    return this.api.post<Quest[]>('/game-quest/v2/quests', request).pipe(list())
  }
}

export type QuestDataSource = Contract<QuestDataSourceImpl>
