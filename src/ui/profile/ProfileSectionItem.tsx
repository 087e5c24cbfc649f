/*
 * Draws a row with a title and an arrow, and reports both its showing and its presses. The two
 * events come from the caller, so the row itself knows nothing of the page it leads to.
 */
import caretRight from '@iconify-icons/ph/caret-right-bold'
import { Pressable, StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { Icon, TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  title: string
  /**
   * May be missing; a press is then still reported.
   */
  onClick?: () => void
  clickEvent: InAppEvent
  showEvent: InAppEvent
  arrowColor?: string
}

/** A row of the profile that leads to a page. */
export function ProfileSectionItem({
  title,
  onClick,
  clickEvent,
  showEvent,
  arrowColor = colors.onPrimarySurface,
}: Props) {
  const { loggingStore } = useDependencies()
  const onLayout = useOnLayout(() => loggingStore.logInAppEvent(showEvent))
  return (
    <Pressable
      role="button"
      style={styles.row}
      onLayout={onLayout}
      onPress={() => {
        // The click is reported after the handler has run, so a handler that throws leaves no
        // report.
        onClick?.()
        loggingStore.logInAppEvent(clickEvent)
      }}
    >
      <View style={styles.title}>
        <TextVariants.BodyMedium text={title} />
      </View>
      <Icon image={caretRight} color={arrowColor} />
    </Pressable>
  )
}

/**
 * The height is a minimum, so a title of several lines makes the row taller.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3, minHeight: 56 },
  title: { flex: 1 },
})
