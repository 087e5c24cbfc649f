/*
 * Lays out a tutorial text as titled sections inside a scroll view. One theme is settled on at the
 * top and handed to both the scroll view and the sections, so the two can't differ in colours or
 * spacing. The section itself takes its theme as a prop, which lets a page with its own layout use
 * it too.
 */
import { Fragment } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { type AppTheme, useAppTheme } from '@/core/theme/appTheme'
import { Spacer } from '../Spacer'
import { TextVariants } from '../texts/TextVariants'
import { TutorialScrollView } from './TutorialScrollView'

interface Section {
  /**
   * Also serves as the React key, so it must be unique within one list.
   */
  titleKey: TranslationKey
  descKey: TranslationKey
}

export function TutorialSection({ titleKey, descKey, theme: { sizes } }: Section & { theme: AppTheme }) {
  return (
    <View>
      <View style={{ flexDirection: 'row', alignItems: 'center', marginTop: sizes.spacing3 }}>
        <TextVariants.TitleMedium text={i18n.t(titleKey)} />
      </View>
      <Spacer size={sizes.spacing1} />
      <TextVariants.BodyMedium text={i18n.t(descKey)} />
    </View>
  )
}

interface Props {
  sections: readonly Section[]
  /**
   * Merged after the default paddings: a paddingTop given here replaces the safe area's share as
   * well.
   */
  contentStyle?: StyleProp<ViewStyle>
  theme?: AppTheme
}

/** Explains something in a few short sections. */
export function TutorialContent({ sections, contentStyle, theme: ownTheme }: Props) {
  const appTheme = useAppTheme()
  // The hook above runs even when a theme is passed in, since hooks can't be called conditionally.
  const theme = ownTheme ?? appTheme
  const { sizes } = theme
  const { top } = useSafeAreaInsets()
  return (
    <TutorialScrollView theme={theme}>
      <View
        style={[
          { paddingTop: sizes.spacing3 + top, paddingHorizontal: sizes.spacing3, paddingBottom: sizes.spacing6 },
          contentStyle,
        ]}
      >
        {sections.map((section, position) => (
          <Fragment key={section.titleKey}>
            {position > 0 && <Spacer size={sizes.spacing5} />}
            <TutorialSection {...section} theme={theme} />
          </Fragment>
        ))}
      </View>
    </TutorialScrollView>
  )
}
