/*
 * Holds the row from which the wallet's entry cards are built: a picture, a title with an optional
 * dot and subtitle, and the amount. The base card and the payout card differ only in the picture
 * they hand to that shared row: an icon in a tinted box, or a logo on a light one.
 */
import type { ComponentProps, ReactNode } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { ICON, WalletCardContainer, WalletCardIcon, WalletCardReward } from '@/ui/payout/wallet/WalletCard'

interface EntryProps {
  title: string
  subtitle?: string
  amount: number
  style?: StyleProp<ViewStyle>
}

/**
 * Internal to the row: callers outside give an icon, and the card turns it into the picture.
 */
interface RowProps extends EntryProps {
  picture: ReactNode
  /** Tells where the coins were earned. */
  dotColor?: string
}

export interface BaseEntryCardProps extends Omit<RowProps, 'picture'> {
  icon?: ComponentProps<typeof WalletCardIcon>['icon']
  /**
   * Applied last, so it overrides the box's own corners and the colour that marks a missing icon.
   */
  iconContainerStyle?: StyleProp<ViewStyle>
}

/**
 * Takes no dot colour, and unlike the base card it requires the picture.
 */
export interface PayoutEntryCardProps extends EntryProps {
  icon: ImageSourcePropType
}

export const BaseEntryCard = ({ icon, iconContainerStyle, ...row }: BaseEntryCardProps) => (
  <EntryRow
    {...row}
    picture={
      <View style={[styles.box, !icon && styles.empty, iconContainerStyle]}>
        <WalletCardIcon icon={icon} style={styles.icon} />
      </View>
    }
  />
)

/**
 * The icon is taken out before the rest is spread, as the row knows only a finished picture.
 */
export const PayoutEntryCard = ({ icon, ...row }: PayoutEntryCardProps) => (
  <EntryRow {...row} picture={<Logo source={icon} />} />
)

/** Logos are made for light paper. */
export const Logo = ({ source }: { source: ImageSourcePropType }) => (
  <View style={[styles.box, styles.paper]}>
    <Image source={source} style={styles.logo} />
  </View>
)

/** What all rows of the wallet's history share. */
const EntryRow = ({ picture, dotColor, title, subtitle, amount, style }: RowProps) => (
  <WalletCardContainer style={[styles.row, style]}>
    {picture}
    <View style={styles.words}>
      <View style={styles.title}>
        {dotColor && <Dot color={dotColor} />}
        <View style={styles.name}>
          <TextVariants.LabelLarge text={title} numberOfLines={1} ellipsizeMode="tail" />
        </View>
      </View>
      {Boolean(subtitle) && (
        <TextVariants.BodySmall text={subtitle} style={{ color: 'on-secondary-surface', opacity: 0.7 }} />
      )}
    </View>
    <WalletCardReward amount={amount} />
  </WalletCardContainer>
)

export const Dot = ({ color }: { color: string }) => <View style={[styles.dot, { backgroundColor: color }]} />

/**
 * Read once when the module loads; the components above reach the styles only at render, so the
 * order in the module does no harm.
 */
const { colors, sizes } = appTheme

/** Lets rows with a smaller icon begin their titles where the others do. */
export const ALIGNED_ROW = { gap: 14, paddingStart: 14 }

/**
 * The words take up the free width, which pushes the amount to the end of the row. The name may
 * shrink beside the dot, so a long title is cut with an ellipsis instead of running into the
 * amount.
 */
const styles = StyleSheet.create({
  row: { gap: sizes.spacing3 },
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: sizes.radius2 },
  empty: { backgroundColor: colors.tertiarySurface },
  icon: { width: ICON, height: ICON, alignSelf: 'center' },
  paper: { backgroundColor: colors.onPrimarySurface },
  logo: { width: ICON, height: ICON, borderRadius: sizes.radius2 },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  name: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: sizes.radiusCircle },
})
