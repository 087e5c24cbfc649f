import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { catchError, EMPTY, filter, from, type Observable, switchMap, tap, throwIfEmpty } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { reportError } from '@/core/reportError'
import { persistFields } from '@/data/persistFields'
import type { SetTagsPushWooshUseCase } from '@/domain/usecases/marketing/SetTagsPushWooshUseCase'
import type { CheckIsInitializedUseCase } from '@/domain/usecases/offerwall/CheckIsInitializedUseCase'
import type { GetInstalledAppsUseCase } from '@/domain/usecases/offerwall/GetInstalledAppsUseCase'
import { askWithinTime, FETCH_TIMEOUT_MS } from './askWithinTime'
import { SharedLoad } from './SharedLoad'

/** The partner games that the user has installed, without those that they removed from the list. */
export class InstalledAppsStore {
  static readonly needs = [
    'GetInstalledAppsUseCase',
    'CheckIsInitializedUseCase',
    'SetTagsPushWooshUseCase',
    'Logger',
  ] as const

  installedApps: PartnerApp[] = []
  removedInstalledPackageNames: string[] = []
  /** As the SDK last gave them, perhaps before a restart: it can't always say. */
  lastPackageNames: string[] = []
  /** The expired game that the user is asked about. */
  selectedExpiredApp: PartnerApp | undefined = undefined
  removalSnackbarVisible = false
  removalSnackbarMessage = ''
  /** How long the snackbar shows, in milliseconds. */
  readonly TIMEOUT_DURATION = 6000

  /** Stops telling the push service how many games there are. */
  readonly dispose: () => void
  /** Minutes can be claimed and coins looked at without the SDK: pages wait for its first attempt only. */
  private readonly appsLoad = new SharedLoad(FETCH_TIMEOUT_MS)
  private readonly restored: Promise<void>
  private removalTimer: ReturnType<typeof setTimeout> | undefined = undefined

  constructor(
    private readonly getApps: GetInstalledAppsUseCase,
    private readonly checkIsInitialized: CheckIsInitializedUseCase,
    private readonly setTags: SetTagsPushWooshUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(
      this,
      {
        installedApps: observableRef,
        removedInstalledPackageNames: observableRef,
        lastPackageNames: observableRef,
        selectedExpiredApp: observableRef,
        dispose: false,
      },
      { autoBind: true },
    )
    const fields = ['removedInstalledPackageNames', 'lastPackageNames'] as const
    this.restored = persistFields(this, 'installedAppsStore', [...fields], logger)
    this.dispose = reaction(() => this.installedApps, this.sendCount, { fireImmediately: true })
  }

  get installedAppsMap() {
    return new Map(this.installedApps.map(app => [app.packageName, app]))
  }
  get isLoadingInstalledApps() {
    return this.appsLoad.running
  }
  get loadedInstalledApps() {
    return this.appsLoad.hasLoaded
  }

  /** Once for all who ask, unless forced. Never fails; without an answer in time the old games stay. */
  fetchInstalledApps(isForced = false): Promise<void> {
    const ask = () =>
      this.getApps.call().pipe(throwIfEmpty(() => new Error('Installed apps stream completed without payload')))
    return this.appsLoad.run(
      () => this.whenReady().pipe(switchMap(() => askWithinTime('installed apps', ask, this.logger))),
      ({ result }) => {
        this.installedApps = result.filter(app => !this.removedInstalledPackageNames.includes(app.packageName))
        this.lastPackageNames = this.installedApps.map(({ packageName }) => packageName)
      },
      error => {
        // Games that are known are good enough until the user comes back.
        this.setHasLoadedInstalledApps(this.installedApps.length > 0)
        this.logger.error('Could not get installed apps', error)
      },
      isForced,
    )
  }

  /** Begins anew also while the first fetch still runs: it may hang. */
  refreshInstalledApps(isForced = false): Promise<void> {
    const isFirst = this.isLoadingInstalledApps !== null && !this.loadedInstalledApps && !this.installedApps.length
    return this.fetchInstalledApps(isForced || isFirst)
  }

  hasLoadedInstalledApps() {
    return this.loadedInstalledApps
  }

  setHasLoadedInstalledApps(hasLoaded: boolean) {
    this.appsLoad.setHasLoaded(hasLoaded)
  }

  findInstalledAppWithAppId(packageName: string): PartnerApp | undefined {
    return this.installedApps.find(app => app.packageName === packageName)
  }

  isInstalled({ packageName }: PartnerApp): boolean {
    return this.findInstalledAppWithAppId(packageName) !== undefined
  }

  /** With further games that count as opened. */
  getOpenedAppIdsSet(extra: readonly string[] = []): Set<string> {
    const installed = this.installedApps.map(({ packageName }) => packageName)
    const known = installed.length > 0 ? installed : this.lastPackageNames
    return new Set([...known.filter(name => !this.removedInstalledPackageNames.includes(name)), ...extra])
  }

  setSelectedExpiredApp(app: PartnerApp) {
    this.selectedExpiredApp = app
  }

  clearSelectedExpiredApp() {
    this.selectedExpiredApp = undefined
  }

  removeSelectedExpiredApp() {
    const app = this.selectedExpiredApp
    if (!app?.packageName.trim()) return
    this.removeInstalledApp(app.packageName, app.name)
    this.clearSelectedExpiredApp()
  }

  /** For good: no later fetch brings the game back. Tells whether it was in the list. */
  removeInstalledApp(packageName?: string, appName?: string): boolean {
    const name = packageName?.trim()
    if (!name) {
      this.logger.error('removeInstalledApp invalid packageName', new Error(String(packageName)))
      return false
    }
    if (!this.removedInstalledPackageNames.includes(name)) {
      this.removedInstalledPackageNames = [...this.removedInstalledPackageNames, name]
    }
    if (!this.findInstalledAppWithAppId(name)) return false
    this.installedApps = this.installedApps.filter(app => app.packageName !== name)
    if (this.selectedExpiredApp?.packageName === name) this.clearSelectedExpiredApp()
    if (appName) this.showRemovalSnackbar(appName)
    return true
  }

  showRemovalSnackbar(appName: string) {
    this.removalSnackbarMessage = i18n.t('EXPIRED_GAME_REMOVED', { app: appName })
    this.removalSnackbarVisible = true
    // That of a game removed just before would end this notice early.
    clearTimeout(this.removalTimer)
    this.removalTimer = setTimeout(this.hideRemovalSnackbar, this.TIMEOUT_DURATION)
  }

  hideRemovalSnackbar() {
    this.removalSnackbarVisible = false
  }

  /** Once the removed games are known and the SDK has started; ends without a value when it hasn't. */
  private whenReady(): Observable<boolean> {
    const check = () => from(this.restored).pipe(switchMap(() => this.checkIsInitialized.call()))
    return askWithinTime('the status of the adjoe sdk', check, this.logger).pipe(
      catchError(error => {
        this.logger.error('Failed to check adjoe sdk initialization before fetching installed apps', error)
        return EMPTY
      }),
      tap(isReady => {
        if (!isReady) this.logger.error('Adjoe sdk is not initialized while fetching installed apps')
      }),
      filter(Boolean),
    )
  }

  private sendCount(apps: PartnerApp[]) {
    this.setTags.call({ tags: { installed_apps: String(apps.length) } }).subscribe({
      error: error => reportError('Could not set installed_apps tag', error),
    })
  }
}
