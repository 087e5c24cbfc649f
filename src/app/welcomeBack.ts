import { container } from '@/core/container'
import { getLogger } from '@/core/moduleLogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { platform } from '@/platform/platform'

/** Calls back once in the app's life, when a campaign has brought back a user who had left. Returns what ends it. */
export function onWelcomeBack(greet: () => void): () => void {
  return platform.kestrava.registerAttributionListener(async ({ campaignType }) => {
    if (campaignType !== 'retargeting') return
    const storage = container.resolve('LocalStorageStore')
    if (await storage.getLocalStorageDataValue(AsyncStorageKeys.IS_RETARGET_USER, false)) return
    const promotion = await getPromotion()
    storage.setLocalStorageValue(AsyncStorageKeys.IS_RETARGET_USER, true)
    if (promotion) container.resolve('UserStore').setUserPromotion(promotion)
    greet()
  })
}

async function getPromotion(): Promise<string | undefined> {
  try {
    return (await platform.kestrava.getRetargetingParameters())?.promotion
  } catch (error) {
    getLogger().error('Could not get retargeting parameters', error)
    return undefined
  }
}
