import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import type { OpenInStoreUseCase } from '@/domain/usecases/offerwall/OpenInStoreUseCase'
import type { OpenInstalledCampaignUseCase } from '@/domain/usecases/offerwall/OpenInstalledCampaignUseCase'
import { platform } from '@/platform/platform'
import { SharedLoad } from './SharedLoad'

/** In milliseconds. An SDK that never answers would keep the user from all games until the next start. */
const LONGEST_LAUNCH = 10_000

export interface LaunchResult {
  success: boolean
  /** Why the game didn't open; missing when another launch was under way. */
  error?: unknown
}

/** Opens one game at a time, or its store page where it isn't installed. The user reads when neither is possible. */
export class GameLaunch {
  private readonly load = new SharedLoad(LONGEST_LAUNCH)

  constructor(
    private readonly openInStore: OpenInStoreUseCase,
    private readonly openInstalled: OpenInstalledCampaignUseCase,
  ) {}

  get isRunning() {
    return this.load.running !== null
  }

  /** Resolves when the game has opened, however late. Another one may be opened sooner, which is then all that counts. */
  async open({ campaignUUID, installDate }: PartnerApp): Promise<LaunchResult> {
    if (this.isRunning) return { success: false }
    const result = new Promise<LaunchResult>(resolve => {
      this.load.run(
        () => (installDate ? this.openInstalled : this.openInStore).call(campaignUUID),
        () => resolve({ success: true }),
        error => {
          platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
          resolve({ success: false, error })
        },
        true,
      )
    })
    await this.load.running
    return result
  }
}
