/*
 * Collects the header fields of a backend call from the device, the settings, the storage and the
 * token. `getHeaders` is the way for a signed-in user: it lets the token be renewed, reads it and
 * adds it to the fields that `getHeadersWithoutToken` gathers. The user id in the token wins over
 * the stored one, which is corrected on the way.
 */
import { jwtDecode } from 'jwt-decode'
import { firstValueFrom } from 'rxjs'
import { container } from '@/core/container'
import { reportError } from '@/core/reportError'
import { settings } from '@/core/settings'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { getAdvertiserId, getTestGroupId } from '../attribution'

export type HeaderFields = Record<string, string>

const JSON_TYPE = 'application/json'

export async function getHeaders(): Promise<HeaderFields> {
  // Has to come before the token is read, or the call would leave with the one about to end.
  await container.resolve('TokenRenewal').renewIfAboutToEnd()
  return getNewHeaders(JSON_TYPE, await readStored(AsyncStorageKeys.TOKEN))
}

/** Fails for a token that can't be read, so that nothing is sent without a user. */
export async function getNewHeaders(contentType: string, token: string): Promise<HeaderFields> {
  // The `Bearer ` in front does no harm, as only the part between the dots is decoded. The
  // signature isn't checked here.
  const { sub } = jwtDecode(token)
  return { Authorization: token, ...(await getHeadersWithoutToken(contentType, sub)) }
}

export async function getHeadersWithoutToken(contentType = JSON_TYPE, userUuid?: string): Promise<HeaderFields> {
  const device = container.resolve('NativeDeviceDataSource')
  return {
    'Content-Type': contentType,
    'X-App-Id': await firstValueFrom(device.getAppId()),
    'X-Advertiser-Id': await getAdvertiserId(),
    'X-App-Version': settings.VERSION_CODE,
    'X-User-Uuid': await correctUserId(userUuid),
    'X-Locale': await firstValueFrom(device.getDeviceLocale()),
    'X-Device-Id': await firstValueFrom(device.getAndroidId()),
    'X-Bundle-Version': await readStored(AsyncStorageKeys.BUNDLE_VERSION),
    'X-Test-Group-Id': String(await getTestGroup()),
  }
}

/** The stored user id, which gives way to that of the token. */
async function correctUserId(userUuid?: string): Promise<string> {
  const stored = await readStored(AsyncStorageKeys.USER_ID)
  // Without a token, or with nothing stored, the stored value stays as it is. With
  // 'somebody-before' stored and 'test-user' in the token, the storage is overwritten and
  // 'test-user' is sent.
  if (!stored || !userUuid || stored === userUuid) return stored
  await container.resolve('LocalStorageStore').setLocalStorageValue(AsyncStorageKeys.USER_ID, userUuid)
  return userUuid
}

async function getTestGroup(): Promise<number> {
  try {
    return await getTestGroupId()
  } catch (error) {
    // The group isn't worth a failed call: the error is reported and the header says 0.
    reportError('Could not get test group', error)
    return 0
  }
}

function readStored(key: AsyncStorageKeys): Promise<string> {
  return container.resolve('LocalStorageStore').getLocalStorageDataValue(key, '')
}
