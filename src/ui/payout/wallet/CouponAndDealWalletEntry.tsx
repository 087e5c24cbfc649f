/*
 * Draws a wallet row in two parts: icon, title, kind and coins above the divider, the actions
 * below it. Whether the entry has a code decides its kind: with one the row shows the ticket, the
 * voucher wording and a field that copies the code, without one the seal and the offer wording.
 * The presses go to the wallet store with the whole entry, so the row keeps no state of its own.
 */
import copy from '@iconify-icons/ph/copy-simple-fill'
import offer from '@iconify-icons/ph/seal-percent-fill'
import voucher from '@iconify-icons/ph/ticket-fill'
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { WalletEntriesData } from '@/core/backendRecords'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Divider, Icon, TextVariants, Touchable } from '@/ui/kit'
import { getMoneyText } from '@/util/payout/moneyTexts'
import { STYLES, WalletCardIcon, WalletCardReward, WalletCardText } from './WalletCard'
import { WalletItemImage } from './WalletItemImage'

const { colors, sizes } = appTheme

interface Props {
  entry: WalletEntriesData
  /**
   * When this is left out or undefined, WalletItemImage picks the icon from the entry. That can
   * give undefined too, and the icon's place then stays empty.
   */
  icon?: ComponentProps<typeof WalletCardIcon>['icon']
  hidesValue?: boolean
}

/** A voucher that the user has: its code can be copied, and its shop opened. */
export const CouponAndDealWalletEntry = observer(({ entry, icon = WalletItemImage(entry), hidesValue }: Props) => {
  const [walletStore] = useDependency('WalletStore')
  // The type doubles as the title when the option has no category name, so it falls back to an
  // empty text.
  const { type = '', extra, value } = entry
  const code = extra?.code
  // A code outranks a link: an entry with the code "AB12" and a link is no deal and gets the
  // copy-and-shop button, while one with only the link gets the claim button.
  const isDeal = !code && Boolean(extra?.affiliateLink)
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <WalletCardIcon icon={icon} />
        <View style={styles.text}>
          <WalletCardText text={extra?.option?.category?.name ?? type} />
          {!hidesValue && (
            <View style={styles.kind}>
              <Icon image={code ? voucher : offer} size={20} color={code ? colors.primary : colors.customYellow} />
              <TextVariants.LabelMedium text={`${getMoneyText(extra?.payout)} ${i18n.t(code ? 'VOUCHER' : 'OFFER')}`} />
            </View>
          )}
        </View>
        <WalletCardReward amount={value.amount} />
      </View>
      <Divider margin={0} color={colors.onSecondarySurface} />
      <View style={styles.row}>
        {Boolean(code) && (
          <Touchable
            aria-label={`${i18n.t('VOUCHER')} ${code}`}
            hitSlop={sizes.spacing2}
            onPress={() => walletStore?.onCopyToClipboardClick(entry)}
            style={styles.code}
          >
            <View style={styles.codeText}>
              <TextVariants.LabelLarge text={code} numberOfLines={1} />
            </View>
            <Icon image={copy} size={18} />
          </Touchable>
        )}
        <View style={styles.button}>
          <ButtonVariants.NarrowTextButton
            text={i18n.t(isDeal ? 'CLAIM_DEAL' : 'COPY_AND_SHOP')}
            textStyle={styles.underlined}
            showEvent={QVEvents.WALLET_DEAL_LINK_OPEN_BUTTON_SHOW}
            clickEvent={QVEvents.WALLET_DEAL_LINK_OPEN_BUTTON_CLICK}
            onPress={() => (isDeal ? walletStore?.onClaimDealClick(entry) : walletStore?.onCopyAndShopClick(entry))}
          />
        </View>
      </View>
    </View>
  )
})

/**
 * `card` starts from the shared row style, so its own direction and alignment must follow the
 * spread to win. The automatic margin of `button` keeps it at the far end even with no code field
 * beside it. `code` and `codeText` both shrink, so that a long code is cut to its one line instead
 * of pushing the button out.
 */
const styles = StyleSheet.create({
  card: { ...STYLES.row, flexDirection: 'column', alignItems: 'stretch', gap: sizes.spacing2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  text: { flex: 1 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: sizes.spacing2,
    padding: sizes.spacing2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: sizes.radius1,
    borderColor: colors.tertiary80,
  },
  codeText: { flexShrink: 1 },
  button: { marginStart: 'auto' },
  underlined: { textDecorationLine: 'underline' },
})
