/*
 * Explains streaks in a few sections below a scenery and leads on to the list. Showing the page is
 * enough for it to count as seen: an effect sets the mark in the streak store after rendering,
 * without waiting for the button. The button goes forward to the list, while the back listener
 * returns to the page before.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { StreakScenery } from '@/ui/engagement/streaks/StreakScenery'
import { AddBackListener } from '@/ui/hooks/AddBackListener'
import { useDependency } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { AppBarVariants, ButtonVariants } from '@/ui/kit'
import { TutorialContent } from '@/ui/kit/tutorial/TutorialContent'
import { ScreenNames } from '@/util/navigation/ScreenNames'

/**
 * Holds keys instead of texts, because this runs once when the module loads, and a translation
 * made here would keep the language of that moment.
 */
const SECTIONS = [
  { titleKey: 'STREAKS_TUTORIAL_TITLE_1', descKey: 'STREAKS_TUTORIAL_DESC_1' },
  { titleKey: 'STREAKS_TUTORIAL_TITLE_2', descKey: 'STREAKS_TUTORIAL_DESC_2' },
  { titleKey: 'STREAKS_TUTORIAL_TITLE_3', descKey: 'STREAKS_TUTORIAL_DESC_3' },
] as const

/** How streaks work. It shows before anything else of them, until it has been seen. */
export function StreakTutorialScreen() {
  // The store may be missing, which the effect below allows for; nothing that is drawn depends on
  // it.
  const [streakStore] = useDependency('StreakStore')
  const navigation = useNavigation()
  // Half of the window goes to the scenery, so 400 of 800 points.
  const { height } = useWindowDimensions()
  // Added as padding of the page, on top of the button's own, to keep the button clear of the
  // system's bar.
  const { bottom } = useSafeAreaInsets()
  useScreenLogging(QVEvents.STREAKS_TUTORIAL_SCREEN_SHOW)
  AddBackListener(() => navigation.goBack())
  // Depends on the store, so the mark is still set if the store arrives after the first render.
  // Writing it during render instead could disturb components that observe it.
  useEffect(() => {
    // An assignment to a property, although the name reads like a method; calling it would not do
    // the same.
    if (streakStore) streakStore.setTutorialScreenShown = true
  }, [streakStore])

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <StreakScenery height={height / 2} />
      <View style={styles.bar}>
        <AppBarVariants.Secondary titleText="" backgroundColor="transparent" />
      </View>
      <TutorialContent sections={SECTIONS} contentStyle={styles.content} />
      <View style={styles.button}>
        <ButtonVariants.FilledYellowButton
          text={i18n.t('STREAKS_TUTORIAL_BUTTON_POSITIVE')}
          textVariant="titleMedium"
          showEvent={QVEvents.STREAKS_TUTORIAL_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.STREAKS_TUTORIAL_CONFIRM_BUTTON_CLICK}
          onPress={() => navigation.navigate(ScreenNames.STREAKS_MAIN)}
        />
      </View>
    </View>
  )
}

const { colors, sizes } = appTheme

/**
 * The bar is positioned absolutely and takes no height, so the scenery starts at the top edge
 * behind it. It comes after the scenery in the tree, which draws it on top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primarySurface },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { paddingTop: 0, paddingHorizontal: sizes.spacing4 },
  button: { padding: sizes.spacing4, paddingBottom: sizes.spacing6 },
})
