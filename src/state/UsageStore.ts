import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { defer, type Observable, switchMap, tap } from 'rxjs'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { ILogger } from '@/core/ILogger'
import { persistFields } from '@/data/persistFields'
import type { SendUsageEventsUseCase } from '@/domain/usecases/usage/SendUsageEventsUseCase'
import { addContextToErrors } from '@/util/streams'
import { formatGoalDuration } from '@/util/timeTexts'
import type { BottomSheetStore } from './BottomSheetStore'
import { SharedLoad } from './SharedLoad'

const DELAY = 100
/** Reports overlap by so much, so that no event falls between two of them. */
const OVERLAP = 5000

/** How long the questions that depend on a report wait for it, in milliseconds. */
const REPORT_PATIENCE = 5000

/** Why the user is asked for the usage permission, and what is logged of the answer. */
export interface UsagePermissionSheetProps {
  headline: string
  description: string
  bottomSheetShowEvent: InAppEvent
  positiveButtonShowEvent: InAppEvent
  positiveButtonClickEvent: InAppEvent
  negativeButtonShowEvent: InAppEvent
  negativeButtonClickEvent: InAppEvent
}

const NOTHING_ASKED: UsagePermissionSheetProps = {
  headline: '',
  description: '',
  bottomSheetShowEvent: QVEvents.NO_OP,
  positiveButtonShowEvent: QVEvents.NO_OP,
  positiveButtonClickEvent: QVEvents.NO_OP,
  negativeButtonShowEvent: QVEvents.NO_OP,
  negativeButtonClickEvent: QVEvents.NO_OP,
}

/** Reports to the backend when partner games were played, which streaks and quests depend on. */
export class UsageStore {
  static readonly needs = ['SendUsageEventsUseCase', 'BottomSheetStore', 'Logger'] as const

  /** Milliseconds since 1970. */
  lastSentUsageEvents: number | null = null
  usagePermissionBottomSheetProps = NOTHING_ASKED

  readonly isHydrated: Promise<void>
  private readonly reporting = new SharedLoad(REPORT_PATIENCE)

  constructor(
    private readonly sendUsageEvents: SendUsageEventsUseCase,
    private readonly bottomSheet: BottomSheetStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this, { usagePermissionBottomSheetProps: observableRef, isHydrated: false })
    this.isHydrated = persistFields<UsageStore>(this, 'appUsageStore', ['lastSentUsageEvents'], logger, 'UsageStore')
  }

  /** Covers the time since the last report that was answered; the first one begins with itself. */
  sendInstalledAppsUsageToBackend(): Observable<void> {
    const delay = new Promise(resolve => setTimeout(resolve, DELAY))
    return defer(() => Promise.all([this.isHydrated, delay])).pipe(
      switchMap(() => this.report()),
      addContextToErrors('SendUsageEventsUseCase.call'),
    )
  }

  /**
   * For who asks next how far streaks and quests are: the backend measures them by it. Never fails, as the backend has
   * older reports where this one doesn't reach it.
   */
  reportPlay(): Promise<void> {
    // The next one is another report.
    const forget = () => this.reporting.setHasLoaded(false)
    return this.reporting.run(() => this.sendInstalledAppsUsageToBackend(), forget, forget)
  }

  setUsagePermissionBottomSheetProps(props: UsagePermissionSheetProps) {
    this.usagePermissionBottomSheetProps = props
  }

  openUsagePermissionBottomSheet(props: UsagePermissionSheetProps) {
    this.setUsagePermissionBottomSheetProps(props)
    this.bottomSheet.setBottomSheetContent(BottomSheetContentState.USAGE_PERMISSION)
  }

  private report(): Observable<void> {
    const askedAt = Date.now()
    this.lastSentUsageEvents ||= askedAt
    // It lies ahead when the clock was set back since.
    const start = Math.min(this.lastSentUsageEvents, askedAt) - OVERLAP
    this.logger.debug(`sending usage for ${formatGoalDuration((askedAt - start) / 1000)}`)
    return this.sendUsageEvents.call(new Date(start)).pipe(
      tap(() =>
        runInAction(() => {
          // The report ended when it was asked for, however late its answer comes.
          this.lastSentUsageEvents = Math.min(Date.now(), askedAt + OVERLAP)
        }),
      ),
    )
  }
}
