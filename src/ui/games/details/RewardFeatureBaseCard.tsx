import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'

interface Props {
  /** Logged once, whether the user has scrolled to the card or not. */
  cardShowEvent?: InAppEvent
  children?: ReactNode
}

/** The frame of all cards that say what a game pays. */
export function RewardFeatureBaseCard({ cardShowEvent, children }: Props) {
  const { loggingStore } = useDependencies()
  const isLogged = useRef(false)

  const logOnce = () => {
    if (!isLogged.current) loggingStore.logInAppEvent(cardShowEvent)
    isLogged.current = true
  }

  return (
    <View onLayout={cardShowEvent && logOnce} style={styles.card}>
      {children}
    </View>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    width: '100%',
    marginTop: sizes.spacing4,
    overflow: 'hidden',
    borderRadius: sizes.radius3,
    backgroundColor: colors.secondarySurface,
  },
})
