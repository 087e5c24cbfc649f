import { container, type Instances } from '@/core/container'
import { AddBatchPlaytimeUseCase } from './domain/usecases/AddBatchPlaytimeUseCase'
import { GetCurrentWeekDailyUsageUseCase } from './domain/usecases/GetCurrentWeekDailyUsageUseCase'
import { GetLastClaimedAtUseCase } from './domain/usecases/GetLastClaimedAtUseCase'
import { GetUsageDataForAllUseCase } from './domain/usecases/GetUsageDataForAllUseCase'
import { GetUsageDataForMonthUseCase } from './domain/usecases/GetUsageDataForMonthUseCase'
import { GetUsageDataForTodayUseCase } from './domain/usecases/GetUsageDataForTodayUseCase'
import { GetUsageDataForWeekUseCase } from './domain/usecases/GetUsageDataForWeekUseCase'
import { GetUsageDataUseCase } from './domain/usecases/GetUsageDataUseCase'
import { GetUsageEventsForAllUseCase } from './domain/usecases/GetUsageEventsForAllUseCase'
import { GamesDashboardStore } from './state/GamesDashboardStore'
import { MLDataStore } from './state/MLDataStore'
import { RewardStore } from './state/RewardStore'
import { VXConfigStore } from './state/VXConfigStore'
import { VXUsageStore } from './state/VXUsageStore'

// What only this brand has, listed as in `registerDependencies`.

const useCases = {
  GetUsageDataUseCase,
  GetUsageDataForTodayUseCase,
  GetUsageDataForWeekUseCase,
  GetUsageDataForMonthUseCase,
  GetUsageDataForAllUseCase,
  AddBatchPlaytimeUseCase,
  GetLastClaimedAtUseCase,
  GetCurrentWeekDailyUsageUseCase,
  GetUsageEventsForAllUseCase,
}

/** The prefix keeps two of them apart from the shared stores of the same name. */
const stores = {
  VXUsageStore,
  VXGamesDashboardStore: GamesDashboardStore,
  VXConfigStore,
  RewardStore,
  MLDataStore,
}

export interface VXAppDependencies extends Instances<typeof useCases>, Instances<typeof stores> {}

export function registerVantrelUseCase() {
  container.singletons(useCases)
}

export function registerVantrelStoreDependencies() {
  container.singletons(stores)
}
