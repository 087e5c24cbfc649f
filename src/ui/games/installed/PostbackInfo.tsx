/*
 * Shows a coloured notice about how long a game still pays. The expiry flag and the days left are
 * first reduced to one of three variants; the variant then picks the icon and colours from `LOOKS`
 * and the text in `Words`. An active game without a number of days gets no notice at all.
 */
import calendarX from '@iconify-icons/ph/calendar-x-fill'
import info from '@iconify-icons/ph/info-fill'
import timer from '@iconify-icons/ph/timer-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants } from '@/ui/kit'
import { isInPostbackWarningWindow } from '@/util/games/postback'

/**
 * Without `leftDays` the count is 0, which hides the notice of an active game. The long
 * description is off unless asked for.
 */
interface Props {
  isExpired: boolean
  leftDays?: number
  showWarningDescription?: boolean
}

const { colors, sizes } = appTheme

/**
 * `as const` keeps the names as literal types, from which `Variant` is made. A new name therefore
 * also needs an entry in `LOOKS` and a text in `Words`.
 */
export const POSTBACK_VARIANTS = { expired: 'expired', expiringSoon: 'expiringSoon', active: 'active' } as const
type Variant = keyof typeof POSTBACK_VARIANTS

const LOOKS = {
  expired: { image: calendarX, color: colors.onError, backgroundColor: colors.error },
  expiringSoon: {
    image: timer,
    color: colors.promo5,
    outlineColor: colors.onPromo5,
    backgroundColor: colors.promo5Container,
  },
  active: { image: info, color: colors.onSecondarySurface, backgroundColor: colors.secondarySurface },
}

/** For how much longer a game pays. */
export function PostbackInfo({ isExpired, leftDays = 0, showWarningDescription = false }: Props) {
  const variant = getVariant(isExpired, leftDays)
  // The last day, or a game that doesn't say for how long it pays.
  if (variant === 'active' && !leftDays) return null
  // Whatever remains beside the background colour goes to the icon as props, so a field added to
  // `LOOKS` ends up there too.
  const { backgroundColor, ...icon } = LOOKS[variant]
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Icon size={16} {...icon} />
      <View style={styles.words}>
        <Words variant={variant} days={leftDays} isLong={showWarningDescription} />
      </View>
    </View>
  )
}

function getVariant(isExpired: boolean, leftDays: number): Variant {
  // Expiry is checked first, so an expired game is never shown as expiring soon, whatever its
  // number of days.
  if (isExpired) return 'expired'
  return isInPostbackWarningWindow(leftDays) ? 'expiringSoon' : 'active'
}

/**
 * `isLong` adds a second line to the warning and replaces the short text of an expired game. It
 * changes nothing for an active one.
 */
function Words({ variant, days, isLong }: { variant: Variant; days: number; isLong: boolean }) {
  if (variant === 'expiringSoon') {
    return (
      <>
        <TextVariants.LabelLarge text={i18n.t('POSTBACK_EXPIRE_SOON_TITLE', { days })} style={DARK} />
        {isLong && <TextVariants.BodySmall text={i18n.t('POSTBACK_EXPIRE_SOON_DESCRIPTION')} style={DARK} />}
      </>
    )
  }
  if (variant === 'active') {
    return (
      <TextVariants.BodySmallWithHighlight
        textBefore={i18n.t('INSTALLED_APP_POSTBACK_INFO_WARNING_1')}
        textHighlight={i18n.t('INSTALLED_APP_POSTBACK_INFO_WARNING_2', { days })}
        textAfter={i18n.t('INSTALLED_APP_POSTBACK_INFO_WARNING_3')}
      />
    )
  }
  // Only the expired variant gets this far.
  if (!isLong) return <TextVariants.LabelLarge text={i18n.t('POSTBACK_EXPIRED')} style={DARK} />
  return (
    <TextVariants.BodySmallWithHighlight
      textBefore={i18n.t('INSTALLED_APP_POSTBACK_EXPIRED_WARNING_1')}
      textHighlight={i18n.t('INSTALLED_APP_POSTBACK_EXPIRED_WARNING_2')}
      textAfter={i18n.t('INSTALLED_APP_POSTBACK_EXPIRED_WARNING_3')}
      style={{ color: 'on-error' }}
    />
  )
}

/**
 * Texts take the name of a theme colour, whereas the icons in `LOOKS` take the colour's value.
 */
const DARK = { color: 'on-primary' } as const

/**
 * `flex: 1` on the words makes long text wrap beside the icon instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    padding: sizes.spacing3,
    borderRadius: sizes.radius2,
  },
  words: { flex: 1, gap: 2 },
})
