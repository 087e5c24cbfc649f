/*
 * Builds a page from three slots: header and body scroll together, while the button lies over the
 * bottom edge. The app bar comes first in the column and the scroll area takes the height that is
 * left.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { appTheme } from '@/core/theme/appTheme'
import { AppBarVariants } from '../bars/AppBarVariants'
import { TutorialScrollView } from './TutorialScrollView'

interface Props {
  /**
   * Painted on both the page and the app bar, so that no edge shows between them.
   */
  backGroundColor: string
  headerComponent?: ReactNode
  bodyComponent?: ReactNode
  buttonComponent?: ReactNode
}

/** A page that explains something, with its button always in reach. */
export function TutorialScreen({ backGroundColor, headerComponent, bodyComponent, buttonComponent }: Props) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.page, { backgroundColor: backGroundColor }]}>
      <AppBarVariants.Secondary titleText="" backgroundColor={backGroundColor} />
      <View style={styles.scrollArea}>
        <TutorialScrollView theme={appTheme}>
          <View style={[styles.header, { paddingTop: top }]}>{headerComponent}</View>
          <View style={styles.body}>{bodyComponent}</View>
        </TutorialScrollView>
      </View>
      <View style={[styles.button, { paddingBottom: sizes.spacing6 + bottom }]}>{buttonComponent}</View>
    </View>
  )
}

/**
 * The component reads this only when it renders, but the styles below need it at load, so it must
 * stay above them.
 */
const { sizes } = appTheme

/**
 * The button is out of the flow and pushes nothing up; the margin of scrollArea reserves its room.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  scrollArea: { flex: 1, marginBottom: sizes.buttonHeight + sizes.spacing6 },
  header: { width: '100%', alignItems: 'center' },
  body: { paddingHorizontal: sizes.spacing6, paddingBottom: sizes.spacing6 },
  button: { position: 'absolute', bottom: 0, width: '100%' },
})
