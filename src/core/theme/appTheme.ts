import { AppColors } from './AppColors'
import { AppTypography } from './AppTypography'

/** The steps of 4 that distances are made of. */
export const AppSpacing = {
  spacing0: 0,
  spacing1: 4,
  spacing2: 8,
  spacing3: 12,
  spacing4: 16,
  spacing5: 20,
  spacing6: 24,
  spacing7: 28,
  spacing8: 32,
  spacing9: 36,
  spacing10: 40,
  spacing11: 44,
  spacing12: 48,
  spacing13: 52,
}

/** The same steps for corners, and the one that makes pills and circles. */
export const AppRadius = {
  radius0: 0,
  radius1: 4,
  radius2: 8,
  radius3: 12,
  radius4: 16,
  radius5: 20,
  radius6: 24,
  radius7: 28,
  radius8: 32,
  radius9: 36,
  radius10: 40,
  radius11: 44,
  radius12: 48,
  radius13: 52,
  radiusCircle: 1000,
}

export const AppDimensions = { buttonHeight: 52 }

/** Material Design's own light colours, for the roles that the app has no colour of its own for. */
const MATERIAL_COLORS = {
  surface: 'rgb(255, 251, 254)',
  onSurfaceVariant: 'rgb(73, 69, 79)',
  onTertiary: 'rgb(255, 255, 255)',
  shadow: 'rgb(0, 0, 0)',
}

/** The one look of every brand. It never changes while the app runs, so styles can be made of it once. */
export const appTheme = {
  colors: { ...MATERIAL_COLORS, ...AppColors },
  fonts: AppTypography,
  sizes: { ...AppSpacing, ...AppRadius, ...AppDimensions },
}

export type AppTheme = typeof appTheme

export const useAppTheme = (): AppTheme => appTheme
