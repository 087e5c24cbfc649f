import { useEffect, useRef, useState } from 'react'
import { AppState, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import type { PayoutCategory } from '@/core/payoutCatalogue'
import { appTheme } from '@/core/theme/appTheme'
import { getPayPalLoginPage, handlePayPalLogin, handlePayPalLoginError } from '@/domain/rules/payout/handlePayPalLogin'
import { WebPage, type WebPageProps } from '@/platform/components/WebPage'
import { platform } from '@/platform/platform'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { PageOnItsWay } from '@/ui/kit/PageOnItsWay'
import { WindowModal } from '@/ui/kit/WindowModal'
import { isPellmark, isTillmoss } from '@/util/brand'
import { PayoutType } from '@/util/payout/payoutTypes'
import { getResultFromUrl } from '@/util/payout/paypalLoginResult'

const { colors, sizes } = appTheme
const EDGE = sizes.spacing6

interface LoginProps {
  /** The dialog only ever asks to be hidden. */
  setVisible: (isVisible: boolean) => void
  onSuccess?: () => void
  /** For the first request only: they hold the user's token. */
  headers: Record<string, string>
  /** Whether the sheet tells of the payout; else a notice does. */
  useBottomSheet: boolean
  category?: Pick<PayoutCategory, 'optionType'>
}

interface Props extends LoginProps {
  visible: boolean
  /** After the back button. */
  onDismiss?: () => void
}

/** Where the user logs in to PayPal before the first payout there. Whoever leaves the screen leaves the login. */
export function PayoutPaypalLoginDialog({ visible, onDismiss, ...login }: Props) {
  const close = useLatest(() => login.setVisible(false))
  useEffect(() => close, [close])
  return (
    <WindowModal
      transparent
      statusBarTranslucent
      visible={visible}
      onRequestClose={() => {
        close()
        onDismiss?.()
      }}
    >
      {visible && <Login {...login} />}
    </WindowModal>
  )
}

function Login({ setVisible, onSuccess, headers, useBottomSheet, category }: LoginProps) {
  const { localStorageStore, loggingStore } = useDependencies()
  const { top, bottom } = useSafeAreaInsets()
  const provider =
    category?.optionType === PayoutType.HYPERWALLET_PAYPAL ? PayoutType.HYPERWALLET_PAYPAL : PayoutType.PAYPAL
  const [attempt, setAttempt] = useState(1)
  const isOver = useRef(false)
  const isLeft = useRef(false)
  useEffect(() => {
    isLeft.current = false
    loggingStore.logInAppEvent(QVEvents.PAYOUT_PROMPT_DIALOG_SHOW)
    return () => {
      isLeft.current = true
    }
  }, [loggingStore])

  const follow: WebPageProps['onNavigate'] = async (page, view) => {
    // The last page is reported when it begins to load and when it has loaded.
    if (isOver.current || AppState.currentState !== 'active' || getResultFromUrl(page.url) === 'none') return
    isOver.current = true
    const result = await handlePayPalLogin(page, view, { localStorageStore }, provider)
    if (isLeft.current) return
    setVisible(false)
    if (result !== 'success') return
    loggingStore.logInAppEvent(QVEvents.PAYOUT_PROMPT_CONFIRM_BUTTON_CLICK)
    if (!useBottomSheet) platform.notices.toast(i18n.t('PAYOUT_DIALOG_REQUESTED_TOAST'), 'long')
    onSuccess?.()
  }

  return (
    // Focused in place of the page, which would keep a keyboard's Escape to itself.
    <View tabIndex={-1} style={[styles.screen, { paddingTop: EDGE + top, paddingBottom: EDGE + bottom }]}>
      <View style={styles.panel}>
        <WebPage
          key={attempt}
          address={getPayPalLoginPage(provider)}
          headers={headers}
          onNavigate={follow}
          onError={handlePayPalLoginError}
          placeholder={<PageOnItsWay onRetry={() => setAttempt(attempt + 1)} />}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    outlineWidth: 0,
    paddingHorizontal: EDGE,
    backgroundColor: isTillmoss || isPellmark ? colors.statusBar : colors.primarySurface,
  },
  panel: { flex: 1, backgroundColor: '#fff' },
})
