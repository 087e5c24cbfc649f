/*
 * Sends the account calls of the older client: sign-in, registration, password and mail address.
 * `get` and `post` add the user's token, while the variants with `getHeadersWithoutToken` serve
 * calls that must work without one. The client has checked the status before an answer arrives
 * here, so a refusal has already thrown, except for a blocked user's 403, which comes back like a
 * normal answer.
 */
import { firstValueFrom } from 'rxjs'
import { AuthResponse, EmailVerificationStatus, ProfileData } from '@/core/backendRecords'
import { container } from '@/core/container'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { Answer } from '../answerCache'
import { decode } from './answers'
import { get, getWith, isGood, post, postWith, store } from './client'
import { getHeadersWithoutToken } from './headers'
import { ROUTES } from './routes'

export async function registerUser(name: string, gender: string, birthDate: string): Promise<void> {
  await post(ROUTES.REGISTER_USER, { name, gender, birthDate })
}

/**
 * Without a token, the user is named by the stored id that goes into `X-User-Uuid`.
 */
export async function getEmailVerificationStatus(): Promise<EmailVerificationStatus> {
  return decode(EmailVerificationStatus, await getWith(await getHeadersWithoutToken(), ROUTES.EMAIL_VERIFIED))
}

export async function anonymizeUser(): Promise<void> {
  await get(ROUTES.ANONYMIZE_USER)
}

export const authCreate = () => signIn(ROUTES.AUTH_CREATE)
export const authEmail = (email: string, password: string) => signIn(ROUTES.AUTH_EMAIL, { email, password })
export const authFacebook = (token: string) => signIn(ROUTES.AUTH_FACEBOOK, { token })
export const authGoogle = (token: string) => signIn(ROUTES.AUTH_GOOGLE, { token })

/**
 * The tokens are stored before they are returned, so a caller can go on with calls that need them.
 * If the answer doesn't decode, nothing is stored.
 */
async function signIn(address: string, credentials?: object): Promise<AuthResponse> {
  const tokens = decode(AuthResponse, await postWith(await getHeadersWithoutToken(), address, credentials))
  await firstValueFrom(container.resolve('AuthenticationRepository').saveSignIn(tokens))
  return tokens
}

/** Signs the user out: the old tokens end with the old password. */
export async function changePassword(oldPassword: string, newPassword: string): Promise<void> {
  await forgetTokensAfter(await post(ROUTES.CHANGE_PASSWORD, { oldPassword, newPassword }))
}

export async function resetPassword(): Promise<void> {
  await forgetTokensAfter(await postWith(await getHeadersWithoutToken(), ROUTES.RESET_PASSWORD))
}

/**
 * The status has to be looked at again: a blocked user's refusal doesn't throw, and without this
 * check it would sign out somebody whose password is still the old one.
 */
async function forgetTokensAfter(answer: Answer) {
  if (isGood(answer)) await store({ [AsyncStorageKeys.TOKEN]: '', [AsyncStorageKeys.REFRESH_TOKEN]: '' })
}

export async function checkIfEmailDisposable(email: string): Promise<void> {
  await post(ROUTES.CHECK_MAIL, { email })
}

export async function editUserEmail(email: string): Promise<ProfileData> {
  return decode(ProfileData, await post(ROUTES.EDIT_USER, { email }))
}

export async function resendEmailVerification(): Promise<void> {
  await post(ROUTES.RESEND_VERIFICATION)
}

export async function sendPushwooshId(hwid: string): Promise<void> {
  await post(ROUTES.PUSHWOOSH_ID, { hwid })
}
