/*
 * Sample views of the text components: the whole type scale, sentences with highlights and links,
 * and words too long for a phone. In the last group the headline and the number get smaller to
 * fit, while the two titles keep their size and are held to one line. The number counts as a
 * single word of 13 characters, as commas don't part words.
 */
import { View } from 'react-native'
import { TextVariants as Text } from './TextVariants'

/**
 * The links need a handler to be pressable; here nothing has to happen.
 */
const press = () => {}

/**
 * Colours are names from the theme, not CSS values, because the components look them up when they
 * convert the style.
 */
export const examples = {
  'Type scale': () => (
    <View>
      <Text.DisplayLarge text="12,480" />
      <Text.DisplaySmall text="12,480" />
      <Text.DisplayLargeHighlight text="+500" style={{ color: 'primary' }} />
      <Text.HeadlineLarge text="You Claimed" />
      <Text.HeadlineMedium text="Games" />
      <Text.HeadlineSmall text="Dragon & Dough" />
      <Text.HeadlineSmallHighlight text="+500" style={{ color: 'primary' }} />
      <Text.TitleLarge text="Special Games" style={{ textAlign: 'left' }} />
      <Text.TitleMedium text="Your Games" />
      <Text.TitleSmall text="45min" />
      <Text.TitleExtraSmall text="45min" />
      <Text.LabelLarge text="Word Orchard" />
      <Text.LabelMedium text="Played" />
      <Text.LabelSmall text="Pending" />
      <Text.BodyLarge text="Play your favorite games, earn coins, and swap them for cash or gift cards!" />
      <Text.BodyMedium text="Play your favorite games, earn coins, and swap them for cash or gift cards!" />
      <Text.BodySmall text="You've played 45 out of 120 min today" style={{ color: 'white', opacity: 0.7 }} />
      <Text.BodyExtraSmall text="Per min" />
    </View>
  ),
  // Who supplies the blanks differs. The first two carry them in their own words, as in "Play for
  // ", while the highlight and link sentences add them around the middle part. The text with two
  // links adds them only around its first link, so "and the " brings the one before the second.
  Sentences: () => (
    <View style={{ gap: 12 }}>
      <Text.BodyMedium
        bulletPoint="•"
        textBefore="Play for "
        text="30 minutes"
        textAfter=" every day, and the streak goes on for as long as you like."
        highlightStyle={{ color: 'custom-yellow' }}
      />
      <Text.LabelLarge textBefore="Reach " text="Bronze" textAfter=" first" highlightStyle={{ color: 'bronze' }} />
      <Text.TitleMediumWithHighlightColor textHighlight="150x" textAfter="more coins" />
      <Text.BodySmallWithHighlight textBefore="Earn up to" textHighlight="150x" textAfter="more coins" />
      <Text.BodySmallWithLink textBefore="Read our" textHighlight="terms" textAfter="first" onPressLink={press} />
      <Text.HeadlineSmallWithLink textBefore="I accept the" textHighlight="terms" textAfter="!" onPressLink={press} />
      <Text.BodyExtraSmallWithTwoLink
        textBeforeFirst="I accept the"
        textHighlightFirst="terms"
        textAfterFirst="and the "
        textHighlightSecond="privacy policy"
        onPressFirstLink={press}
        onPressSecondLink={press}
        style={{ color: 'grey' }}
      />
      <Text.DisplaySmallByLevel text="Gold" level="gold" />
    </View>
  ),
  'Long words': () => (
    <View style={{ gap: 12 }}>
      <Text.HeadlineLarge text="So bekommst du dein Willkommensgeschenk:" style={{ textAlign: 'center' }} />
      <Text.DisplayLarge text="1,234,567,890" />
      <Text.TitleLarge text="Nutzungsdatenzugriffsberechtigung" numberOfLines={1} />
      <Text.TitleMedium text="Spielzeitbelohnungsübersicht für Lieblingsspiele" numberOfLines={1} />
    </View>
  ),
}
