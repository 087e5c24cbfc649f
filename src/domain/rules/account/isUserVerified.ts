import { container } from '@/core/container'
import { reportError } from '@/core/reportError'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { getEmailVerificationStatus } from '@/data/api/older/accountCalls'

/** Whether the user's e-mail address is verified; once it is, the backend isn't asked again. */
export async function isUserVerified(): Promise<boolean> {
  const storage = container.resolve('LocalStorageStore')
  try {
    if (await storage.getLocalStorageDataValue(AsyncStorageKeys.VERIFIED, false)) return true
    const { verified } = await getEmailVerificationStatus()
    await storage.setLocalStorageValue(AsyncStorageKeys.VERIFIED, verified)
    return verified
  } catch (error) {
    reportError('Could not get app user during isUserVerified', error)
    throw error
  }
}
