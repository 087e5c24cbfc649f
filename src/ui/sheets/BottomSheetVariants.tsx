/*
 * Puts the pieces that a caller hands over, such as an icon, texts and a button, into ready
 * layouts for the bottom sheet. Most layouts take out what they draw themselves and pass the rest
 * on through `Framed` to `BottomSheetContentBase`, which scrolls the content, keeps the button in
 * view, logs the show event and colours the rim. `BoostOverView` goes to that base directly. A
 * cross either collapses the sheet through the store or calls what the caller gave.
 */
import x from '@iconify-icons/ph/x-bold'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Icon, Spacer, TextVariants, Touchable } from '@/ui/kit'
import { BottomSheetContentBase, type ContentLook, type Gaps } from './BottomSheetContentBase'

const { colors, sizes } = appTheme

interface Slots extends ContentLook {
  iconComponent?: ReactNode
  contentComponent?: ReactNode
  buttonComponent?: ReactNode
}

/**
 * Left out, it counts as true in the layouts that take it.
 */
interface Closable {
  showClose?: boolean
}

/** News in a few words: picture, title, text. */
function InfoSmall({ iconComponent, contentComponent, ...frame }: Slots) {
  // The space above the buttons adds up on the way down: `spacing6` from here, `spacing3` from
  // `Framed` and `spacing9` from the base.
  return (
    <Framed gapAbove={sizes.spacing13} gapBelow={sizes.spacing6} {...frame}>
      <View style={styles.info}>
        <View style={styles.icon}>{iconComponent}</View>
        {contentComponent}
      </View>
    </Framed>
  )
}

/** A form that can be left. */
function InputSmall({ showClose = true, iconComponent, contentComponent, ...frame }: Slots & Closable) {
  return (
    <Framed {...frame}>
      {showClose && <CloseButton />}
      <View style={styles.icon}>{iconComponent}</View>
      {contentComponent}
    </Framed>
  )
}

/**
 * `showClose` stands before the spread, so a `showClose` among the slots would override it;
 * `Slots` declares none, so the cross stays away.
 */
const InputLarge = (slots: Slots) => <InputSmall showClose={false} {...slots} />

interface PromoProps extends ContentLook, Closable {
  iconComponent?: ReactNode
  headline: string
  description: string
  descriptionAlign?: 'left' | 'center'
  additionalInfo?: string
  additionalInfoColor?: ColorName
  buttonComponent?: ReactNode
}

/** An offer, told with a large picture. */
function PromoSmall({
  showClose = true,
  iconComponent,
  headline,
  description,
  descriptionAlign = 'center',
  additionalInfo,
  additionalInfoColor = 'tertiary-80',
  ...frame
}: PromoProps) {
  // Without the cross a spacer keeps the picture off the upper edge. `textAlign` has to follow
  // `CENTERED` in the description's style, or `descriptionAlign` would have no effect.
  return (
    <Framed {...frame}>
      {showClose ? <CloseButton /> : <Spacer size={sizes.spacing3} />}
      <View style={styles.picture}>{iconComponent}</View>
      <Spacer size={sizes.spacing3} />
      <TextVariants.HeadlineSmall text={headline} style={CENTERED} />
      <View style={styles.description}>
        <TextVariants.BodyMedium text={description} style={{ ...CENTERED, textAlign: descriptionAlign }} />
      </View>
      {additionalInfo && (
        <TextVariants.BodyExtraSmall
          text={additionalInfo}
          style={{ color: additionalInfoColor, textAlign: 'center' }}
        />
      )}
    </Framed>
  )
}

/** What the user gets, with all that is to be known about it. */
function RewardSmall({
  headlineComponent,
  iconComponent,
  contentComponent,
  ...frame
}: Slots & { headlineComponent?: ReactNode }) {
  return (
    <Framed {...frame}>
      {headlineComponent}
      <View style={styles.rewardIcon}>{iconComponent}</View>
      <Details>{contentComponent}</Details>
    </Framed>
  )
}

function TutorialSmall({ iconComponent, headline, contentComponent, ...frame }: Slots & { headline: string }) {
  return (
    <Framed {...frame}>
      <View style={styles.tutorial}>
        {iconComponent}
        <TextVariants.TitleMedium text={headline} />
        {contentComponent}
      </View>
    </Framed>
  )
}

interface OverviewProps extends ContentLook {
  onPressClose?: () => void
  contentComponent: ReactNode
}

/** A list of cards, without a button. */
function BoostOverView({ onPressClose, contentComponent, ...look }: OverviewProps) {
  // No buttons are handed over, yet the base still lays out their padded box. It needs that
  // height, as it reports nothing to the sheet while the buttons measure zero.
  return (
    <BottomSheetContentBase
      {...look}
      contentComponents={
        <>
          {onPressClose && <CloseIcon onPress={onPressClose} />}
          <Details>{contentComponent}</Details>
        </>
      }
    />
  )
}

/** All layouts that the contents of the sheet are made of. */
export const BottomSheetVariants = {
  InfoSmall,
  InputLarge,
  InputSmall,
  PromoSmall,
  RewardSmall,
  TutorialSmall,
  BoostOverView,
}

interface FramedProps extends ContentLook, Gaps {
  children: ReactNode
  buttonComponent?: ReactNode
}

/**
 * The wrapper around the button is drawn even when there is none, so its bottom margin counts in
 * the measured height either way.
 */
function Framed({ children, buttonComponent, gapBelow = 0, ...frame }: FramedProps) {
  return (
    <BottomSheetContentBase
      {...frame}
      gapBelow={gapBelow + sizes.spacing3}
      contentComponents={children}
      buttonComponents={<View style={styles.buttons}>{buttonComponent}</View>}
    />
  )
}

/**
 * Collapses through the store rather than a callback, so layouts that use it need no close handler
 * from their caller.
 */
function CloseButton() {
  const { bottomSheetStore } = useDependencies()
  return <CloseIcon onPress={() => bottomSheetStore.collapse()} />
}

function CloseIcon({ onPress }: { onPress: () => void }) {
  return (
    <Touchable
      aria-label={i18n.t('LAUNCH_ERROR_DIALOG_CLOSE_BUTTON')}
      hitSlop={12}
      onPress={onPress}
      style={styles.close}
    >
      <Icon image={x} color={colors.onSecondarySurface} />
    </Touchable>
  )
}

/** What doesn't fit scrolls with the rest of the sheet: a list in the list would keep the finger to itself. */
const Details = ({ children }: { children: ReactNode }) => <View style={styles.details}>{children}</View>
const CENTERED = { color: 'on-primary-surface', textAlign: 'center' } as const

/**
 * `picture` caps the width at 312, the same number as `MOST_WIDTH` in `WonCoins`, which fits its
 * text to it: change both together. `details` keeps even short contents at least 140 high.
 */
const styles = StyleSheet.create({
  info: { alignItems: 'center' },
  icon: { alignSelf: 'center', alignItems: 'center', marginBottom: sizes.spacing4 },
  picture: { alignSelf: 'center', alignItems: 'center', maxWidth: 312, maxHeight: 176 },
  description: { marginTop: sizes.spacing2, marginBottom: sizes.spacing2 },
  rewardIcon: { alignItems: 'center', marginVertical: sizes.spacing5 },
  tutorial: { gap: sizes.spacing4 },
  details: { minHeight: 140 },
  close: { alignSelf: 'flex-end' },
  buttons: { width: '100%', marginBottom: sizes.spacing6 },
})
