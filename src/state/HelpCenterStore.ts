import { makeAutoObservable, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { brandAppConfig } from '@/core/brandAppConfig'
import type { ILogger } from '@/core/ILogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { getAdvertiserId } from '@/data/api/attribution'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import type { GetTidioContactPropsUseCase } from '@/domain/usecases/support/GetTidioContactPropsUseCase'
import { isPellmark, isTillmoss } from '@/util/brand'
import { generateSupportFormJs, getChatBotJs, getTidioScript, type SupportFormField } from '@/util/support/pageScripts'
import { toSnakeCase } from '@/util/texts'
import type { UserStore } from './UserStore'

/** A field of the request form whose element and input have the same name. */
const formField = (id: number, content: Partial<SupportFormField>): SupportFormField => ({
  className: `request_custom_fields_${id}`,
  inputId: `request_custom_fields_${id}`,
  ...content,
})

/** Tells the support desk who is asking, by scripts for the pages of the help centre. */
export class HelpCenterStore {
  static readonly needs = ['UserStore', 'LocalStorageStore', 'GetTidioContactPropsUseCase', 'Logger'] as const

  userEmail = ''
  userId = ''
  /** The advertising id. */
  gaid = ''
  appName = ''
  /** Only Tillmoss has the help centre's own widget. */
  chatBotJs = ''
  userSegment = ''
  userScore = ''
  isWhale: boolean | null = null

  constructor(
    private readonly userStore: UserStore,
    private readonly storage: LocalStorageStore,
    private readonly getContactProps: GetTidioContactPropsUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  /** Takes the values as they are now; fails when the user's id can't be read. */
  async init(): Promise<void> {
    this.setAppName()
    this.loadUserSegment()
    this.loadUserScore()
    this.loadIsWhale()
    this.loadUserEmail()
    await Promise.all([this.loadUserId(), this.loadGAID()])
    if (isTillmoss) {
      runInAction(() => {
        this.chatBotJs = getChatBotJs()
      })
    }
  }

  loadUserSegment() {
    this.userSegment = toSnakeCase(String(this.userStore.user?.segment ?? ''))
  }

  loadUserScore() {
    this.userScore = String(this.userStore.user?.qvScore ?? '')
  }

  loadIsWhale() {
    const isWhale = this.userStore.user?.isWhale
    this.isWhale = typeof isWhale === 'boolean' ? isWhale : null
  }

  setAppName() {
    this.appName = toSnakeCase(brandAppConfig.app_name.replaceAll("'", ' ')) + (isPellmark ? '_android' : '')
  }

  loadUserEmail() {
    this.userEmail = this.userStore.user?.email ?? ''
  }

  async loadUserId(): Promise<void> {
    const userId = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.USER_ID, '')
    runInAction(() => {
      this.userId = userId
    })
  }

  async loadGAID(): Promise<void> {
    try {
      const gaid = await getAdvertiserId()
      runInAction(() => {
        this.gaid = gaid
      })
    } catch (error) {
      this.logger.error('Could not get GAID in HelpCenterStore', error)
    }
  }

  /** Fills the request form, and hides what it filled but for the user's address. */
  getSupportFormJs(): string {
    const { userId, gaid, appName, userEmail, userSegment, userScore, isWhale } = this
    if (![userId, gaid, appName, userSegment, userScore].every(Boolean) || isWhale === null) {
      this.logger.error('One or more required fields are missing for support form JS generation')
    }
    return generateSupportFormJs(
      [
        formField(1900005585953, { value: userId }),
        formField(8843500437021, { value: gaid }),
        formField(8842177857821, { value: appName }),
        { className: '', inputId: 'request_anonymous_requester_email', value: userEmail },
        formField(32415774278685, { value: userSegment }),
        formField(32416080691101, { value: userScore }),
        formField(32415789030557, { type: 'checkbox', checked: isWhale === true }),
      ],
      this.chatBotJs,
    )
  }

  /** Fails when the backend doesn't say what the chat may know of the user. */
  async getTidioChatBotJs(): Promise<string> {
    const properties = await firstValueFrom(this.getContactProps.call())
    return getTidioScript(this.userId, this.gaid, properties)
  }
}
