import type { ReactNode } from 'react'
import { type DimensionValue, StyleSheet, useWindowDimensions, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'

interface Props {
  picture: Picture
  pictureSize: number
  title: string
  text: string
  /** Otherwise the words take all the room that they find. */
  wordsWidth?: DimensionValue
  button: ReactNode
}

/** Something that the user should do, and the button for it. It moves below words that need the whole width. */
export function PromptRow({ picture, pictureSize, title, text, wordsWidth, button }: Props) {
  const { fontScale } = useWindowDimensions()
  return (
    <View style={styles.row}>
      <Icon image={picture} size={pictureSize} />
      <View style={[styles.words, { flexBasis: 140 * fontScale, maxWidth: wordsWidth }]}>
        <TextVariants.TitleMedium text={title} style={{ textAlign: 'left' }} />
        <TextVariants.BodySmall text={text} />
      </View>
      <View style={styles.button}>{button}</View>
    </View>
  )
}

const { sizes } = appTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: sizes.spacing3 },
  words: { flexGrow: 1, flexShrink: 1 },
  button: { marginStart: 'auto' },
})
