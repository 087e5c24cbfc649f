import { isValidElement, type ReactElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { CoinAmountVariants, Icon, ImageViewWithLoader, TextVariants, Touchable } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'

const { colors, sizes } = appTheme
/** The side of an icon. */
export const ICON = 36

interface ContainerProps {
  /** Without it a press does nothing. */
  onClick?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The frame of one row of the wallet. */
export function WalletCardContainer({ onClick, style, children }: ContainerProps) {
  const Row = onClick ? Touchable : View
  return (
    <Row onPress={onClick} style={[STYLES.row, style]}>
      {children}
    </Row>
  )
}

interface IconProps {
  /** A text is the address of a picture. Without an icon its place stays empty. */
  icon?: string | Picture | ReactElement
  /** Its width and height are also those of the picture. */
  style?: StyleProp<ViewStyle>
  iconColor?: string
}

export function WalletCardIcon({ icon, style, iconColor }: IconProps) {
  // What is drawn already may be wider.
  const box = [STYLES.icon, isValidElement(icon) && STYLES.wideIcon, style]
  const { width, height } = StyleSheet.flatten(box)
  const [w, h] = [width, height].map(side => (typeof side === 'number' ? side : ICON))
  return <View style={box}>{draw()}</View>

  function draw() {
    if (!icon || isValidElement(icon)) return icon || null
    if (typeof icon === 'string') return <ImageViewWithLoader url={icon} width={w} height={h} />
    return <Icon image={icon} size={Math.min(w, h)} color={iconColor} />
  }
}

export const WalletCardText = ({ text }: { text?: string }) => (
  <View style={STYLES.text}>
    <TextVariants.LabelLarge text={text} numberOfLines={1} style={{ color: 'on-secondary-surface' }} />
  </View>
)

export const WalletCardReward = ({ amount = 0 }: { amount?: number }) => (
  <CoinAmountVariants.Medium coins={amount} isIconRight={false} textColor="on-secondary-surface" />
)

interface Props extends Omit<ContainerProps, 'children'>, Pick<IconProps, 'icon' | 'iconColor'> {
  text?: string
  amount?: number
}

/** One entry of the wallet: what it was for, and the coins. */
export const WalletCard = ({ icon, iconColor, text, amount, ...container }: Props) => (
  <WalletCardContainer {...container}>
    <WalletCardIcon icon={icon} iconColor={iconColor} />
    <WalletCardText text={text} />
    <WalletCardReward amount={amount} />
  </WalletCardContainer>
)

export const STYLES = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    padding: sizes.spacing3,
    borderRadius: sizes.radius2,
    backgroundColor: colors.secondarySurface,
  },
  icon: {
    width: ICON,
    height: ICON,
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderRadius: sizes.radius2,
  },
  wideIcon: { width: 'auto', height: 'auto', minWidth: ICON, minHeight: ICON },
  text: { flex: 1 },
})
