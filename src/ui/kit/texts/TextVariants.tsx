/*
 * Builds the app's texts as components, gathered in one table. Most come from factories that take
 * a step of the type scale and return a component drawing through `TextBase`; the step's font
 * comes first and the caller's narrow style, turned into a real one by `convert`, lies over it.
 * Sentences nest further texts in one paragraph, so that they wrap together. The factories run
 * once, when the module loads: calling one while rendering would make a new component type each
 * time and mount its text anew.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, type TextProps, type TextStyle, useWindowDimensions, View } from 'react-native'
import { AppFontFamily, AppTypography, type TypeStep, withLetters } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { fitLongWords } from './fitLongWords'
import { TextBase } from './TextBase'
import { convertPropsStyleToTextStyle, type TextPropsStyle } from './textStyle'

type Alignment = 'left' | 'center'

interface PlainProps extends Pick<TextProps, 'numberOfLines' | 'ellipsizeMode' | 'role'> {
  text?: string
  style?: TextPropsStyle
}

/** Words around the text put it in the middle of a sentence, where it stands out. */
interface HighlightProps extends PlainProps {
  textBefore?: string
  textAfter?: string
  highlightStyle?: TextPropsStyle
}

interface SentenceProps {
  textBefore?: string
  textHighlight: string
  textAfter?: string
  style?: TextPropsStyle
}

interface LinkProps extends SentenceProps {
  onPressLink: () => void
}

/**
 * Without an alignment the third argument stays undefined, and the converter's default, left,
 * applies. An alignment in the style wins over both. With 'center' given here, a text is centred
 * except in Japanese.
 */
const convert = (style?: TextPropsStyle, textAlign?: Alignment) =>
  convertPropsStyleToTextStyle(appTheme, style, textAlign && { textAlign })

/**
 * `fixed` comes last and can't be changed by the caller: `BodySmallCustomGrey` keeps its grey even
 * when the style names a colour.
 */
function plain(step: TypeStep, textAlign?: Alignment, fixed?: TextStyle) {
  return ({ text, style, ...element }: PlainProps) => (
    <TextBase variant={step} style={[convert(style, textAlign), fixed]} {...element}>
      {text}
    </TextBase>
  )
}

/** Large enough for a single word to be wider than the phone. */
function large(step: TypeStep, fixed?: TextStyle) {
  // Headline steps are announced as headings, display steps aren't. A role from the caller
  // replaces this one, as the remaining props are spread after it.
  const role = step.startsWith('headline') ? 'heading' : undefined
  // A missing text must still be a string here, since `fitLongWords` searches it for words.
  return ({ text = '', style, ...element }: PlainProps) => {
    const { width } = useWindowDimensions()
    // Follows the window's width, so turning the phone fits the text again. For example, a word of
    // 20 letters at size 32 in a window 360 wide is scaled by 312 / (20 × 0.6 × 32) = 0.8125, to
    // size 26.
    const size = fitLongWords(text, withLetters(AppTypography[step]), width)
    return (
      <TextBase variant={step} role={role} style={[size, convert(style), fixed]} {...element}>
        {text}
      </TextBase>
    )
  }
}

/**
 * `step` sets the paragraph and `middle` the font of the words that stand out in it.
 */
function highlighted(step: TypeStep, middle: TypeStep, textAlign?: Alignment) {
  return ({ text, textBefore, textAfter, style, highlightStyle, ...limits }: HighlightProps) => {
    const base = convert(style, textAlign)
    const highlight = highlightStyle && convert(highlightStyle)
    // A text that stands alone has nothing to stand out from: it keeps the font of `step`, not
    // that of `middle`, and `highlightStyle` is laid over the whole of it.
    if (!textBefore && !textAfter) {
      return (
        <TextBase variant={step} style={[base, highlight]} {...limits}>
          {text}
        </TextBase>
      )
    }
    return (
      <TextBase variant={step} style={base}>
        {textBefore}
        <Text style={[withLetters(AppTypography[middle]), highlight]} {...limits}>
          {text}
        </Text>
        {textAfter}
      </TextBase>
    )
  }
}

/** One paragraph of three parts, with a blank on both sides of the middle one. */
function sentence(
  step: TypeStep,
  { textBefore, textAfter, style }: Omit<SentenceProps, 'textHighlight'>,
  run: ReactNode,
) {
  // The blanks around `run` are part of this line. Callers pass their words without them, or they
  // would double: "Read our", "terms" and "first" become "Read our terms first".
  return (
    <TextBase variant={step} style={convert(style)}>
      {textBefore} {run} {textAfter}
    </TextBase>
  )
}

function withLink(step: TypeStep) {
  // Only the inner text has the role and the handler, so the words around it don't react. The
  // caller's style goes to both, and a colour in it replaces the link's own while the underline
  // stays.
  return ({ textHighlight, onPressLink, style, ...around }: LinkProps) =>
    sentence(
      step,
      { style, ...around },
      <Text role="link" onPress={onPressLink} style={[styles.link, convert(style)]}>
        {textHighlight}
      </Text>,
    )
}

/** Sets a bullet in front, so that all lines of the text begin at the same edge. */
function withBullet(step: TypeStep, Content: (props: HighlightProps) => ReactNode) {
  // The bullet and the content are separate columns, which makes wrapped lines start beside the
  // bullet and not under it. Both get the caller's style, so they share its colour. Without a
  // bullet the content is returned bare, with no view around it.
  return ({ bulletPoint, ...props }: HighlightProps & { bulletPoint?: string }) => {
    if (!bulletPoint) return <Content {...props} />
    return (
      <View style={styles.bulletPoint}>
        <TextBase variant={step} style={[convert(props.style), styles.bullet]}>
          {bulletPoint}{' '}
        </TextBase>
        <View style={styles.besideBullet}>
          <Content {...props} />
        </View>
      </View>
    )
  }
}

function DisplaySmallByLevel({ level, ...props }: PlainProps & { level?: string }) {
  // Any other level, or none, counts as bronze. The colour is spread last below, so it wins over
  // one in the caller's style.
  const color = level === 'silver' || level === 'gold' ? level : 'bronze'
  return <LevelText {...props} style={{ ...props.style, color }} />
}

function TitleMediumWithHighlightColor({ textHighlight, textAfter, style }: Omit<SentenceProps, 'textBefore'>) {
  return (
    <TextBase variant="titleMedium" style={convert(style, 'center')}>
      <Text style={styles.primary}>{textHighlight}</Text> {textAfter}
    </TextBase>
  )
}

/**
 * Names no size, so the highlighted words take that of the paragraph they are nested in.
 */
const BOLD = { fontFamily: AppFontFamily[700], letterSpacing: 0.1 }

function BodySmallWithHighlight({
  textHighlight,
  highlightStyle,
  ...props
}: SentenceProps & { highlightStyle?: TextPropsStyle }) {
  // A given style replaces the bold font instead of adding to it.
  const highlight = highlightStyle ? convert(highlightStyle) : withLetters(BOLD)
  return sentence('bodySmall', props, <Text style={highlight}>{textHighlight}</Text>)
}

interface TwoLinkProps {
  textBeforeFirst?: string
  textHighlightFirst: string
  /** Ends with a blank where one is wanted before the second link. */
  textAfterFirst?: string
  textHighlightSecond: string
  onPressFirstLink: () => void
  onPressSecondLink: () => void
  style?: TextPropsStyle
}

function BodyExtraSmallWithTwoLink({ style, ...props }: TwoLinkProps) {
  // The caller's style lies over the quiet one, so a colour given for the sentence also colours
  // both links, and the underline sets them apart.
  const link = [styles.quietLink, convert(style)]
  return (
    <TextBase variant="bodyExtraSmall" style={convert(style)}>
      {props.textBeforeFirst}{' '}
      <Text role="link" onPress={props.onPressFirstLink} style={link}>
        {props.textHighlightFirst}
      </Text>{' '}
      {props.textAfterFirst}
      <Text role="link" onPress={props.onPressSecondLink} style={link}>
        {props.textHighlightSecond}
      </Text>
    </TextBase>
  )
}

/**
 * The line height is fixed, so it stays 50 even when a long word makes the letters smaller.
 */
const LevelText = large('displaySmall', { lineHeight: 50, textAlignVertical: 'center' })

/** All texts of the app. Titles are centred unless their style says otherwise. */
export const TextVariants = {
  DisplayLarge: large('displayLarge'),
  DisplayMedium: large('displayMedium'),
  DisplaySmall: large('displaySmall'),
  DisplaySmallByLevel,
  DisplayLargeHighlight: large('displayLargeHighlight'),
  HeadlineLarge: large('headlineLarge'),
  HeadlineMedium: large('headlineMedium'),
  HeadlineSmall: large('headlineSmall'),
  HeadlineSmallHighlight: large('headlineSmallHighlight'),
  HeadlineSmallWithLink: withLink('headlineSmall'),
  TitleLarge: plain('titleLarge', 'center'),
  TitleMedium: plain('titleMedium', 'center'),
  TitleMediumWithHighlightColor,
  TitleSmall: highlighted('titleSmall', 'titleSmall', 'center'),
  TitleExtraSmall: plain('titleExtraSmall', 'center'),
  LabelLarge: highlighted('labelLarge', 'labelLargeHighlight'),
  LabelMedium: plain('labelMedium'),
  LabelSmall: plain('labelSmall'),
  BodyLarge: withBullet('bodyLarge', plain('bodyLarge')),
  BodyMedium: withBullet('bodyMedium', highlighted('bodyMedium', 'bodyMediumHighlight')),
  BodySmall: plain('bodySmall'),
  BodySmallCustomGrey: plain('bodySmall', 'left', { color: '#9F9F9F' }),
  BodySmallWithHighlight,
  BodySmallWithLink: withLink('bodySmall'),
  BodyExtraSmall: plain('bodyExtraSmall'),
  BodyExtraSmallWithTwoLink,
}

const { colors } = appTheme

const styles = StyleSheet.create({
  primary: { color: colors.primary },
  link: { color: colors.primary, textDecorationLine: 'underline' },
  quietLink: { color: colors.dimSurface, textDecorationLine: 'underline' },
  bulletPoint: { flexDirection: 'row', alignItems: 'flex-start' },
  // Else a long text takes the blank behind it.
  bullet: { flexShrink: 0 },
  besideBullet: { flexShrink: 1 },
})
