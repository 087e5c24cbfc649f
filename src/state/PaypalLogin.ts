import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import type { HeaderConfigService } from '@/data/api/HeaderConfigService'
import type { TokenRenewal } from '@/data/api/TokenRenewal'
import type { GetPaypalLoginStatusUseCase } from '@/domain/usecases/payout/GetPaypalLoginStatusUseCase'
import type { SetPaypalLoginStatusUseCase } from '@/domain/usecases/payout/SetPaypalLoginStatusUseCase'
import { platform } from '@/platform/platform'
import { PayoutType } from '@/util/payout/payoutTypes'

export type PaypalProvider = PayoutType.PAYPAL | PayoutType.HYPERWALLET_PAYPAL

/** Whether the user has logged in to PayPal, and the page where they do. */
export class PaypalLogin {
  /** Of older builds, which kept one login for all providers. */
  status = false
  statusByProvider: Record<PaypalProvider, boolean> = {
    [PayoutType.PAYPAL]: false,
    [PayoutType.HYPERWALLET_PAYPAL]: false,
  }
  isPageVisible = false
  /** By the payout that runs, until the user leaves its reward. */
  isPageWanted = false
  /** For the page's first request. They hold the user's token. */
  headers: Record<string, string> = {}

  constructor(
    private readonly headerConfig: HeaderConfigService,
    private readonly getStatus: GetPaypalLoginStatusUseCase,
    private readonly setStatus: SetPaypalLoginStatusUseCase,
    private readonly tokens: TokenRenewal,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this, { headers: observableRef })
  }

  async loadStatus(provider?: PaypalProvider): Promise<void> {
    let isLoggedIn = false
    try {
      isLoggedIn = await firstValueFrom(this.getStatus.call(provider))
    } catch (error) {
      this.logger.error(`Error getting PayPal login status for ${provider}`, error)
    }
    this.keepStatus(isLoggedIn, provider)
  }

  async saveStatus(isLoggedIn: boolean, provider?: PaypalProvider): Promise<void> {
    try {
      await firstValueFrom(this.setStatus.call(provider ? { status: isLoggedIn, provider } : isLoggedIn))
      this.keepStatus(isLoggedIn, provider)
    } catch (error) {
      this.logger.error('Could not set PayPal login status', error)
      platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
    }
  }

  setPageVisible(isVisible: boolean) {
    this.isPageVisible = isVisible
    this.isPageWanted &&= isVisible
  }

  async updateHeaders(): Promise<void> {
    await this.headerConfig.loadConfig()
    runInAction(() => {
      this.headers = this.headerConfig.getConfig()
    })
  }

  /**
   * Headers with a token that lasts for the whole login; false if they can't be had. It is always a new one: a wrong clock
   * can't tell how long the old one will last.
   */
  async prepareHeaders(): Promise<boolean> {
    try {
      if (!(await this.tokens.renew())) return false
      await this.updateHeaders()
      return true
    } catch (error) {
      this.logger.error('Error during access token refresh on Paypal login', error)
      return false
    }
  }

  private keepStatus(isLoggedIn: boolean, provider?: PaypalProvider) {
    if (provider) this.statusByProvider[provider] = isLoggedIn
    else this.status = isLoggedIn
  }
}
