/*
 * Draws a pressable row of fixed height with rounded corners, on a background the caller may
 * change. The other props go straight to the `Touchable`; the style comes after them, so it is the
 * one that counts.
 */
import type { ReactNode } from 'react'
import { type PressableProps, StyleSheet } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Touchable } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props extends Pick<PressableProps, 'onPress' | 'onLayout'> {
  children: ReactNode
  backgroundColor?: string
}

/** A row of the profile that stands by itself. */
export const ProfileCard = ({ backgroundColor = colors.secondarySurface, ...card }: Props) => (
  <Touchable {...card} style={[styles.card, { backgroundColor }]} />
)

/**
 * The height does not grow with the text, so the children have to fit into 58.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: 58,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius4,
  },
})
