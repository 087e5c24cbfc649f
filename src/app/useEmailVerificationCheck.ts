import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { isVantrel } from '@/util/brand'

/** The link in our mail is opened outside the app: a user who comes back from there hears that it has worked. */
export function useEmailVerificationCheck() {
  const { tangoStore, userStore } = useDependencies()
  useAppState({
    onForeground: () => {
      if (isVantrel && userStore.hasUserEmail() && userStore.isEmailVerified === false) {
        tangoStore.checkEmailVerificationStatus()
      }
    },
  })
}
