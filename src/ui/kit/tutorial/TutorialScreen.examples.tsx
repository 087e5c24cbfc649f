/*
 * Shows the tutorial parts in two settings: a full page with header, body and button, and the bare
 * sections. Both draw from the same three entries, and both sit in a box of fixed height because
 * the parts fill their parent.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { appTheme } from '@/core/theme/appTheme'
import { ButtonVariants } from '../buttons/ButtonVariants'
import { Icon } from '../Icon'
import { Pictures } from '../Pictures'
import { TutorialContent, TutorialSection } from './TutorialContent'
import { TutorialScreen } from './TutorialScreen'

/**
 * Without `as const` the keys would widen to string and no longer fit TranslationKey.
 */
const sections = [
  { titleKey: 'STREAKS_TUTORIAL_TITLE_1', descKey: 'STREAKS_TUTORIAL_DESC_1' },
  { titleKey: 'STREAKS_TUTORIAL_TITLE_2', descKey: 'STREAKS_TUTORIAL_DESC_2' },
  { titleKey: 'STREAKS_TUTORIAL_TITLE_3', descKey: 'STREAKS_TUTORIAL_DESC_3' },
] as const

/**
 * The page lists the three sections twice, six in all, so title keys would clash as React keys and
 * the position is used instead.
 */
export const examples = {
  'A whole page': () => (
    <View style={{ height: 480, margin: -16 }}>
      <TutorialScreen
        backGroundColor="#16171B"
        headerComponent={<Icon image={Pictures.stopwatch} size={120} />}
        bodyComponent={[...sections, ...sections].map((section, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: each stands there twice
          <TutorialSection key={position} {...section} theme={appTheme} />
        ))}
        buttonComponent={
          <View style={{ paddingHorizontal: 16 }}>
            <ButtonVariants.FilledButton
              text="Got it"
              textVariant="titleMedium"
              showEvent={QVEvents.NAVIGATE_BACK_BUTTON_SHOW}
              clickEvent={QVEvents.NAVIGATE_BACK_BUTTON_CLICK}
              onPress={() => {}}
            />
          </View>
        }
      />
    </View>
  ),
  // No theme is passed, so the one from useAppTheme applies.
  Sections: () => (
    <View style={{ height: 200 }}>
      <TutorialContent sections={sections} />
    </View>
  ),
}
