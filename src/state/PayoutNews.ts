import { makeAutoObservable, reaction, when } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { platform } from '@/platform/platform'
import type { SentPayout } from '@/util/payout/sentPayouts'
import type { BottomSheetStore } from './BottomSheetStore'
import type { ClickOfferStore } from './ClickOfferStore'
import type { PayoutNotes } from './PayoutNotes'
import type { PayoutSheets } from './PayoutSheets'
import type { RequestedPayout } from './RequestedPayout'

/**
 * Tells users how their payouts go. They know that one was made once they have its sheet before them, or the offer that
 * may stand in for it; until then it is told again, whenever nothing else is open.
 */
export class PayoutNews {
  private isCatchingUp = false

  constructor(
    private readonly notes: PayoutNotes,
    private readonly sheets: PayoutSheets,
    private readonly bottomSheet: BottomSheetStore,
    private readonly offers: ClickOfferStore,
    /** One that runs tells of itself. */
    private readonly isPayoutRunning: () => boolean,
  ) {
    makeAutoObservable(this, {}, { autoBind: true })
    reaction(
      () => bottomSheet.seen.payload?.payout,
      payout => payout && notes.noteKnown(payout),
    )
    reaction(
      () => (this.hasRoom ? notes.news : undefined),
      payout => this.tell(payout),
      // The button that has closed a sheet may go on with a step of its own, which would put the news away unseen.
      { delay: 1 },
    )
  }

  private get hasRoom(): boolean {
    return !this.bottomSheet.isOpen && !this.offers.showOverlay && !this.isPayoutRunning()
  }

  /** Below an offer nobody would see the sheet. */
  tell(payout: SentPayout | undefined, sheet = BottomSheetContentState.PAYOUT_SUCCESS) {
    if (payout && !this.offers.showOverlay) this.sheets.show(sheet, { payout })
  }

  tellOrOffer({ id, note }: RequestedPayout) {
    if (!note || !this.offers.onPayoutRequestSuccessful(id)) return this.tell(note)
    this.sheets.closeStep()
    when(
      // An offer that goes by itself may have gone too soon.
      () => this.offers.isPayoutSeen && this.offers.showOverlayForClickOfferId === '',
      () => this.notes.noteKnown(note),
    )
  }

  /** Of one that may still be booked. */
  tellOfProgress() {
    this.sheets.closeStep()
    platform.notices.toast(i18n.t('PAYOUT_DIALOG_REQUESTED_TOAST'), 'long')
  }

  /** At each start and return: the app may have been left or ended before the wallet showed how a payout ended. */
  async catchUp(): Promise<void> {
    if (this.isCatchingUp) return
    this.isCatchingUp = true
    // A wallet that can't be read is looked at again below.
    await this.notes.settle().catch(() => {})
    await this.notes.awaitBooking(() => !this.notes.isWaiting())
    this.isCatchingUp = false
  }
}
