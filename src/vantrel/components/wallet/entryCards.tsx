/*
 * Gives names to the looks of a wallet entry, each a thin layer over the base or payout card that
 * fixes a dot colour, an icon or a box. Several names are aliases of one component, so a change to
 * it shows under all of them.
 */
import { appTheme } from '@/core/theme/appTheme'
import { Icon, Pictures } from '@/ui/kit'
import { ICON } from '@/ui/payout/wallet/WalletCard'
import { BaseEntryCard, type BaseEntryCardProps, PayoutEntryCard } from './EntryCard'

// The looks that an entry of the wallet can have.

type Props = Omit<BaseEntryCardProps, 'dotColor'>
type PlainProps = Omit<Props, 'icon' | 'iconContainerStyle'>

const { colors, sizes } = appTheme
/**
 * One element serves all rows that show a gift.
 */
const gift = <Icon image={Pictures.gift} size={ICON} />
const giftBox = { backgroundColor: colors.customGreen }
const promotionBox = { backgroundColor: colors.promo1Container, borderRadius: sizes.radius3 }

/** For play in the user's own games. */
export const FernplayGameWalletEntryCardPurple = (props: Props) => (
  <BaseEntryCard {...props} dotColor={colors.customBlue} />
)

/** For play and purchases in partner games. */
export const FernplayGameWalletEntryCardGreen = (props: Props) => (
  <BaseEntryCard {...props} dotColor={colors.customGreen} />
)

/**
 * The same card as for partner games; what sets a bonus apart is the subtitle its caller passes.
 */
export const FernplayGameBonusWalletEntryCard = FernplayGameWalletEntryCardGreen

/**
 * Icon and box come after the spread props, so they hold whatever is passed.
 */
export const FernplayWelcomeBonusWalletEntryCard = (props: PlainProps) => (
  <BaseEntryCard {...props} icon={gift} iconContainerStyle={giftBox} />
)

export const FernplayCreditWalletEntryCard = FernplayWelcomeBonusWalletEntryCard

/**
 * The gift stands in only when no icon is given; the promotion box stays in both cases.
 */
export const FernplayTitleWalletEntryCard = ({ icon = gift, ...props }: Props) => (
  <BaseEntryCard {...props} icon={icon} iconContainerStyle={promotionBox} />
)

export const FernplayPayoutWalletEntryCard = PayoutEntryCard
export const FernplayPaypalWalletEntryCard = FernplayPayoutWalletEntryCard
export const FernplayAmazonWalletEntryCard = FernplayPayoutWalletEntryCard
