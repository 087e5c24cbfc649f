import { makeAutoObservable, runInAction } from 'mobx'
import { getLogger } from '@/core/moduleLogger'
import { persistFields } from '@/data/persistFields'
import { FilterValue } from '../domain/rules/dashboardPeriods'

/**
 * Remembers the period that the user looks at, until the app ends, and which bonus animations they have seen, so that
 * each plays once for every installation of a game.
 */
export class GamesDashboardStore {
  /** Not of the page, which is made anew when the phone's language changes. */
  period = FilterValue.ALL_TIME
  /** Both lead from a package name to the installation for which the animation has played. */
  bonusInstallAnimationSeenByApp = new Map<string, string>()
  bonusUrgentAnimationSeenByApp = new Map<string, string>()
  /** What earlier runs of the app remembered is there, or is lost. */
  isHydrated = false

  constructor() {
    makeAutoObservable(this)
    persistFields<GamesDashboardStore>(
      this,
      'GamesDashboardStore',
      ['bonusInstallAnimationSeenByApp', 'bonusUrgentAnimationSeenByApp'],
      getLogger(),
    ).then(() =>
      runInAction(() => {
        this.isHydrated = true
      }),
    )
  }

  setPeriod(period: FilterValue) {
    this.period = period
  }

  shouldPlayInstallBonusAnimation(packageName: string, installDate: string | undefined, hasActiveBonus: boolean) {
    return hasActiveBonus && isUnseen(this.bonusInstallAnimationSeenByApp, packageName, installDate)
  }

  markInstallBonusAnimationSeen(packageName: string, installDate: string) {
    this.bonusInstallAnimationSeenByApp.set(packageName, installDate)
  }

  shouldPlayUrgentBonusAnimation(packageName: string, installDate: string | undefined, isUrgent: boolean) {
    return isUrgent && isUnseen(this.bonusUrgentAnimationSeenByApp, packageName, installDate)
  }

  markUrgentBonusAnimationSeen(packageName: string, installDate: string) {
    this.bonusUrgentAnimationSeenByApp.set(packageName, installDate)
  }
}

function isUnseen(seen: ReadonlyMap<string, string>, packageName: string, installDate?: string): boolean {
  return !!installDate && seen.get(packageName) !== installDate
}
