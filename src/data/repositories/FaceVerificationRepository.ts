/*
 * Runs the face verification of the playtime SDK and translates its outcome into a status. Both
 * questions go through ask, which turns a rejected promise into a value, so callers get ERROR or
 * NOT_VERIFIED rather than a failing stream. A flag in local storage remembers a pending review
 * between the two: startVerification sets it and getStatus reads and clears it.
 */
import { catchError, defer, map, type Observable, of, switchMap, tap } from 'rxjs'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { platform } from '@/platform/platform'
import { FaceVerificationStatus } from '@/util/payout/payoutTypes'
import type { Contract } from '@/util/streams'
import type { AsyncDataSource } from '../sources/AsyncDataSource'

const { SUCCESS, REVIEW, CANCELLED, NOT_VERIFIED, ERROR } = FaceVerificationStatus

/** The SDK tells everything but a verified user by a failure. */
const STATUS_BY_CODE = new Map<string, FaceVerificationStatus>([
  ['1', SUCCESS],
  ['2', CANCELLED],
  ['7', REVIEW],
  ['8', REVIEW],
])
/**
 * A message found here wins over the remembered review: 'not_initialized' gives NOT_VERIFIED even
 * while the flag is set.
 */
const STATUS_BY_MESSAGE = new Map<string, FaceVerificationStatus>([
  ['verified', SUCCESS],
  ['pending_review', REVIEW],
  ['max_attempts_reached', REVIEW],
  ['cancelled', CANCELLED],
  ['not_initialized', NOT_VERIFIED],
])

export class FaceVerificationRepositoryImpl {
  static readonly needs = ['LocalAsyncDataSource'] as const

  constructor(private readonly storage: AsyncDataSource) {}

  startVerification(): Observable<FaceVerificationStatus> {
    return ask(
      () => platform.playtime.faceVerification(),
      ({ code }) => STATUS_BY_CODE.get(code) ?? ERROR,
    ).pipe(tap(status => status === REVIEW && this.rememberReview(true)))
  }

  /**
   * The flag is read first because the SDK may answer with a message that isn't in the map.
   * 'unknown' then gives REVIEW if the flag is set and NOT_VERIFIED if not. Only a SUCCESS seen
   * here clears the flag.
   */
  getStatus(): Observable<FaceVerificationStatus> {
    return this.storage.getBoolean(AsyncStorageKeys.FACE_VERIFICATION_IN_REVIEW).pipe(
      switchMap(isInReview =>
        ask(
          () => platform.playtime.faceVerificationStatus(),
          ({ message }) => STATUS_BY_MESSAGE.get(message) ?? (isInReview ? REVIEW : NOT_VERIFIED),
        ),
      ),
      tap(status => status === SUCCESS && this.rememberReview(false)),
    )
  }

  /** The answer doesn't wait for it. */
  private rememberReview(isInReview: boolean) {
    // The empty error handler keeps a failed write from surfacing as an unhandled error; the
    // status has already been decided.
    this.storage.saveBoolean(AsyncStorageKeys.FACE_VERIFICATION_IN_REVIEW, isInReview).subscribe({ error: () => {} })
  }
}

export type FaceVerificationRepository = Contract<FaceVerificationRepositoryImpl>

/**
 * Assumed, not checked at run time. A failure without these fields finds no entry in the maps and
 * gets the fallback status.
 */
interface SdkFailure {
  code: string
  message: string
}

/**
 * With defer, the SDK is asked anew for each subscriber, and a synchronous throw is caught like a
 * rejection.
 */
function ask(question: () => Promise<void>, toStatus: (failure: SdkFailure) => FaceVerificationStatus) {
  return defer(question).pipe(
    map(() => SUCCESS),
    catchError(failure => of(toStatus(failure))),
  )
}
