/*
 * Sends the account requests for sign-in, token renewal, e-mail address and password to the
 * backend. Each method builds one request on the injected provider and pipes the answer through
 * body(), so that callers deal with the content and not with the whole response. Nothing is kept
 * here: what an AuthResponse brings is for the caller to store, and the headers of a token renewal
 * have to come from the caller as well.
 */
import type { AuthResponse, EmailVerificationStatus } from '@/core/backendRecords'
import type { Contract } from '@/util/streams'
import { pathTo } from '../api/pathTo'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'

export interface EmailCredentials {
  email: string
  password: string
}

/** What the e-mail account operations answer; the app looks at the status alone. */
interface AccountAnswer {
  status?: number
}

export class AuthenticationDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  checkEmailVerificationStatus = () => this.api.get<EmailVerificationStatus>('/auth/v1/email/verified').pipe(body())
  changeEmail = (change: object) => this.api.post<AccountAnswer>('/email/change', change).pipe(body())
  /** The one request that goes out without a token: its answer is the first one. */
  createUser = (uuid: string) =>
    this.api.post<AuthResponse>('/auth/v1/create', {}, { 'X-User-Uuid': uuid }, false).pipe(body())
  /**
   * The body is empty, so whatever identifies the session has to be in the headers passed in.
   */
  refreshToken = (headers: Record<string, string>) =>
    this.api.post<AuthResponse>('/auth/v1/refresh-token', {}, headers).pipe(body())
  validateEmail = (address: { email: string }) => this.api.post<AccountAnswer>('/email/validate', address).pipe(body())
  /**
   * Carries no password, neither the old nor the new one; the same holds for resetPassword.
   */
  changePassword = () => this.api.post<AccountAnswer>('/email/change-password', {}).pipe(body())
  resetPassword = () => this.api.post<AccountAnswer>('/email/reset-password', {}).pipe(body())
  resendVerificationEmail = () => this.api.post<AccountAnswer>('/auth/v1/email/resend-verification', null).pipe(body())
  /**
   * The provider is the first part of the path: "facebook" posts the credentials to
   * /facebook/login.
   */
  signInFederated = (credentials: object, provider: string) =>
    this.api.post<AuthResponse>(pathTo`/${provider}/login`, credentials).pipe(body())
  signInEmail = (credentials: EmailCredentials) => this.api.post<AuthResponse>('/email/login', credentials).pipe(body())
}

export type AuthenticationDataSource = Contract<AuthenticationDataSourceImpl>
