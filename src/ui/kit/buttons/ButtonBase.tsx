import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { reportError } from '@/core/reportError'
import type { TypeStep } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView } from '@/platform/components/MovingView'
import { Ripple } from '@/platform/components/Ripple'
import { useDependency } from '@/ui/hooks/useDependencies'
import { Icon, type Picture } from '../Icon'
import { TextBase } from '../texts/TextBase'
import { InViewPort } from './InViewPort'

export interface ButtonProps extends Omit<PressableProps, 'children' | 'style' | 'onPress' | 'disabled'> {
  /** Buttons that are only an icon don't show it: screen readers say it. */
  text?: string
  /** Outlined buttons keep theirs. */
  textVariant?: TypeStep
  image?: Picture
  isImageLeft?: boolean
  /** Of the ground or the outline, which are `primary` without it; where there is neither, of the label or icon. */
  buttonColor?: string
  disabled?: boolean
  /** Of a filled button whose label can be read on it: on the usual grey a light one takes its place. */
  disabledColor?: string
  /** Logged whenever the button has come fully onto the screen. */
  showEvent: InAppEvent
  clickEvent: InAppEvent
  onPress?: (event: GestureResponderEvent) => void
  iconSize?: number
  style?: StyleProp<ViewStyle>
  /** Its colour also holds while the button is disabled. */
  textStyle?: StyleProp<TextStyle>
  /** Without the lip that makes large buttons stand out. */
  isFlat?: boolean
}

const { colors, sizes } = appTheme

/** What `buttonColor` paints, and the label's colour where it doesn't paint that. */
const KINDS = {
  text: { paints: 'label', label: colors.onSurface },
  filled: { paints: 'backgroundColor', label: colors.onPrimary },
  'filled-with-image': { paints: 'backgroundColor', label: colors.onPrimary },
  outline: { paints: 'borderColor', label: colors.onSurface },
  'outline-with-image': { paints: 'borderColor', label: colors.onSurface },
  icon: { paints: 'label', label: colors.onSurface },
  fab: { paints: 'nothing', label: colors.onPrimary },
} as const

export type ButtonKind = keyof typeof KINDS

/** Every button of the app: it reports when it is seen and pressed. */
export function ButtonBase({ variant, ...props }: ButtonProps & { variant: ButtonKind }) {
  const [loggingStore] = useDependency('LoggingStore')
  const { showEvent, clickEvent, onPress = reportMissingHandler } = props
  return (
    <InViewPort onChange={isVisible => isVisible && loggingStore?.logInAppEvent(showEvent)}>
      {variant in KINDS && (
        <Control
          {...props}
          variant={variant}
          onPress={event => {
            loggingStore?.logInAppEvent(clickEvent)
            onPress(event)
          }}
        />
      )}
    </InViewPort>
  )
}

const reportMissingHandler = () => reportError('Button does not have an onPress handler')

function Control({
  variant,
  text,
  textVariant = 'labelLarge',
  image,
  isImageLeft = true,
  buttonColor,
  disabled = false,
  disabledColor = colors.surfaceDisabled,
  iconSize = 30,
  style,
  textStyle,
  isFlat = false,
  showEvent,
  clickEvent,
  ...pressable
}: ButtonProps & { variant: ButtonKind }) {
  const { paints, label } = KINDS[variant]
  const isIcon = variant === 'icon'
  const paint = disabled ? disabledColor : (buttonColor ?? colors.primary)
  const isRaised = paints === 'backgroundColor' && !isFlat && !disabled
  const color = disabled ? colors.onSurfaceDisabled : (paints === 'label' && buttonColor) || label
  const { color: imageColor = color } = StyleSheet.flatten(textStyle) ?? {}

  return (
    <Pressable
      role="button"
      aria-label={isIcon ? text : undefined}
      disabled={disabled}
      android_ripple={{ color: 'transparent' }}
      {...pressable}
      style={({ pressed }) => [
        isIcon ? styles.icon : styles.box,
        paints === 'borderColor' && { borderWidth: 2, borderColor: paint },
        paints === 'backgroundColor' && { backgroundColor: paint },
        variant === 'fab' && styles.fab,
        isRaised && styles.raised,
        style,
        pressed && (isRaised ? styles.pressed : styles.faded),
      ]}
    >
      {({ pressed }) => (
        <>
          <Ripple
            color={paints === 'backgroundColor' ? colors.primaryRipple : colors.primaryContainerRipple}
            style={[isIcon ? styles.icon : styles.box, style]}
          />
          <MovingView
            style={[styles.content, SINKING, !isImageLeft && styles.reversed, pressed && isRaised && styles.sunk]}
          >
            {image && <Icon image={image} size={isIcon ? iconSize : 18} color={imageColor as string} />}
            {text && !isIcon && (
              <TextBase
                variant={variant === 'outline' ? 'labelLarge' : textVariant}
                numberOfLines={2}
                // A button is as high as it is, however large the phone writes.
                allowFontScaling={false}
                style={[styles.label, { color }, textStyle]}
              >
                {text}
              </TextBase>
            )}
          </MovingView>
        </>
      )}
    </Pressable>
  )
}

const SINKING = { transitionProperty: 'transform', transitionDuration: 80 } as const

const styles = StyleSheet.create({
  box: {
    height: sizes.buttonHeight,
    maxHeight: sizes.buttonHeight,
    flexShrink: 1,
    justifyContent: 'center',
    borderRadius: sizes.radius7,
    paddingHorizontal: sizes.spacing6,
    overflow: 'hidden',
  },
  icon: { width: 48, height: 48, justifyContent: 'center', borderRadius: sizes.radiusCircle },
  fab: {
    height: 'auto',
    alignSelf: 'flex-start',
    borderWidth: 3,
    borderRadius: sizes.radius4,
    borderColor: colors.promo4Container,
    backgroundColor: colors.promo4,
    paddingHorizontal: sizes.spacing3,
    paddingVertical: sizes.spacing4,
    boxShadow: '0 4px 4px rgba(0,0,0,0.25)',
  },
  raised: { paddingBottom: 4, boxShadow: 'inset 0 -4px 0 rgba(0,0,0,0.2)' },
  pressed: { boxShadow: 'none' },
  faded: { opacity: 0.8 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing2,
  },
  reversed: { flexDirection: 'row-reverse' },
  sunk: { transform: [{ translateY: 2 }] },
  label: { flexShrink: 1, textAlign: 'center' },
})
