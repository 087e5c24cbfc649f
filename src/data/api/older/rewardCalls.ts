/*
 * Reads bonus settings and payee data from the backend and claims rewards there. Amounts travel
 * through the local storage: the configuration calls save them as text, and the claim for
 * following the page reads its own amount back, so that configuration has to be fetched before the
 * claim. The payee data alone takes the guarded GET, which remembers answers for a short while and
 * refuses quick repeats.
 */
import { NetworkErrorCodeMapping, NetworkErrorMessageMapping } from '@/core/backendErrorCodes'
import { COMPLETE_PAYEE, HyperWalletUserData } from '@/core/backendRecords'
import { container } from '@/core/container'
import { NetworkError } from '@/core/NetworkError'
import { reportError } from '@/core/reportError'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { WalletEntryType } from '@/core/walletEntries'
import { checkStatus, decode } from './answers'
import { get, isGood, post, store } from './client'
import { getHeaders } from './headers'
import { executeGetRequest } from './requests'
import { ROUTES } from './routes'

interface DeviceConfig {
  affiliateRecruiter?: { amount?: number }
  affiliateUsage?: { recruiterUsageBonus?: number }
  welcomeBonus?: { amount?: number }
}

/** Stores the amounts that the referral texts name. */
export async function getDeviceConfig(): Promise<void> {
  const answer = await get(ROUTES.DEVICE_CONFIGURATION)
  // After a failed answer the amounts stored earlier stay; in a good answer, an amount that is
  // missing is stored as "0".
  if (!isGood(answer)) return
  const { affiliateRecruiter, affiliateUsage, welcomeBonus }: DeviceConfig = JSON.parse(answer.text)
  await store({
    [AsyncStorageKeys.AFFILIATE_RECRUITMENT_BONUS]: String(affiliateRecruiter?.amount ?? 0),
    [AsyncStorageKeys.AFFILIATE_RECRUITMENT_PERCENTAGE]: String(affiliateUsage?.recruiterUsageBonus ?? 0),
    [AsyncStorageKeys.AFFILIATE_START_BONUS]: String(welcomeBonus?.amount ?? 0),
  })
}

/** A payee that is complete already is answered with 201 and no data. */
export async function getHyperWalletUserData(): Promise<{ data: HyperWalletUserData; status: 200 | 201 }> {
  // Asked again within a second of the last request, this yields the 429 answer, which goes on to
  // checkStatus.
  const answer = await executeGetRequest(ROUTES.HYPER_WALLET_USER_DATA, await getHeaders())
  if (answer.status === 201) return { data: COMPLETE_PAYEE, status: 201 }
  await checkStatus(answer)
  return { data: decode(HyperWalletUserData, answer), status: 200 }
}

export async function postWelcomeBonus(): Promise<void> {
  try {
    await post(ROUTES.WELCOME_BONUS)
  } catch (error) {
    // Only a refusal with code 400 is looked into; other failures pass on unreported.
    if (!(error instanceof NetworkError) || error.code !== 400) throw error
    // A bonus received before becomes a plain Error with its own message and is not reported. The
    // other two cases are reported, and the caller still gets the NetworkError.
    if (error.backendCode === NetworkErrorCodeMapping.WELCOME_BONUS_RECEIVED) {
      throw new Error(NetworkErrorMessageMapping.WELCOME_BONUS_GOT_ALREADY)
    }
    if (error.backendCode === NetworkErrorCodeMapping.NO_COUNTRY_CONFIG_FOUND) {
      reportError('Welcome bonus not configured for country')
    } else {
      reportError('Error during post welcome bonus', error)
    }
    throw error
  }
}

/** The reward for following the app's page, or the empty text when there is none. */
export async function getFacebookFollowConfig(): Promise<number | string> {
  const answer = await get(ROUTES.FOLLOW_FACEBOOK_REWARD_CONFIGURATION)
  if (!isGood(answer)) return 'Network error occurred'
  const { followBonusFaceBook }: { followBonusFaceBook?: number | null } = JSON.parse(answer.text)
  // A reward of 0 is not "none": it is stored as "0" and returned. Without a reward, an amount
  // stored earlier stays.
  if (followBonusFaceBook == null) return ''
  await store({ [AsyncStorageKeys.FB_FOLLOW_REWARD]: String(followBonusFaceBook) })
  return followBonusFaceBook
}

export async function postFaceBookFollowReward(): Promise<void> {
  const storage = container.resolve('LocalStorageStore')
  const reward = await storage.getLocalStorageDataValue(AsyncStorageKeys.FB_FOLLOW_REWARD, '')
  // An amount that is no number goes out as null.
  const value = { amount: Number.parseFloat(reward), currency: 'coins' }
  await post(ROUTES.FB_FOLLOW_REWARD, { reason: WalletEntryType.FB_FOLLOW_REWARD, value })
}
