/*
 * Judges an answer in two steps. The client runs `checkStatus` on it first, which may open a
 * dialog or mark the user as logged out; the caller then has `decode` read the text by a codec.
 * Both report trouble as a `NetworkError` with a `code`.
 */
import { isLeft } from 'fp-ts/Either'
import type { Type } from 'io-ts'
import { NetworkErrorCodeMapping, NetworkErrorMessageMapping } from '@/core/backendErrorCodes'
import { describeValidationErrors } from '@/core/backendRecords'
import { container } from '@/core/container'
import { NetworkError } from '@/core/NetworkError'
import { type BackendErrorBody, isBackendError } from '@/core/RxAxiosProviderException'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { showFraudDialog } from '../../showFraudDialog'
import type { Answer } from '../answerCache'
import { showServerUnavailableDialog, showUpdateDialog } from './dialogs'

/**
 * For these the body is read for the backend's reason. Other statuses show the server dialog, even
 * a 201.
 */
const EXPLAINED_STATUSES = [400, 401, 403, 429]

/**
 * Fails for every status but 200, with one exception: a user whom the backend blocks is told so, and the call goes on
 * with the refusal as its answer.
 */
export async function checkStatus({ status, text }: Answer): Promise<void> {
  if (status === 200) return
  if (!EXPLAINED_STATUSES.includes(status)) {
    showServerUnavailableDialog()
    throw Object.assign(new NetworkError(NetworkErrorMessageMapping.GENERIC_ERROR), { code: status })
  }
  const body: BackendErrorBody = JSON.parse(text)
  if (status === 401 && isBackendError(body)) {
    await container.resolve('LocalStorageStore').setLocalStorageValue(AsyncStorageKeys.LOGGED_IN, false)
  }
  const { code, err, extra } = body
  // Returning skips the throw below, which is how the refusal becomes the answer. An anonymized
  // user gets no dialog and fails like the rest.
  if (status === 403 && code !== NetworkErrorCodeMapping.ERROR_USER_ANONYMIZED) return showFraudDialog()
  if (status === 400 && code === NetworkErrorCodeMapping.INVALID_APP_VERSION) showUpdateDialog()
  throw Object.assign(new NetworkError(err), {
    code: status,
    backendCode: code,
    details: err,
    extra: extra || undefined,
  })
}

/** The answer's record, without fields that the app doesn't know. */
export function decode<T>(codec: Type<T, unknown>, { text }: Answer): T {
  const result = codec.decode(JSON.parse(text))
  if (!isLeft(result)) return result.right
  // The code is 400 though the status was 200; `backendCode` tells this case from a real refusal.
  const details = describeValidationErrors(result.left)
  throw Object.assign(new NetworkError(details), {
    code: 400,
    backendCode: NetworkErrorCodeMapping.INVALID_RESPONSE_FROM_BACKEND,
    details,
  })
}
