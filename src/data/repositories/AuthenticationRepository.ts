/*
 * Signs users in, renews their tokens and keeps these on the phone. Remote answers are narrowed on
 * the way: a sign-in becomes an AuthenticationResult or an error, a plain request becomes a
 * boolean. Getting a sign-in and storing it are separate steps here, so a caller that wants to
 * keep one passes it to saveSignIn.
 */
import { defer, forkJoin, map, type OperatorFunction, switchMap } from 'rxjs'
import type { AuthResponse } from '@/core/backendRecords'
import type { Contract } from '@/util/streams'
import type { TokenRenewal } from '../api/TokenRenewal'
import { extractUuidFromToken, isSignIn, toStoredTokens } from '../api/tokens'
import type { AsyncDataSource } from '../sources/AsyncDataSource'
import type { AuthenticationDataSource, EmailCredentials } from '../sources/AuthenticationDataSource'
import type { UserData } from '../UserData'

export interface AuthenticationResult {
  isUserAlreadyLoggedIn: boolean
  accessToken: string
  refreshToken: string
}

export class AuthenticationRepositoryImpl {
  /**
   * The names stand in the order of the constructor's parameters; change both together.
   */
  static readonly needs = [
    'LocalAsyncDataSource',
    'RemoteAuthenticationDataSource',
    'TokenRenewal',
    'UserData',
  ] as const

  constructor(
    private readonly storage: AsyncDataSource,
    private readonly remote: AuthenticationDataSource,
    private readonly renewal: TokenRenewal,
    private readonly userData: UserData,
  ) {}

  /** Whether the stored sign-in could be renewed; if not, the backend has refused it, and it is forgotten. */
  renewTokens = () => defer(() => this.renewal.renew())
  /**
   * The caller supplies the headers, and the new tokens are only returned; nothing is written to
   * storage at this point.
   */
  refreshToken = (headers: Record<string, string>) => this.remote.refreshToken(headers).pipe(toResult())
  validateEmail = (email: string) => this.remote.validateEmail({ email }).pipe(toSuccess())
  checkEmailVerificationStatus = () =>
    this.remote.checkEmailVerificationStatus().pipe(map(({ verified }) => ({ verified })))
  changePassword = () => this.remote.changePassword().pipe(toSuccess())
  resetPassword = () => this.remote.resetPassword().pipe(toSuccess())
  resendVerificationEmail = () => this.remote.resendVerificationEmail().pipe(toSuccess())
  /** Makes nobody whose tokens the phone couldn't keep: each start would leave another account behind. */
  createUser = (uuid: string) =>
    this.storage.proveRoomForTokens().pipe(
      switchMap(() => this.remote.createUser(uuid)),
      toResult(),
    )
  signInFederated = (credentials: object, provider: string) =>
    this.remote.signInFederated(credentials, provider).pipe(toResult())
  signInEmail = (credentials: EmailCredentials) => this.remote.signInEmail(credentials).pipe(toResult())
  /** Keeps both tokens, and nothing of another user who was here before. */
  saveSignIn = (signIn: AuthResponse) =>
    defer(() => this.userData.makeWayFor(extractUuidFromToken(signIn.accessToken))).pipe(
      switchMap(() => forkJoin(toStoredTokens(signIn).map(([key, text]) => this.saveToken(key, text)))),
    )
  getToken = (key: string) => this.storage.getString(key)
  /**
   * Writes one entry only. saveSignIn calls it for each token, after the way has been made for the
   * new user, so that clearing can't hit the fresh tokens.
   */
  saveToken = (key: string, value: string) => this.storage.saveString(key, value)
}

export type AuthenticationRepository = Contract<AuthenticationRepositoryImpl>

/**
 * Only status 200 counts as success: 204, a missing status or no answer at all gives false. A
 * failed request stays an error and doesn't become false.
 */
function toSuccess(): OperatorFunction<{ status?: number } | undefined, boolean> {
  return map(answer => answer?.status === 200)
}

/**
 * Throws inside map, so an answer without tokens fails the stream instead of passing on a
 * half-filled result. The isUserAlreadyLoggedIn flag is false for every sign-in that comes through
 * here.
 */
function toResult(): OperatorFunction<AuthResponse, AuthenticationResult> {
  return map(answer => {
    if (!isSignIn(answer)) throw new Error('The sign-in brought no tokens')
    return { isUserAlreadyLoggedIn: false, accessToken: answer.accessToken, refreshToken: answer.refreshToken }
  })
}
