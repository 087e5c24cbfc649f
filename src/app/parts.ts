// What needs the libraries for things that follow a finger: more than a third of the app's code. It loads as a whole, but
// each module runs only when it is first drawn.

export { ClickPromoHost } from '@/ui/engagement/clickoffers/ClickPromoHost'
export { AgeAndGenderScreen } from '@/vantrel/screens/AgeAndGenderScreen'
export { GamesDashboardScreen } from '@/vantrel/screens/GamesDashboardScreen'
export { AppSheet } from './AppSheet'
