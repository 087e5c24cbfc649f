import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { Entrance } from './Entrance'

interface Props {
  /** The title: wider than the text, since it comes with line breaks of its own. */
  children: ReactNode
  text?: string
}

export const OnboardingWords = ({ children, text }: Props) => (
  <Entrance delay={100} style={styles.words}>
    <View style={styles.title}>{children}</View>
    {text && <TextVariants.BodyLarge text={text} style={{ textAlign: 'center' }} />}
  </Entrance>
)

const { spacing2, spacing4 } = appTheme.sizes

const styles = StyleSheet.create({
  words: { gap: spacing2 },
  title: { marginHorizontal: -spacing4 },
})
