import { type ReactNode, useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Icon } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'

const { colors, sizes } = appTheme

export interface ExtraRewardCardProps {
  /** Of the card's upper edge. */
  decorationColor?: string
  /** An address, or one of the app's own pictures. */
  icon?: string | Picture
  /** Stands in the upper right corner. */
  header?: ReactNode
  /** Logged once, whether the user has scrolled to the card or not. */
  showEvent: InAppEvent
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The frame of the small cards that show further ways to earn. It fills the room that it is given. */
export function ExtraRewardCard({
  decorationColor = colors.primary,
  icon,
  header,
  showEvent,
  style,
  children,
}: ExtraRewardCardProps) {
  const { loggingStore } = useDependencies()
  useEffect(() => loggingStore.logInAppEvent(showEvent), [loggingStore, showEvent])

  return (
    <View style={[styles.card, { backgroundColor: decorationColor }, style]}>
      <View style={styles.content}>
        <View style={styles.header}>{header}</View>
        {icon && <Icon image={typeof icon === 'string' ? { uri: icon } : icon} size={56} />}
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', borderRadius: sizes.radius3 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    // Leaves no more of the decoration colour than a band along the top.
    marginTop: 2,
    marginHorizontal: -1,
    marginBottom: -1,
    padding: sizes.spacing2,
    borderRadius: sizes.radius3,
    backgroundColor: colors.secondarySurface,
  },
  header: { width: '100%', height: 14, alignItems: 'flex-end' },
})
