import { type JwtPayload, jwtDecode } from 'jwt-decode'
import { AuthResponse } from '@/core/backendRecords'
import { AsyncStorageKeys } from '@/core/storageKeys'

const PREFIX = 'Bearer '

/** The bare token of a stored one, which begins with "Bearer ". */
export function extractToken(stored: string): string {
  return stored.startsWith(PREFIX) ? stored.slice(PREFIX.length) : stored
}

/** What to store of a sign-in, and under which key. */
export function toStoredTokens({ accessToken, refreshToken }: AuthResponse): [AsyncStorageKeys, string][] {
  return [
    [AsyncStorageKeys.REFRESH_TOKEN, PREFIX + refreshToken],
    [AsyncStorageKeys.TOKEN, PREFIX + accessToken],
  ]
}

/** The user is the token's subject. */
export function extractUuidFromToken(token: string): string | undefined {
  return readPayload(token)?.sub || undefined
}

/**
 * Whether an answer signs somebody in, and nobody but the given user. Stored, anything less would take the place of the
 * good tokens, and keep the app from starting ever after.
 */
export function isSignIn(answer: unknown, expectedUser?: string): answer is AuthResponse {
  const user = AuthResponse.is(answer) && answer.refreshToken ? extractUuidFromToken(answer.accessToken) : undefined
  return user !== undefined && (!expectedUser || user === expectedUser)
}

/** Whether the app may go on with its stored tokens. Only a refresh token that has run out, or none at all, ends them. */
export function isTokenValid(refreshToken: string): boolean {
  return refreshToken !== '' && !(secondsToLive(refreshToken) <= 0)
}

/** NaN for a token that names no end. */
export function secondsToLive(token: string, now = Date.now()): number {
  return (readPayload(token)?.exp ?? Number.NaN) - now / 1000
}

function readPayload(token: string): JwtPayload | undefined {
  try {
    return jwtDecode(extractToken(token))
  } catch {
    return undefined
  }
}
