import { map, type OperatorFunction } from 'rxjs'
import { AuthResponse } from '@/core/backendRecords'
import type { Contract } from '@/util/streams'
import type { AsyncDataSource } from '../sources/AsyncDataSource'
import type { AuthenticationDataSource, EmailCredentials } from '../sources/AuthenticationDataSource'

export interface AuthenticationResult {
  isUserAlreadyLoggedIn: boolean
  accessToken: string
  refreshToken: string
}

export class AuthenticationRepositoryImpl {
  static readonly needs = ['LocalAsyncDataSource', 'RemoteAuthenticationDataSource'] as const

  constructor(
    private readonly storage: AsyncDataSource,
    private readonly remote: AuthenticationDataSource,
  ) {}

  refreshToken = (headers: Record<string, string>) => this.remote.refreshToken(headers).pipe(toResult())
  validateEmail = (email: string) => this.remote.validateEmail({ email }).pipe(toSuccess())
  checkEmailVerificationStatus = () =>
    this.remote.checkEmailVerificationStatus().pipe(map(({ verified }) => ({ verified })))
  changePassword = () => this.remote.changePassword().pipe(toSuccess())
  resetPassword = () => this.remote.resetPassword().pipe(toSuccess())
  resendVerificationEmail = () => this.remote.resendVerificationEmail().pipe(toSuccess())
  createUser = (uuid: string) => this.remote.createUser(uuid).pipe(toResult())
  signInFederated = (credentials: object, provider: string) =>
    this.remote.signInFederated(credentials, provider).pipe(toResult())
  signInEmail = (credentials: EmailCredentials) => this.remote.signInEmail(credentials).pipe(toResult())
  getToken = (key: string) => this.storage.getString(key)
  saveToken = (key: string, value: string) => this.storage.saveString(key, value)
}

export type AuthenticationRepository = Contract<AuthenticationRepositoryImpl>

function toSuccess(): OperatorFunction<{ status?: number } | undefined, boolean> {
  return map(answer => answer?.status === 200)
}

function toResult(): OperatorFunction<AuthResponse, AuthenticationResult> {
  return map(answer => {
    // Stored, a missing token would look like a signed-in user at every later start.
    if (!AuthResponse.is(answer)) throw new Error('The sign-in brought no tokens')
    return { isUserAlreadyLoggedIn: false, accessToken: answer.accessToken, refreshToken: answer.refreshToken }
  })
}
