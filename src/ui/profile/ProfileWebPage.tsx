/*
 * Draws a web page of the profile under an app bar that the caller supplies, and reports its
 * showing with an event chosen by page. The calling screen also passes `allows` and `onNavigate`
 * through to the web page, so the handling of links is its own choice. `PageOnItsWay` is the
 * placeholder, and its retry starts the page afresh.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { LegalPages } from '@/core/LegalPages'
import { appTheme } from '@/core/theme/appTheme'
import { WebPage, type WebPageProps } from '@/platform/components/WebPage'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useHelpCenterJs } from '@/ui/hooks/useHelpCenterJs'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { PageOnItsWay } from '@/ui/kit/PageOnItsWay'
import type { ProfilePageParams } from '@/util/navigation/routes'
import { disableTextSelectionScript } from '@/util/support/webPages'

/**
 * The `Record` type makes it a type error to add a member to `LegalPages` without an event here.
 */
const SHOW_EVENTS: Record<LegalPages, InAppEvent> = {
  [LegalPages.InfoHelp]: QVEvents.HELP_AND_INFO_SCREEN_SHOW,
  [LegalPages.Imprint]: QVEvents.LEGAL_IMPRINT_SCREEN_SHOW,
  [LegalPages.Tos]: QVEvents.LEGAL_TERMS_SCREEN_SHOW,
  [LegalPages.Privacy]: QVEvents.LEGAL_PRIVACY_POLICY_SCREEN_SHOW,
  [LegalPages.CancelMembership]: QVEvents.LEGAL_CANCEL_MEMBERSHIP_SCREEN_SHOW,
}

interface Props extends ProfilePageParams, Pick<WebPageProps, 'allows' | 'onNavigate'> {
  appBar: ReactNode
}

/** A whole screen with one of the pages that the profile leads to. */
export function ProfileWebPage({ appBar, appId, locale, url, screenName, allows, onNavigate }: Props) {
  const { loggingStore } = useDependencies()
  const { bottom } = useSafeAreaInsets()
  // Serves as the key of `WebPage`: a first retry raises it from 1 to 2, and React then drops the
  // old page and mounts a new one.
  const [attempt, setAttempt] = useState(1)
  const script = useHelpCenterJs() + disableTextSelectionScript
  // Typed wider than the table, since `screenName` could hold a value outside the enum at run
  // time; such a page is drawn without a report.
  const showEvent: InAppEvent | undefined = SHOW_EVENTS[screenName]
  const onLayout = useOnLayout(() => showEvent && loggingStore.logInAppEvent(showEvent))

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]} onLayout={onLayout}>
      {appBar}
      <WebPage
        key={attempt}
        address={url}
        headers={{ 'mc-client-id': appId, 'mc-device-locale': locale }}
        scriptFor={() => script}
        allows={allows}
        onNavigate={onNavigate}
        placeholder={<PageOnItsWay onRetry={() => setAttempt(attempt + 1)} />}
      />
    </View>
  )
}

const { colors } = appTheme

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primarySurface },
})
