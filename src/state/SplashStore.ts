import { makeAutoObservable, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { extractUuidFromToken } from '@/data/api/tokens'
import type { AuthenticationUseCase } from '@/domain/usecases/authentication/AuthenticationUseCase'
import type { SaveLocalStorageDataUseCase } from '@/domain/usecases/storage/SaveLocalStorageDataUseCase'
import { platform } from '@/platform/platform'
import { closeTheApp } from '@/util/closeTheApp'
import { generateUuid } from '@/util/generateUuid'

/** Brings the app from its start to a signed-in user. */
export class SplashStore {
  static readonly needs = ['AuthenticationUseCase', 'SaveLocalStorageDataUseCase', 'Logger'] as const

  isInitialized = false
  isUserLoggedInAlready = false

  private running: Promise<void> | undefined

  constructor(
    private readonly authenticate: AuthenticationUseCase,
    private readonly saveValue: SaveLocalStorageDataUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  /** Runs once, however many call it. Never fails: without a user the app tells so and closes. */
  init(): Promise<void> {
    this.running ??= this.signIn().catch(error => {
      this.logger.error('Error initializing SDKs', error)
      platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
      closeTheApp()
    })
    return this.running
  }

  private async signIn() {
    const user = await firstValueFrom(
      this.authenticate.call({ isAnon: true, customUUID: generateUuid(), email: '', password: '' }),
    )
    const uuid = extractUuidFromToken(user.accessToken)
    if (!uuid) throw new Error('Unable to extract uuid from token')
    await firstValueFrom(this.saveValue.call({ key: AsyncStorageKeys.USER_ID, value: uuid }))
    runInAction(() => {
      this.isUserLoggedInAlready = user.isUserAlreadyLoggedIn
      this.isInitialized = true
    })
  }
}
