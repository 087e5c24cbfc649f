import { container } from '@/core/container'
import { useAppState } from './useAppState'

/** The user may have granted the usage access in the phone's settings. */
export function useCheckIfUsagePermissionHasChanged() {
  useAppState({ onForeground: () => container.resolve('OnboardingStore').checkIfUsagePermissionHasChanged() })
}
