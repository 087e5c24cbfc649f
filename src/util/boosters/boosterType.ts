import { brandAppConfig } from '@/core/brandAppConfig'

/** The bar that shows a boost of this factor. */
export function getBoosterType(factor: number): 'tripleBoostBar' | 'eveningBar' | 'weekendBar' {
  if (factor === brandAppConfig.tripleBoostFactor) return 'tripleBoostBar'
  return factor === brandAppConfig.eveningBoostFactor ? 'eveningBar' : 'weekendBar'
}
