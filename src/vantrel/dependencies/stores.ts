// The prefix keeps two of them apart from the shared stores of the same name.

export { GamesDashboardStore as VXGamesDashboardStore } from '../state/GamesDashboardStore'
export { MLDataStore } from '../state/MLDataStore'
export { RewardStore } from '../state/RewardStore'
export { VXConfigStore } from '../state/VXConfigStore'
export { VXUsageStore } from '../state/VXUsageStore'
