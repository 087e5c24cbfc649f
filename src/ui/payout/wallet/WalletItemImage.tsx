/*
 * Turns the type of a wallet entry into a drawn icon. Rows call it as a plain function and pass
 * the result to WalletCardIcon, which leaves the place empty on undefined and lets a drawn element
 * grow wider than the usual square. Logos and marks sit on a coloured ground from `Box`, and the
 * helpers below differ in what they put on it.
 */
import facebook from '@iconify-icons/ph/facebook-logo-fill'
import gift from '@iconify-icons/ph/gift-fill'
import instagram from '@iconify-icons/ph/instagram-logo-fill'
import friends from '@iconify-icons/ph/users-three-fill'
import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { WalletEntriesData } from '@/core/backendRecords'
import { appTheme } from '@/core/theme/appTheme'
import { WalletEntryType as Type } from '@/core/walletEntries'
import { AppIcons, Icon, ImageViewWithLoader, Pictures } from '@/ui/kit'
import { PayoutType } from '@/util/payout/payoutTypes'
import { CoinbaseMark, RevolutMark } from '../ProviderLogos'
import { ICON } from './WalletCard'

const { colors, sizes } = appTheme
/** The height of a logo on its paper. */
const LOGO = 24
const FACEBOOK_BLUE = '#1877F2'
const INSTAGRAM_PINK = '#E1306C'

/** The icon of an entry, by what it was booked for. Nothing for one that lacks what its icon is made of. */
export function WalletItemImage({ type, extra }: WalletEntriesData): ReactElement | undefined {
  switch (type) {
    case Type.MANUAL:
    case Type.WELCOME_BONUS:
      return <Icon image={gift} size={ICON} color={colors.primary} />
    case Type.ADJOE_ADVANCED:
    case Type.ADJOE_PLAYTIME:
    case Type.DAILY_TASK_COMPLETED:
      // A game that isn't installed any more has none.
      return extra?.appIcon ? (
        <ImageViewWithLoader url={extra.appIcon} width={ICON} height={ICON} borderRadius={sizes.radius2} />
      ) : undefined
    case Type.PAYOUT:
      // Without `extra` there is no icon at all; with it but without a picture address, the empty
      // ground is still drawn.
      return extra ? <Logo address={extra.option?.category?.imagePath} /> : undefined
    case Type.REVOLUT:
    case Type.COINBASE:
    case Type.VOUCHER_SPONSORED:
      return extra ? <PayoutIcon option={extra.option} /> : undefined
    case Type.ZBD:
      if (!extra) return undefined
      // The picture comes from the option itself here, not from its category, and gets the wide
      // ground. An entry with `extra` but no option shows the default icon.
      return extra.option ? <Logo address={extra.option.option?.imagePath} style={styles.wide} /> : <DefaultIcon />
    case Type.FB_FOLLOW_REWARD:
      return <Icon image={facebook} size={ICON} color={FACEBOOK_BLUE} />
    case Type.IG_FOLLOW_REWARD:
      return <Icon image={instagram} size={ICON} color={INSTAGRAM_PINK} />
    case Type.AFFILIATE_USAGE:
    case Type.AFFILIATE_BONUS:
      return (
        <Box color={colors.primary}>
          <Icon image={friends} size={ICON} color={colors.onPrimary} />
        </Box>
      )
    case Type.DAILY_QUEST_COMPLETED:
      return <Icon image={Pictures.gem} size={ICON} />
    default:
      // Also reached by an entry without a type, and by listed ones such as `Type.TAPJOY` that
      // have no case here.
      return <DefaultIcon />
  }
}

/**
 * Chooses by the type inside the option, not by that of the entry: no option gives the coin, the
 * two providers with a mark of their own get it, and everything else, such as a shop's voucher,
 * shows the picture of its category.
 */
function PayoutIcon({ option }: Pick<NonNullable<WalletEntriesData['extra']>, 'option'>) {
  const type = option?.option?.id?.type
  if (!option) return <Icon image={AppIcons.coinIconSvg} size={ICON} />
  if (type !== PayoutType.COINBASE && type !== PayoutType.REVOLUT) return <Logo address={option.category?.imagePath} />
  const Mark = type === PayoutType.COINBASE ? CoinbaseMark : RevolutMark
  // A mark of 25 in the box of 36 leaves 5.5 free on each side.
  return (
    <Box color={colors.onPrimaryContainer}>
      <Mark width={25} height={25} />
    </Box>
  )
}

/** An icon on a ground of its own. */
const Box = ({ color, style, children }: { color: string; style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[styles.box, { backgroundColor: color }, style]}>{children}</View>
)

/**
 * The picture is 36 by 24, so it spans the normal box with 6 free above and below; on the wide
 * ground of 90 by 40 it has 27 at each side and 8 above and below.
 */
const Logo = ({ address, style }: { address?: string; style?: StyleProp<ViewStyle> }) => (
  <Box color={colors.onPrimaryContainer} style={style}>
    {Boolean(address) && <ImageViewWithLoader url={address} width={ICON} height={LOGO} />}
  </Box>
)

/**
 * Where `AppIcons` has no such icon, the bare ground keeps the place.
 */
const DefaultIcon = () => (
  <Box color={colors.onPrimaryContainer}>
    {AppIcons.defaultWalletEntryIconSvg && <Icon image={AppIcons.defaultWalletEntryIconSvg} size={ICON} />}
  </Box>
)

/**
 * `Box` applies a passed style last, which is how `wide` replaces the size and corners of `box`
 * but keeps its centring and clipping.
 */
const styles = StyleSheet.create({
  box: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radius2,
    overflow: 'hidden',
  },
  wide: { width: 90, height: 40, borderRadius: sizes.radius1 },
})
