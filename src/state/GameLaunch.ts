import { timeout } from 'rxjs'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import type { OpenInStoreUseCase } from '@/domain/usecases/offerwall/OpenInStoreUseCase'
import type { OpenInstalledCampaignUseCase } from '@/domain/usecases/offerwall/OpenInstalledCampaignUseCase'
import { platform } from '@/platform/platform'
import { Load } from './Load'

/** In milliseconds. An SDK that never answers would keep the user from all games until the next start. */
const LONGEST_LAUNCH = 10_000

export interface LaunchResult {
  success: boolean
  /** Why the game didn't open; missing when another launch was under way. */
  error?: unknown
}

/** Opens one game at a time, or its store page where it isn't installed. The user reads when neither is possible. */
export class GameLaunch {
  private readonly load = new Load()

  constructor(
    private readonly openInStore: OpenInStoreUseCase,
    private readonly openInstalled: OpenInstalledCampaignUseCase,
  ) {}

  get isRunning() {
    return this.load.isRunning
  }

  async open({ campaignUUID, installDate }: PartnerApp): Promise<LaunchResult> {
    let result: LaunchResult = { success: false }
    await this.load.run(
      () => (installDate ? this.openInstalled : this.openInStore).call(campaignUUID).pipe(timeout(LONGEST_LAUNCH)),
      () => {
        result = { success: true }
      },
      error => {
        platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
        result = { success: false, error }
      },
    )
    return result
  }
}
