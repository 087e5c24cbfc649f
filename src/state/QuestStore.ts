import { makeAutoObservable, observableRef } from 'mobx'
import { from, map, type Observable, of, switchMap, take, tap } from 'rxjs'
import { isQuestTaskCompletedMessage, MessageQueueChannel, type Quest, type QueueMessage } from '@/core/engagement'
import type { ILogger } from '@/core/ILogger'
import { persistFields } from '@/data/persistFields'
import type { GetMessagesUseCase } from '@/domain/usecases/engagement/GetMessagesUseCase'
import type { GetQuestUseCase } from '@/domain/usecases/engagement/GetQuestUseCase'
import { getImageUrlFromAppId } from '@/util/engagement/quests'
import { isBelowPayoutLevel } from '@/util/payout/accountLevels'
import { RequestStatus } from '@/util/requestStatus'
import { logErrors } from '@/util/streams'
import type { AccountLevelStore } from './AccountLevelStore'
import type { InstalledAppsStore } from './InstalledAppsStore'
import { SharedLoad } from './SharedLoad'
import type { UsageStore } from './UsageStore'
import type { WalletStore } from './WalletStore'

/** With the picture of its game, if it is about one: empty where the game isn't installed. */
export type IllustratedQuest = Quest & { imageUrl?: string }

/** The user's daily quests: small tasks with a reward each. */
export class QuestStore {
  static readonly needs = [
    'GetQuestUseCase',
    'GetMessagesUseCase',
    'AccountLevelStore',
    'InstalledAppsStore',
    'UsageStore',
    'WalletStore',
    'Logger',
  ] as const

  questData: IllustratedQuest[] = []
  messagesData: QueueMessage[] = []
  /** As the last load found it. */
  questsUnlocked = false
  hadQuestsUnlockedBefore = false
  /** How far the quests are; their messages may still be under way. */
  loading = RequestStatus.NONE
  completedAllTasks = false
  shownTutorialScreen = false
  /** The end of the last load that didn't fail, in milliseconds since 1970. */
  questsCachedAt = 0
  lastInstalledAppsCount = 0
  readonly CACHE_VALIDITY_MS = 300_000
  /** What a user is promised who has no quests yet. */
  readonly TOTAL_QUEST_REWARD = 61_000

  private readonly questLoad = new SharedLoad()

  constructor(
    private readonly getQuests: GetQuestUseCase,
    private readonly getMessages: GetMessagesUseCase,
    private readonly accountLevels: AccountLevelStore,
    private readonly games: InstalledAppsStore,
    private readonly usage: UsageStore,
    private readonly wallet: WalletStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this, { questData: observableRef, messagesData: observableRef })
    persistFields(this, 'questStore', ['shownTutorialScreen', 'messagesData', 'hadQuestsUnlockedBefore'], logger)
  }

  get quests() {
    return this.questData
  }
  get messages() {
    return this.messagesData
  }
  get loadedQuests() {
    return this.questLoad.hasLoaded
  }
  get hasLoadedQuests() {
    return this.loadedQuests
  }
  get isQuestsUnlocked() {
    return this.questsUnlocked || this.hadQuestsUnlockedBefore
  }
  get isLoading() {
    return this.loading === RequestStatus.LOADING
  }
  get hasCompletedAllTasks() {
    return this.completedAllTasks
  }
  get hasShownTutorialScreen() {
    return this.shownTutorialScreen
  }
  set setTutorialScreenShown(isShown: boolean) {
    this.shownTutorialScreen = isShown
  }

  private get isBelowBronze() {
    return isBelowPayoutLevel(this.accountLevels.accountLevel, 'bronze')
  }

  /** Doesn't wait for the quests, and never fails. */
  async loadQuest(): Promise<void> {
    if (this.isCacheValid()) return this.processMessages()
    if (this.isLoading) return
    this.questLoad.reset()
    this.loading = RequestStatus.LOADING
    this.questLoad.run(
      () => this.fetch(),
      () => this.finish(RequestStatus.SUCCESSFUL),
      error => {
        this.logger.error('Failed to load quests', error)
        this.finish(RequestStatus.FAILURE)
      },
    )
  }

  isCacheValid(): boolean {
    return (
      this.loadedQuests &&
      (this.questsUnlocked || this.isBelowBronze) &&
      this.games.installedApps.length === this.lastInstalledAppsCount &&
      Date.now() - this.questsCachedAt < this.CACHE_VALIDITY_MS
    )
  }

  /** For an app that goes to the background: the next load asks anew. */
  resetLoadingState() {
    this.questLoad.reset()
    this.loading = RequestStatus.NONE
  }

  setStateAtOnce(isUnlocked: boolean, quests: Quest[], messages: QueueMessage[]) {
    this.questData = quests.map(quest =>
      quest.appId ? { ...quest, imageUrl: getImageUrlFromAppId(this.games.installedApps, quest.appId) } : quest,
    )
    this.questsUnlocked = isUnlocked
    if (isUnlocked) this.hadQuestsUnlockedBefore = true
    this.messagesData = [...this.messagesData, ...messages]
    this.completedAllTasks = quests.length > 0 && quests.every(({ completed }) => completed)
  }

  /** No message opens a sheet: the one for completed quests shows nothing, and would keep all others waiting. */
  processMessages() {
    this.messagesData = []
  }

  /** The first completed quest that the user hasn't been told of, with all that it paid. */
  getNextQuestTaskCompletionBottomSheetData() {
    const quests = this.messagesData.filter(isQuestTaskCompletedMessage).flatMap(({ quest }) => quest ?? [])
    if (quests.length === 0) return undefined
    const questId = quests[0].id
    const totalReward = quests.reduce((sum, { id, reward }) => (id === questId ? sum + reward.amount : sum), 0)
    return { questId, totalReward }
  }

  onShownTaskCompletedBottomSheet(questId: string) {
    this.dismissAllTaskCompletionMessagesForQuest(questId)
  }

  onClosedTaskCompletionBottomSheet(questId: string) {
    this.dismissAllTaskCompletionMessagesForQuest(questId)
    this.processMessages()
  }

  dismissAllTaskCompletionMessagesForQuest(questId: string) {
    this.messagesData = this.messagesData.filter(
      message => !isQuestTaskCompletedMessage(message) || message.quest?.id !== questId,
    )
  }

  /** With all others of its type. */
  dismissMessage({ type }: QueueMessage) {
    this.messagesData = this.messagesData.filter(message => message.type !== type)
  }

  private fetch(): Observable<void> {
    if (this.isBelowBronze) return of(this.setStateAtOnce(false, [], []))
    return from(Promise.all([this.games.refreshInstalledApps(), this.usage.reportPlay()])).pipe(
      switchMap(() => this.getQuests.call(this.games.installedApps)),
      take(1),
      tap(quests => this.show(quests)),
      switchMap(quests => this.fetchMessages().pipe(map(messages => this.setStateAtOnce(true, quests, messages)))),
    )
  }

  /** A completed quest has paid its coins by then. */
  private fetchMessages(): Observable<QueueMessage[]> {
    return this.getMessages.call(MessageQueueChannel.DAILY_QUESTS).pipe(
      take(1),
      tap(messages => messages.some(isQuestTaskCompletedMessage) && this.wallet.reloadWallet()),
      logErrors('Failed to load messages', of([])),
    )
  }

  /** Without waiting for the messages. */
  private show(quests: Quest[]) {
    this.setStateAtOnce(true, quests, [])
    this.loading = RequestStatus.SUCCESSFUL
    this.questLoad.setHasLoaded(true)
  }

  private finish(status: RequestStatus) {
    this.questLoad.setHasLoaded(true)
    this.loading = status
    if (status !== RequestStatus.FAILURE) {
      this.questsCachedAt = Date.now()
      this.lastInstalledAppsCount = this.games.installedApps.length
    }
    this.processMessages()
  }
}
