/*
 * Holds the two rows that the cards of installed games are built from: the title with the game's
 * icon, and a label with its value. Both give the text all the free width, which pushes whatever
 * follows it to the right edge.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { GameIcon } from '../media/GameIcon'

interface TitleProps {
  app: PartnerApp
  iconSize: number
  /** Stands in the upper right corner. */
  children?: ReactNode
}

/**
 * Long names end after two lines. Without children the name simply reaches to the edge.
 */
export const GameTitle = ({ app, iconSize, children }: TitleProps) => (
  <View style={styles.title}>
    <GameIcon app={app} size={iconSize} />
    <View style={styles.words}>
      <TextVariants.TitleMedium text={app.name} numberOfLines={2} style={{ textAlign: 'left' }} />
    </View>
    {children}
  </View>
)

/** A label, with its value at the right edge. */
export const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <View style={styles.words}>
      <TextVariants.BodyMedium text={label} style={{ color: 'on-secondary-surface', opacity: 0.7 }} />
    </View>
    <View style={styles.value}>{children}</View>
  </View>
)

const { sizes } = appTheme

/**
 * The minimum height keeps rows with and without an icon equally tall, so that the facts on a card
 * stay evenly spaced.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3 },
  words: { flex: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3, minHeight: 28 },
  value: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
})
