/*
 * Lists the entries of the profile under a card that opens the wallet. A press on a row goes
 * through the hook that makes a page out of the row's name, and the result becomes the parameters
 * of the details screen. The card and the coin counter in the app bar share one handler, so both
 * lead to the same place.
 */
import caretRight from '@iconify-icons/ph/caret-right-bold'
import { useNavigation } from '@react-navigation/native'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import type { LegalPages } from '@/core/LegalPages'
import { appTheme } from '@/core/theme/appTheme'
import { useProfilePages } from '@/ui/hooks/useProfilePages'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { AppBarVariants, CoinCounterVariants, Icon, Pictures, TextVariants, Touchable } from '@/ui/kit'
import { ProfileSectionList } from '@/ui/profile/ProfileSectionList'
import { getProfileSectionItems } from '@/util/account/profileMenu'
import { ROUTES } from '@/util/navigation/routes'

/** The tab that leads to the wallet, to help and to the legal pages. */
export function ProfileScreen() {
  const navigation = useNavigation()
  const findPage = useProfilePages()
  useScreenLogging(QVEvents.PROFILE_SCREEN_SHOW)

  const openWallet = () => navigation.navigate(ROUTES.WALLET)
  // The row's title is ignored, because the page that the hook finds brings its own.
  const openPage = (_title: string, name: LegalPages) => {
    // There may be no page yet, for instance while the phone's language is unknown. The user then
    // stays on this screen, and a later press tries again.
    const page = findPage(name)
    if (page) navigation.navigate(ROUTES.PROFILE_DETAILS, page)
  }

  return (
    <View style={styles.screen}>
      <AppBarVariants.MainTitle
        titleText={i18n.t('NAVIGATION_PROFILE')}
        backgroundColor={colors.primarySurface}
        coinCounterComponent={<CoinCounterVariants.Filled onPress={openWallet} />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <WalletCard onPress={openWallet} />
        <ProfileSectionList items={getProfileSectionItems({ includeCancellation: true })} onItemClick={openPage} />
      </ScrollView>
    </View>
  )
}

/**
 * The title takes the room between the picture and the caret, and is cut to one line because the
 * card has a fixed height.
 */
const WalletCard = ({ onPress }: { onPress: () => void }) => (
  <Touchable style={styles.card} onPress={onPress}>
    <Image source={Pictures.wallet} style={styles.picture} />
    <View style={styles.title}>
      <TextVariants.HeadlineSmall text={i18n.t('NAVIGATION_WALLET')} numberOfLines={1} />
    </View>
    <Icon image={caretRight} />
  </Touchable>
)

const { colors, sizes } = appTheme

/**
 * The row centres its children, so a picture 76 high in a card 88 high would have 6 above it. The
 * negative top margin raises it by half of that margin.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: sizes.spacing3, paddingVertical: sizes.spacing4, paddingHorizontal: sizes.spacing4 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing4,
    height: 88,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  picture: { width: 70, height: 76, marginTop: -sizes.spacing6 },
  title: { flex: 1 },
})
