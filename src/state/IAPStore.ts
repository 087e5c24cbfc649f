import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { QueueMessage } from '@/core/engagement'
import type { ILogger } from '@/core/ILogger'
import { MESSAGES_TTL } from '@/data/api/answerCache'
import type { GetIAPMessagesUseCase } from '@/domain/usecases/engagement/GetIAPMessagesUseCase'
import type { BottomSheetStore } from './BottomSheetStore'

/** Tells the user, one after the other, of coins that came for purchases inside partner games. */
export class IAPStore {
  static readonly needs = ['GetIAPMessagesUseCase', 'BottomSheetStore', 'Logger'] as const

  /** The first one is shown. */
  messages: QueueMessage[] = []

  private lastAnswer = { text: '', at: 0 }

  constructor(
    private readonly getMessages: GetIAPMessagesUseCase,
    private readonly bottomSheet: BottomSheetStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable<this, 'lastAnswer'>(this, { messages: observableRef, lastAnswer: false }, { autoBind: true })
  }

  get getIapData(): QueueMessage | null {
    return this.messages[0] ?? null
  }

  fetchMessages() {
    this.getMessages.call().subscribe({
      next: messages =>
        runInAction(() => {
          const text = JSON.stringify(messages)
          // From the cache, with messages that the user may have read by now.
          const isServedAgain = text === this.lastAnswer.text && Date.now() - this.lastAnswer.at < MESSAGES_TTL
          if (!isServedAgain) {
            this.lastAnswer = { text, at: Date.now() }
            this.messages = messages
          }
          this.processMessages()
        }),
      error: error => this.logger.error('Failed to fetch IAP messages', error),
    })
  }

  processMessages() {
    if (this.getIapData?.type === 'IAP') {
      this.bottomSheet.setBottomSheetContentWithQueue(BottomSheetContentState.IAP_SUCCEEDED)
    }
  }

  /** The user has read the first message. */
  onCloseBottomSheet() {
    this.bottomSheet.collapse()
    this.messages = this.messages.slice(1)
    this.processMessages()
  }
}
