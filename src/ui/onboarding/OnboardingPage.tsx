import { type ReactNode, useLayoutEffect } from 'react'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { appTheme } from '@/core/theme/appTheme'
import { FADE_HEIGHT, FadeOut } from '@/ui/kit/FadeOut'

const { colors, sizes } = appTheme

interface Props {
  /** An app bar; it takes the room of the status bar itself. */
  header?: ReactNode
  children: ReactNode
  /** Stays in sight below the rest, which scrolls on a small phone. */
  footer: ReactNode
}

/** The frame of the first pages that a new user sees. */
export function OnboardingPage({ header, children, footer }: Props) {
  const { top, bottom } = useSafeAreaInsets()
  useLayoutEffect(() => StatusBar.setBackgroundColor(colors.primarySurface))

  return (
    <View style={[styles.page, { paddingTop: header ? 0 : top, paddingBottom: bottom }]}>
      {header}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.footer}>
        <FadeOut style={{ top: -FADE_HEIGHT }} />
        {footer}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primarySurface },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: sizes.spacing5,
    paddingHorizontal: sizes.spacing8,
    paddingBottom: FADE_HEIGHT,
  },
  footer: { paddingHorizontal: sizes.spacing8, paddingBottom: sizes.spacing6 },
})
