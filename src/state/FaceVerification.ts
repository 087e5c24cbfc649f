/*
 * Stands before a payout and lets a user through only if their face is verified or their profile
 * needs no verification. The check method asks for the status, refreshes the profile and then
 * either passes the user or opens a sheet with the next step. From there start runs the
 * verification itself and shows how it ended. It leaves the status field alone, so a new result
 * counts once check has run again.
 */
import { makeAutoObservable } from 'mobx'
import { firstValueFrom, timeout } from 'rxjs'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { toLogTextWithCycles } from '@/core/failureText'
import type { ILogger } from '@/core/ILogger'
import type { CheckFaceVerificationStatusUseCase } from '@/domain/usecases/payout/CheckFaceVerificationStatusUseCase'
import type { StartFaceVerificationUseCase } from '@/domain/usecases/payout/StartFaceVerificationUseCase'
import { reportAlarm } from '@/util/alarms'
import { FaceVerificationStatus } from '@/util/payout/payoutTypes'
import type { LoggingStore } from './LoggingStore'
import type { PayoutSheets } from './PayoutSheets'
import type { UserStore } from './UserStore'

const { SUCCESS, REVIEW, CANCELLED, START, NOT_VERIFIED, ERROR } = FaceVerificationStatus

/** In milliseconds. A payout that waited for an SDK that never answers would keep all others out. */
const LONGEST_CHECK = 10_000

/** What a payout meets at the gate; a verified user sees nothing. */
const SHEETS: Partial<Record<FaceVerificationStatus, BottomSheetContentState>> = {
  [REVIEW]: BottomSheetContentState.FACE_VERIFICATION_REVIEW,
  [CANCELLED]: BottomSheetContentState.FACE_VERIFICATION_CANCEL,
  [START]: BottomSheetContentState.FACE_VERIFICATION_INFO,
  [NOT_VERIFIED]: BottomSheetContentState.FACE_VERIFICATION_INFO,
  [ERROR]: BottomSheetContentState.FACE_VERIFICATION_INFO,
}

/** How a verification can end, if it comes to an end at all. */
const RESULTS: Partial<Record<FaceVerificationStatus, [InAppEvent, phase: string]>> = {
  [SUCCESS]: [QVEvents.FACE_VERIFICATION_FINISH, 'finish'],
  [REVIEW]: [QVEvents.FACE_VERIFICATION_REVIEW, 'review'],
  [CANCELLED]: [QVEvents.FACE_VERIFICATION_CANCEL, 'cancel'],
}

/** Some users show their face before they are paid, so that nobody is paid as several users. */
export class FaceVerification {
  status = NOT_VERIFIED

  constructor(
    private readonly sheets: PayoutSheets,
    private readonly users: UserStore,
    private readonly logging: LoggingStore,
    private readonly checkFace: CheckFaceVerificationStatusUseCase,
    private readonly verifyFace: StartFaceVerificationUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  /** Resolves with whether the user may pass; else a sheet tells what to do. */
  async check(): Promise<boolean> {
    let status: FaceVerificationStatus
    try {
      // Without a first value within 10 seconds timeout raises an error, and the payout is refused
      // like after any other failed check.
      status = await firstValueFrom(this.checkFace.call().pipe(timeout(LONGEST_CHECK)))
    } catch (error) {
      this.logger.error('Check Face Verification Status', new Error(toLogTextWithCycles(error)))
      // A check that failed proves nothing, so an earlier success is withdrawn. Other values, such
      // as REVIEW, stay.
      if (this.status === SUCCESS) this.setStatus(NOT_VERIFIED)
      this.sheets.show(BottomSheetContentState.FACE_VERIFICATION_INFO)
      return false
    }
    // Awaited, because the next line decides on needsFV and should see the profile as it is now.
    await this.users.requestUserProfile()
    // Only an explicit false exempts the user; a missing profile or flag does not. The exemption
    // outranks the answer above: with REVIEW and needsFV false the status becomes SUCCESS and the
    // user passes.
    if (this.users.user?.needsFV === false) {
      if (status !== SUCCESS) this.logger.info('Skipping face verification')
      this.setStatus(SUCCESS)
      this.sheets.show(BottomSheetContentState.FACE_VERIFICATION_SUCCESS)
      return true
    }
    this.setStatus(status)
    // SUCCESS has no entry and opens nothing. Passing depends on the status alone, not on whether
    // a sheet was found.
    const sheet = SHEETS[status]
    if (sheet) this.sheets.show(sheet)
    return status === SUCCESS
  }

  async start(): Promise<void> {
    this.report(QVEvents.FACE_VERIFICATION_START, 'start')
    this.sheets.closeStep()
    // The current step is closed before the verification begins, and the next sheet waits for its
    // end. As verify turns failures into a sheet too, one is shown either way.
    this.sheets.show(await this.verify())
  }

  private async verify(): Promise<BottomSheetContentState> {
    try {
      const status = await firstValueFrom(this.verifyFace.call())
      // Not awaited: the profile is refreshed in the background while the result is shown.
      this.users.requestUserProfile()
      // START, NOT_VERIFIED and ERROR are no results. They are logged and end in the failure
      // sheet, like a thrown error.
      const result = RESULTS[status]
      if (result) {
        this.report(...result)
        // REVIEW and CANCELLED have sheets of their own; SUCCESS has none in SHEETS and takes the
        // one after "??".
        return SHEETS[status] ?? BottomSheetContentState.FACE_VERIFICATION_SUCCESS
      }
      this.logger.error('Could not verify face', new Error(status))
    } catch (error) {
      this.logger.error('Failed to start face verification', error)
    }
    return BottomSheetContentState.FACE_VERIFICATION_FAILED
  }

  private report(event: InAppEvent, phase: string) {
    this.logging.logInAppEvent(event)
    reportAlarm('adjoe_verify_face', phase)
  }

  /**
   * An action, so that check can set the status after its awaits.
   */
  private setStatus(status: FaceVerificationStatus) {
    this.status = status
  }
}
