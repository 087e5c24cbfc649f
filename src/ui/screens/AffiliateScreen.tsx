/*
 * Shows what an invitation brings and offers the link to copy or share. Amount, percentage and
 * link are read from the affiliate store while drawing, so the observing screen follows them as
 * they arrive; it does not load them itself. Until there is a link, both buttons are disabled.
 * Copying goes to the platform's clipboard and raises a notice through local state, while sharing
 * is left to the store. A brand changes the look through `config` without touching the rest.
 */
import copy from '@iconify-icons/ph/copy-fill'
import infinity from '@iconify-icons/ph/infinity-bold'
import percent from '@iconify-icons/ph/percent-bold'
import share from '@iconify-icons/ph/share-network-fill'
import userPlus from '@iconify-icons/ph/user-plus-fill'
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback, useEffect, useState } from 'react'
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { platform } from '@/platform/platform'
import { AddBackListener } from '@/ui/hooks/AddBackListener'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import {
  AppBarVariants,
  AppIcons,
  ButtonVariants,
  Divider,
  Icon,
  InfoSnackbar,
  Pictures,
  TextVariants,
  Touchable,
} from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { getAppName } from '@/util/brand'

const { colors, sizes } = appTheme

/** What a brand may draw in its own way. */
interface Look {
  bannerSource: ImageSourcePropType
  /**
   * `stretch` fills the banner without regard to the picture's proportions; `cover` keeps them and
   * cuts off what is too much. The banner is 180 high and as wide as the content.
   */
  bannerResizeMode: 'cover' | 'stretch'
  bannerBackgroundColor: string
  /**
   * Colours the icons in front of the three benefits, not the coin within the first sentence.
   */
  iconColor: string
  linkContainerBackgroundColor: string
  linkContainerBorderColor: string
  linkTextColor: string
  copyIconColor: string
  shareButtonImage: Picture
}

const DEFAULT_LOOK: Look = {
  bannerSource: Pictures.referral,
  bannerResizeMode: 'stretch',
  bannerBackgroundColor: colors.customYellow,
  iconColor: colors.onPrimarySurface,
  linkContainerBackgroundColor: colors.dimSurface,
  linkContainerBorderColor: colors.onPrimarySurface,
  linkTextColor: colors.onPrimarySurface,
  copyIconColor: colors.onPrimarySurface,
  shareButtonImage: share,
}

/** What invited friends bring, and the link to invite them with. */
export const AffiliateScreen = observer(({ config }: { config?: Partial<Look> }) => {
  const { affiliateStore, loggingStore } = useDependencies()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const [isCopied, setIsCopied] = useState(false)
  // Keeps one identity over all renders, so a redraw of the screen, such as after a change in the
  // store, does not hand the notice a new `onDismiss`.
  const hideNotice = useCallback(() => setIsCopied(false), [])
  // `coins` is renamed because the translations take the number as `amount`. The start bonus is a
  // separate value: it is not shown here, only passed on when sharing.
  const { coins: amount, percentage, affiliateStartBonus, affiliateLink } = affiliateStore
  // Later fields win, so `config` needs to name only what differs. A field present with the value
  // undefined would win as well and hide its default, so leave such a field out.
  const look = { ...DEFAULT_LOOK, ...config }

  useScreenLogging(QVEvents.AFFILIATE_SCREEN_SHOW)
  // The copy button has no event props as the share button does, so its showing is reported here
  // and its click in `copyLink`. The effect runs once per mount as long as the store stays the
  // same.
  useEffect(() => loggingStore.logInAppEvent(QVEvents.COPY_AFFILIATE_LINK_BUTTON_SHOW), [loggingStore])
  AddBackListener(() => navigation.goBack())

  const copyLink = () => {
    loggingStore.logInAppEvent(QVEvents.COPY_AFFILIATE_LINK_BUTTON_CLICK)
    platform.clipboard.setText(affiliateLink)
    // Already true while the notice is up, so a second press copies again but adds no second
    // notice. `hideNotice` sets it back when the notice is dismissed.
    setIsCopied(true)
  }

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <AppBarVariants.Secondary
        titleText={i18n.t('TQ_AFFILIATE_SCREEN_TITLE')}
        backgroundColor={colors.primarySurface}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Image
          aria-hidden
          source={look.bannerSource}
          resizeMode={look.bannerResizeMode}
          style={[styles.banner, { backgroundColor: look.bannerBackgroundColor }]}
        />
        <TextVariants.TitleMedium text={i18n.t('TQ_AFFILIATE_SCREEN_DESC_TITLE')} style={LEFT} />
        <Benefit image={userPlus} color={look.iconColor}>
          <TextVariants.BodyMedium text={i18n.t('TQ_AFFILIATE_SCREEN_FIRST_DESC_PART_ONE', { amount })} />
          <Icon image={AppIcons.coinIconSvg} size={18} />
          <TextVariants.BodyMedium text={i18n.t('TQ_AFFILIATE_SCREEN_FIRST_DESC_PART_TWO')} />
        </Benefit>
        <Benefit image={percent} color={look.iconColor}>
          <TextVariants.BodyMedium text={i18n.t('TQ_AFFILIATE_SCREEN_SECOND_DESC', { percentage })} />
        </Benefit>
        <Benefit image={infinity} color={look.iconColor}>
          <TextVariants.BodyMedium text={i18n.t('TQ_AFFILIATE_SCREEN_THIRD_DESC')} />
        </Benefit>
        <Divider margin={0} style={styles.rule} />
        <TextVariants.TitleMedium text={i18n.t('TQ_AFFILIATE_SCREEN_SECOND_DESC_TITLE')} style={LEFT} />
        <TextVariants.BodyMedium text={i18n.t('TQ_AFFILIATE_SCREEN_SECOND_PART_FIRST_DESC')} />
        <View style={styles.row}>
          <View
            style={[
              styles.link,
              { backgroundColor: look.linkContainerBackgroundColor, borderColor: look.linkContainerBorderColor },
            ]}
          >
            <TextBase variant="bodyMedium" numberOfLines={1} style={[styles.address, { color: look.linkTextColor }]}>
              {affiliateLink}
            </TextBase>
            <Divider vertical margin={0} />
            <Touchable
              aria-label={affiliateLink}
              hitSlop={sizes.spacing3}
              disabled={!affiliateLink}
              style={!affiliateLink && styles.withoutLink}
              onPress={copyLink}
            >
              <Icon image={copy} size={25} color={look.copyIconColor} />
            </Touchable>
          </View>
          <View style={styles.share}>
            <ButtonVariants.FilledButton
              text={i18n.t('TQ_AFFILIATE_SCREEN_SHARE_LINK_BUTTON_TITLE')}
              image={look.shareButtonImage}
              style={styles.shareButton}
              disabled={!affiliateLink}
              showEvent={QVEvents.AFFILIATE_OTHER_BUTTON_SHOW}
              clickEvent={QVEvents.AFFILIATE_OTHER_BUTTON_CLICK}
              onPress={() => affiliateStore.tqAffiliateInvitation(affiliateStartBonus)}
            />
          </View>
        </View>
        <TextVariants.BodyMedium text={i18n.t('TQ_AFFILIATE_SCREEN_SECOND_PART_SECOND_DESC', { app: getAppName() })} />
        <TextVariants.BodyMedium text={i18n.t('TQ_AFFILIATE_SCREEN_SECOND_PART_THIRD_DESC', { amount, percentage })} />
      </ScrollView>
      {isCopied && (
        <InfoSnackbar text={i18n.t('TQ_AFFILIATE_SCREEN_CLIPBOARD_MESSAGE')} duration={1500} onDismiss={hideNotice} />
      )}
    </View>
  )
})

/**
 * The children sit in a wrapping row, so a sentence can be made of several parts, as in the first
 * benefit, where the coin stands between two texts. A part that does not fit moves to the next
 * line.
 */
const Benefit = ({ image, color, children }: { image: Picture; color: string; children: ReactNode }) => (
  <View style={styles.benefit}>
    <Icon image={image} size={24} color={color} />
    <View style={styles.sentence}>{children}</View>
  </View>
)

/**
 * `as const` keeps the type at the literal 'left'; it would otherwise widen to string, which the
 * text style does not take.
 */
const LEFT = { textAlign: 'left' } as const

/**
 * Link box and share button divide their row 6 to 4, but the button keeps at least 140. With 300
 * to divide, the shares would be 180 and 120; the minimum makes them 160 and 140. Inside the box
 * the address takes the free room and is cut to one line, so the copy icon stays at the end.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primarySurface },
  content: { gap: sizes.spacing4, padding: sizes.spacing4 },
  banner: { width: '100%', height: 180, borderRadius: sizes.radius2 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3 },
  sentence: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: sizes.spacing1 },
  rule: { marginBottom: sizes.spacing2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  link: {
    flex: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    height: 44,
    padding: sizes.spacing2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: sizes.radius1,
  },
  address: { flex: 1 },
  withoutLink: { opacity: 0.4 },
  // Wide enough for the longest word of its label on narrow phones.
  share: { flex: 4, minWidth: 140 },
  shareButton: { height: 44, paddingHorizontal: sizes.spacing2 },
})
