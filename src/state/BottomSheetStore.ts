import { makeAutoObservable, observableRef } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { BottomSheetTimeout } from '@/core/BottomSheetTimeout'
import type { AdvancePlusEvent, PartnerApp } from '@/core/partnerApp'
import { PayoutType } from '@/util/payout/payoutTypes'
import type { SentPayout } from '@/util/payout/sentPayouts'

/** A task of a game that pays a bonus for a while. */
export interface BoostedTaskInfo {
  event: AdvancePlusEvent
  rewardAmount: number
  timeLeftInS: number
  isActiveTask: boolean
  isAppInstalled: boolean
}

/** What a content is given to show. */
export interface BottomSheetPayload {
  /** Why a payout failed. */
  errorMessage?: string
  /** The payout that was made. */
  payout?: SentPayout
  /** The address that is to be verified. */
  email?: string
  /** Whether the user came to the e-mail collector from the profile. */
  fromProfile?: boolean
  /** The expired game that is to be removed. */
  appName?: string
  appIconUrl?: string
  packageName?: string
  /** What has just come into the wallet. */
  coins?: number
  boostedTask?: BoostedTaskInfo
  /** The game whose minutes pay more. */
  boostedGame?: PartnerApp
}

export interface BottomSheetQueueEntry {
  content: BottomSheetContentState
  payload?: BottomSheetPayload | null
  providerName?: string
}

/** What the app's one bottom sheet shows now, and what it shows after that. */
export class BottomSheetStore {
  /** The sheet is closed while this is `COLLAPSED`. */
  bottomSheetContentState = BottomSheetContentState.COLLAPSED
  bottomSheetPayload: BottomSheetPayload | null = null
  queue: BottomSheetQueueEntry[] = []
  providerName: string = PayoutType.COINBASE
  /** Grows with each request: the same content asked for again is another one. */
  request = 0
  /** What the user had before them last, with the app in front. Only then do they know what it tells. */
  seen: { request: number; payload: BottomSheetPayload | null } = { request: 0, payload: null }
  backdropColor = 'transparent'
  /** The height of the open sheet, in percent of the window. */
  snapPoints = ['60%']

  constructor() {
    makeAutoObservable(this, {
      bottomSheetPayload: observableRef,
      seen: observableRef,
      // Two steps: whoever waits for a sheet to be seen hears of it before the next one comes.
      collapse: false,
    })
  }

  get isOpen(): boolean {
    return this.bottomSheetContentState !== BottomSheetContentState.COLLAPSED
  }
  get isSeen(): boolean {
    return this.isOpen && this.seen.request === this.request
  }

  /** At once, in place of what is there; what waits in the queue comes after it. */
  setBottomSheetContent(state: BottomSheetContentState) {
    this.setBottomSheetContentWithPayLoad(state)
  }

  setBottomSheetContentWithPayLoad(state: BottomSheetContentState, payload: BottomSheetPayload | null = null) {
    this.show(state)
    this.bottomSheetPayload = payload
  }

  noteSeen(request: number) {
    if (this.isOpen && request === this.request) this.seen = { request, payload: this.bottomSheetPayload }
  }

  /** At once if the sheet is closed, else when its turn comes. */
  setBottomSheetContentWithQueue(state: BottomSheetContentState, payload: BottomSheetPayload | null = null) {
    this.enqueue(state, { payload })
  }

  setBottomSheetContentWithTimeout(state: BottomSheetContentState, delayMs: number) {
    setTimeout(() => this.enqueue(state), delayMs)
  }

  setBottomSheetContentWithProvider(state: BottomSheetContentState, providerName: string) {
    setTimeout(() => this.showForProvider(state, providerName), BottomSheetTimeout.SHORT)
  }

  setBottomSheetContentWithProviderQueue(state: BottomSheetContentState, providerName: string) {
    setTimeout(() => this.enqueueForProvider(state, providerName), BottomSheetTimeout.SHORT)
  }

  /** Every content ends with this: the next one shows, or the sheet closes. Whoever puts one away has seen it. */
  collapse() {
    this.noteSeen(this.request)
    this.processQueue()
  }

  enqueue(content: BottomSheetContentState, { payload, providerName }: Omit<BottomSheetQueueEntry, 'content'> = {}) {
    // With something of its own to show, it isn't the same.
    if (!payload && this.bottomSheetContentState === content && this.queue.length === 0) return
    this.queue.push({ content, payload, providerName })
    if (!this.isOpen) this.processQueue()
  }

  /** Their turn needn't come any more. */
  removeFromQueue(contents: BottomSheetContentState[]) {
    this.queue = this.queue.filter(({ content }) => !contents.includes(content))
  }

  processQueue() {
    const next = this.queue.shift()
    if (next?.providerName) this.providerName = next.providerName
    this.setBottomSheetContentWithPayLoad(next?.content ?? BottomSheetContentState.COLLAPSED, next?.payload)
  }

  setSnapPoints(snapPoints: string[]) {
    this.snapPoints = snapPoints
  }

  setBackdropColor(color: string) {
    this.backdropColor = color
  }

  private show(state: BottomSheetContentState) {
    this.request++
    this.bottomSheetContentState = state
  }

  private showForProvider(state: BottomSheetContentState, providerName: string) {
    this.show(state)
    this.providerName = providerName
  }

  private enqueueForProvider(state: BottomSheetContentState, providerName: string) {
    this.enqueue(state, { providerName })
    this.providerName = providerName
  }
}
