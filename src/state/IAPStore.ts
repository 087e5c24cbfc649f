import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { QueueMessage } from '@/core/engagement'
import type { ILogger } from '@/core/ILogger'
import { persistFields } from '@/data/persistFields'
import type { GetIAPMessagesUseCase } from '@/domain/usecases/engagement/GetIAPMessagesUseCase'
import type { BottomSheetStore } from './BottomSheetStore'
import type { WalletStore } from './WalletStore'

/** Tells the user, one after the other, of coins that came for purchases inside partner games. */
export class IAPStore {
  static readonly needs = ['GetIAPMessagesUseCase', 'BottomSheetStore', 'WalletStore', 'Logger'] as const

  /** The first one is shown. The backend gives each only once, so they are kept until then. */
  messages: QueueMessage[] = []
  /** The user has seen the first one, though its sheet may still be open. */
  isFirstShown = false

  private readonly restored: Promise<void>

  constructor(
    private readonly getMessages: GetIAPMessagesUseCase,
    private readonly bottomSheet: BottomSheetStore,
    private readonly wallet: WalletStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable<this, 'restored'>(this, { messages: observableRef, restored: false }, { autoBind: true })
    this.restored = persistFields<IAPStore>(this, 'iapStore', ['messages', 'isFirstShown'], logger, 'IAPStore').then(
      this.processMessages,
    )
    reaction(
      () => bottomSheet.isSeen && this.isSheetOpen && this.getIapData,
      message => message && this.noteShown(),
    )
  }

  get getIapData(): QueueMessage | null {
    return this.messages[0] ?? null
  }

  private get isSheetOpen(): boolean {
    return this.bottomSheet.bottomSheetContentState === BottomSheetContentState.IAP_SUCCEEDED
  }

  /** Never fails. */
  async fetchMessages(): Promise<void> {
    try {
      await this.restored
      const messages = await firstValueFrom(this.getMessages.call())
      runInAction(() => {
        this.messages = [...this.messages, ...messages.filter(({ type }) => type === 'IAP')]
        this.processMessages()
      })
    } catch (error) {
      this.logger.error('Failed to fetch IAP messages', error)
    }
  }

  processMessages() {
    // Also when its sheet was put away without the button.
    if (this.isFirstShown && !this.isSheetOpen) this.forgetFirst()
    if (this.getIapData) this.bottomSheet.setBottomSheetContentWithQueue(BottomSheetContentState.IAP_SUCCEEDED)
  }

  onCloseBottomSheet() {
    this.bottomSheet.collapse()
    this.forgetFirst()
    this.processMessages()
  }

  private noteShown() {
    this.isFirstShown = true
    this.wallet.reloadWallet()
  }

  private forgetFirst() {
    this.messages = this.messages.slice(1)
    this.isFirstShown = false
  }
}
