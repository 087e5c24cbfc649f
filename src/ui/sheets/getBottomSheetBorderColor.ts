import { appTheme } from '@/core/theme/appTheme'
import { LEVELS } from '@/util/payout/accountLevels'

const { colors } = appTheme

/** The rim of a sheet about the account's level. */
export function getBottomSheetBorderColor(level?: string): string {
  return colors[LEVELS.find(one => one === level) ?? 'secondary']
}
