import x from '@iconify-icons/ph/x-bold'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Icon, Spacer, TextVariants, Touchable } from '@/ui/kit'
import { ScrollViewWithIndicator } from '@/ui/kit/ScrollViewWithIndicator'
import { BottomSheetContentBase, type ContentLook } from './BottomSheetContentBase'

const { colors, sizes } = appTheme

interface Slots extends ContentLook {
  iconComponent?: ReactNode
  contentComponent?: ReactNode
  buttonComponent?: ReactNode
}

interface Closable {
  showClose?: boolean
}

/** News in a few words: picture, title, text. */
function InfoSmall({ iconComponent, contentComponent, ...frame }: Slots) {
  return (
    <Framed {...frame}>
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

function Framed({
  children,
  buttonComponent,
  ...look
}: ContentLook & { children: ReactNode; buttonComponent?: ReactNode }) {
  return (
    <BottomSheetContentBase
      {...look}
      contentComponents={children}
      buttonComponents={<View style={styles.buttons}>{buttonComponent}</View>}
    />
  )
}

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

function Details({ children }: { children: ReactNode }) {
  return (
    <ScrollViewWithIndicator
      flexibleIndicator={false}
      indicatorHeight={80}
      style={styles.details}
      scrollIndicatorContainerStyle={styles.track}
      scrollIndicatorStyle={styles.indicator}
    >
      {children}
    </ScrollViewWithIndicator>
  )
}

const CENTERED = { color: 'on-primary-surface', textAlign: 'center' } as const

const styles = StyleSheet.create({
  info: { alignItems: 'center', paddingTop: sizes.spacing13, paddingBottom: sizes.spacing6 },
  icon: { alignSelf: 'center', alignItems: 'center', marginBottom: sizes.spacing4 },
  picture: { alignSelf: 'center', alignItems: 'center', maxWidth: 312, maxHeight: 176 },
  description: { marginTop: sizes.spacing2, marginBottom: sizes.spacing2 },
  rewardIcon: { alignItems: 'center', marginVertical: sizes.spacing5 },
  tutorial: { gap: sizes.spacing4 },
  details: { minHeight: 140 },
  track: { width: 2, backgroundColor: colors.secondaryContainer },
  indicator: { width: 2, backgroundColor: colors.secondary },
  close: { alignSelf: 'flex-end' },
  buttons: { width: '100%', marginTop: sizes.spacing3, marginBottom: sizes.spacing6 },
})
