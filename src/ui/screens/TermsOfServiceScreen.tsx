/*
 * Offers the same decision in two places: on the welcome page and in a sheet with the terms. Both
 * use accept and decline, which call the onboarding store, and two local flags hold whether the
 * sheet and the retention overlay are open. Accepting closes both, as does opening the privacy
 * policy or the withdrawal form, while declining opens the overlay and leaves the sheet as it is.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { AddBackListener } from '@/ui/hooks/AddBackListener'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { CoinAmountVariants, Pictures, Spacer, TextVariants } from '@/ui/kit'
import { TermsButtons } from '@/ui/onboarding/TermsButtons'
import { TermsOfServiceContent } from '@/ui/onboarding/TermsOfServiceContent'
import { TermsOfServiceRetentionOverlay } from '@/ui/onboarding/TermsOfServiceRetentionOverlay'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { getAppName } from '@/util/brand'
import { getHeightForAspectRatio } from '@/util/layout'

/** Welcomes a new user, and asks for consent to the terms. */
export function TermsOfServiceScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const { loggingStore, onboardingStore } = useDependencies()
  const { width } = useWindowDimensions()
  // Both insets become padding inside the scrolled content, so the page starts clear of the
  // system's bars but can scroll beneath them.
  const { top, bottom } = useSafeAreaInsets()
  // The method itself is the initial value, so React calls it on the first render and the amount
  // stays fixed while the screen is mounted. React calls it without the store in front, so it must
  // not rely on getting its this from the call.
  const [welcomeBonus] = useState(onboardingStore.getWelcomeBonusAmount)
  const [isOverlayVisible, setIsOverlayVisible] = useState(false)
  // Also decides whether the terms are mounted. The sheet stays in the tree, but its content is
  // created anew at each opening, so nothing local to it outlasts a closing.
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const app = getAppName()

  useScreenLogging(QVEvents.DISCLOSURE_SCREEN_SHOW)
  useAppState({ onStart: () => onboardingStore.onToSScreenShown() })
  // No handler is passed: this screen has no step back of its own to run.
  AddBackListener()

  // useScreenLogging reports the welcome page only, so the sheet's event is logged by hand where
  // it opens.
  const openSheet = () => {
    loggingStore.logInAppEvent(QVEvents.TOS_DETAILS_SCREEN_SHOW)
    setIsSheetOpen(true)
  }
  // Returns a handler and does nothing until that is called. The action runs first and the flags
  // are cleared after it, so if it throws, both stay as they were. A promise from the action isn't
  // awaited and doesn't delay the closing.
  const closeAllAnd = (act: () => void) => () => {
    act()
    setIsOverlayVisible(false)
    setIsSheetOpen(false)
  }
  // A navigator can keep this screen mounted under the next one, and flags left open would still
  // show on the way back.
  const accept = closeAllAnd(() => onboardingStore.onUserClickedAcceptTermsOfService(navigation))
  // Declining doesn't leave the page. If it came from the sheet, that is still open once the
  // overlay has been dismissed.
  const decline = () => {
    onboardingStore.onUserClickedDeclineTermsOfService()
    setIsOverlayVisible(true)
  }

  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom + sizes.spacing4 }]}
      >
        <Image
          source={Pictures.welcome}
          resizeMode="contain"
          style={{ width, height: getHeightForAspectRatio(width, 360, 427) }}
        />
        <TextVariants.TitleLarge role="heading" text={i18n.t('WELCOME_TO_APP', { app })} />
        <TextVariants.BodySmall text={i18n.t('PLAY_GAMES_AND_EARN_MONEY')} style={CENTERED} />
        <View style={styles.bonus}>
          <TextVariants.BodySmall text={i18n.t('COMPLETE_SIGN_UP_AND_WELCOME_BONUS')} />
          <CoinAmountVariants.Small coins={welcomeBonus} isIconRight={false} />
        </View>
        <TextVariants.BodySmallWithLink
          textBefore={i18n.t('PLEASE_READ_AND_ACCEPT')}
          textHighlight={i18n.t('AGBS_SUBHEADER')}
          textAfter={i18n.t('PLEASE_READ_AND_ACCEPT_1')}
          onPressLink={openSheet}
          style={CENTERED}
        />
        <Spacer grow />
        <View style={styles.buttons}>
          <TermsButtons source="TOS_DETAILS" onAccept={accept} onReject={decline} />
        </View>
        <TextVariants.BodySmall text={i18n.t('RGB_DISCLAIMER', { app })} style={NOTE} />
        <TextVariants.BodySmall text={i18n.t('AGBS_ADJOE')} style={NOTE} />
      </ScrollView>
      <BottomSheetModal
        snapPoints={SNAP_POINTS}
        isCollapsed={!isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        style={styles.sheet}
      >
        {isSheetOpen && (
          <TermsOfServiceContent
            onAccept={accept}
            onDecline={decline}
            onShowPrivacyPolicy={closeAllAnd(() => onboardingStore.onShowPrivacyPolicy())}
            onShowWithdrawalForm={closeAllAnd(() => onboardingStore.onShowConsentWithdrawalForm())}
          />
        )}
      </BottomSheetModal>
      {isOverlayVisible && <TermsOfServiceRetentionOverlay onBackClicked={() => setIsOverlayVisible(false)} />}
    </View>
  )
}

const { colors, sizes } = appTheme
/**
 * Kept outside the component, so each render passes the same array. Of a height of 800 points, 80%
 * makes 640.
 */
const SNAP_POINTS = ['0%', '80%'] as const
const CENTERED = { textAlign: 'center' } as const
/**
 * React Native doesn't know this colour name by itself, so the style suits only text components
 * that look it up in the theme.
 */
const NOTE = { color: 'tertiary-80', textAlign: 'center' } as const

/**
 * Growing lets the content fill a tall window, where the spacer pushes the buttons and notes down.
 * On a small one the spacer has nothing to take up, and the page scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primarySurface },
  content: { flexGrow: 1, alignItems: 'center', gap: sizes.spacing2, paddingHorizontal: sizes.spacing8 },
  bonus: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  buttons: { alignSelf: 'stretch', paddingTop: sizes.spacing4 },
  // The texts of the theme can't be read on the sheet's own white.
  sheet: { borderTopWidth: 3, borderColor: colors.primary, backgroundColor: colors.primarySurface },
})
