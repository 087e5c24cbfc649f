/*
 * Draws a boost as a strip with icon, two lines of text and a changing end. The outer component
 * settles width, corners and whether the whole strip can be pressed; the inner ones lay out the
 * content and choose between time, button and nothing. The time is only shown, not counted down,
 * so the caller has to keep passing a fresh `endsIn`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { secondsToTime } from '@/util/timeTexts'
import { ButtonVariants } from '../buttons/ButtonVariants'
import { Touchable } from '../Touchable'
import { TextVariants } from '../texts/TextVariants'

interface Props {
  icon: ReactNode
  title?: string
  description?: string
  color?: string
  onPress?: () => void
  /** Seconds. */
  endsIn?: number
  /** One of several: it has its own width and round corners. */
  isList?: boolean
  /**
   * Ignored without `isList`.
   */
  width?: number
  buttonClickEvent?: InAppEvent
  buttonShowEvent?: InAppEvent
  onBannerPress?: () => void
  isClickable?: boolean
}

const { colors, sizes } = appTheme
/**
 * `as const` keeps the literal types, which the text components' style needs instead of plain
 * strings.
 */
const onPromo = { color: 'onPromo3', textAlign: 'left' } as const

/** A boost: what it does, and either how long it goes on or a button that starts it. */
export function BoosterBanner({ isList, width, isClickable, onBannerPress, ...content }: Props) {
  // A missing width or one of 0 falls back to the full width, even in a list.
  const ownWidth = isList && width ? { width } : styles.fullWidth
  // It takes both the flag and a handler to make the strip pressable. In that case the width moves
  // to the outer `Touchable` and the banner fills it.
  if (!isClickable || !onBannerPress) return <Banner {...content} style={[ownWidth, isList && styles.round]} />
  return (
    <Touchable onPress={onBannerPress} style={ownWidth}>
      <Banner {...content} style={[styles.fullWidth, isList && styles.round]} />
    </Touchable>
  )
}

/**
 * Whatever isn't drawn here is collected in `end` and goes to the right-hand side untouched.
 */
function Banner({
  icon,
  title,
  description,
  color,
  style,
  ...end
}: Pick<Props, 'icon' | 'title' | 'description' | 'color'> & End & { style: object }) {
  return (
    <View style={[styles.banner, { backgroundColor: color }, style]}>
      {icon}
      <View style={styles.texts}>
        <TextVariants.LabelMedium text={title} numberOfLines={1} style={onPromo} />
        <TextVariants.LabelMedium text={description} numberOfLines={1} style={onPromo} />
      </View>
      <BannerEnd {...end} />
    </View>
  )
}

type End = Pick<Props, 'endsIn' | 'onPress' | 'buttonShowEvent' | 'buttonClickEvent'>

/**
 * Time left wins over the button: a running boost shows its time even if `onPress` is given.
 */
function BannerEnd({ endsIn = 0, onPress, buttonShowEvent, buttonClickEvent }: End) {
  if (endsIn > 0) {
    // The text has to hold two parts with exactly ': ' between them, such as 01h and 02m. With
    // another separator the first box would get the whole text and the second none. The colon is
    // drawn again between the boxes.
    const [first, second] = secondsToTime(endsIn).split(': ')
    return (
      <View>
        <TextVariants.LabelSmall text={i18n.t('BOOSTER_BANNER_ENDS_IN')} style={onPromo} />
        <View style={styles.time}>
          <TimeBox text={first} />
          <TextVariants.TitleSmall text=":" style={onPromo} />
          <TimeBox text={second} />
        </View>
      </View>
    )
  }
  // A handler alone brings up no button; both events have to be there as well.
  if (!onPress || !buttonShowEvent || !buttonClickEvent) return null
  return (
    <ButtonVariants.FilledSecondaryButton
      color={colors.primarySurface}
      textColor={colors.onPrimarySurface}
      text={i18n.t('BOOSTER_BANNER_ACTIVATE_BUTTON')}
      onPress={onPress}
      showEvent={buttonShowEvent}
      clickEvent={buttonClickEvent}
    />
  )
}

/**
 * The width is fixed, so the strip doesn't shift as the digits change.
 */
function TimeBox({ text }: { text: string }) {
  return (
    <View style={styles.timeBox}>
      <TextVariants.TitleSmall text={text} style={{ color: 'on-primary-surface' }} />
    </View>
  )
}

/**
 * `round` needs its `overflow` to cut the icon and background at the corners. `maxHeight` caps the
 * strip at 45, whatever the icon's size.
 */
const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  round: { borderRadius: sizes.radius2, overflow: 'hidden' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    maxHeight: 45,
    paddingEnd: sizes.spacing2,
  },
  texts: { flex: 1 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  timeBox: {
    width: 41,
    height: 24,
    justifyContent: 'center',
    padding: sizes.spacing1,
    borderRadius: sizes.radius2,
    backgroundColor: colors.primarySurface,
  },
})
