/*
 * Builds the app bars from one shared frame, which paints the background and keeps the row clear
 * of the status bar. The main variants set their content against a coin counter; the secondary
 * ones begin with a back button. Screens pick a variant from the one exported object and hand in
 * colours, title and counter.
 */
import caretLeft from '@iconify-icons/ph/caret-left-bold'
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { type ColorName, getThemeColor } from '@/core/theme/getThemeColor'
import { ButtonVariants } from '../buttons/ButtonVariants'
import { TextVariants } from '../texts/TextVariants'

interface BarProps {
  /**
   * Goes into the style as it is, so it has to be a real colour value.
   */
  backgroundColor: string
}

interface TitleProps extends BarProps {
  titleText: string
}

interface WalletProps extends TitleProps {
  /** As a rule one of `CoinCounterVariants`. */
  coinCounterComponent: ReactNode
}

interface SecondaryProps extends TitleProps {
  /**
   * The name of a theme colour, such as 'on-primary'; it tints both the title and the back arrow.
   */
  textColor?: ColorName
}

/** Its colour also lies behind the status bar. */
function Bar({ backgroundColor, style, children }: BarProps & { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  // The inset is padding around the row and doesn't eat into its height: with an inset of 24 the
  // bar is at least 24 + 64 = 88 high.
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, { backgroundColor, paddingTop: top }]}>
      <View style={[styles.row, style]}>{children}</View>
    </View>
  )
}

/**
 * A given `onPress` replaces going back altogether, so the caller then has to leave the screen
 * itself. The show and click events are the same in both cases.
 */
function BackButton({ color, onPress }: { color?: ColorName; onPress?: () => void }) {
  const navigation = useNavigation()
  return (
    <ButtonVariants.IconButton
      image={caretLeft}
      iconSize={24}
      buttonColor={getThemeColor(appTheme.colors, color)}
      text={i18n.t('BACK')}
      showEvent={QVEvents.NAVIGATE_BACK_BUTTON_SHOW}
      clickEvent={QVEvents.NAVIGATE_BACK_BUTTON_CLICK}
      onPress={onPress ?? (() => navigation.goBack())}
    />
  )
}

/** For a row of buttons on one of the tabs. */
function Main({
  backgroundColor,
  buttons,
  coinCounterComponent,
}: BarProps & { buttons?: ReactNode; coinCounterComponent: ReactNode }) {
  // The box around the buttons is drawn even when there are none: with `space-between` a lone
  // counter would slip to the start of the row.
  return (
    <Bar backgroundColor={backgroundColor} style={styles.main}>
      <View style={styles.buttons}>{buttons}</View>
      {coinCounterComponent}
    </Bar>
  )
}

/** For one of the tabs. */
function MainTitle({ titleText, backgroundColor, coinCounterComponent }: WalletProps) {
  return (
    <Bar backgroundColor={backgroundColor} style={styles.main}>
      <View style={styles.title}>
        <TextVariants.HeadlineMedium text={titleText} numberOfLines={1} ellipsizeMode="tail" />
      </View>
      {coinCounterComponent}
    </Bar>
  )
}

/** For a screen that was opened from another. */
function Secondary(props: SecondaryProps) {
  // Its props leave out `onClose`, so the button falls back to the navigation's own way back.
  return <SecondaryClose {...props} />
}

/** The same, for a screen that has its own way to close. */
function SecondaryClose({ titleText, textColor, backgroundColor, onClose }: SecondaryProps & { onClose?: () => void }) {
  return (
    <Bar backgroundColor={backgroundColor} style={styles.secondary}>
      <BackButton color={textColor} onPress={onClose} />
      <View style={styles.title}>
        <TextVariants.TitleMedium
          role="heading"
          text={titleText}
          numberOfLines={2}
          style={{ color: textColor, textAlign: 'left' }}
        />
      </View>
    </Bar>
  )
}

function SecondaryWithWallet({ titleText, backgroundColor, coinCounterComponent }: WalletProps) {
  // The title shares the row with the counter and gets one line. Title and arrow keep their
  // default colours, as this variant takes no `textColor`.
  return (
    <Bar backgroundColor={backgroundColor} style={styles.secondary}>
      <BackButton />
      <View style={styles.title}>
        <TextVariants.TitleMedium role="heading" text={titleText} numberOfLines={1} ellipsizeMode="tail" />
      </View>
      {coinCounterComponent}
    </Bar>
  )
}

export const AppBarVariants = { Main, MainTitle, Secondary, SecondaryClose, SecondaryWithWallet }

/**
 * Has to stand above `styles`, which reads it while the module loads; the components read both
 * only when they are drawn.
 */
const { sizes } = appTheme

/**
 * A variant's style comes after `row`, so the `gap` of 0 in `secondary` wins. The negative margin
 * of `buttons` takes back part of the bar's side padding. `title` fills what the others leave,
 * which keeps the counter at the end and gives long text a width to be cut at.
 */
const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, gap: sizes.spacing2 },
  main: { justifyContent: 'space-between', paddingHorizontal: sizes.spacing4 },
  secondary: { gap: 0, paddingEnd: sizes.spacing4 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1, marginStart: -sizes.spacing2 },
  title: { flex: 1, alignItems: 'flex-start' },
})
