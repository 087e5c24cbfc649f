/*
 * Examples of the profile's pages and cards. The two pages stand in boxes of fixed height, and the
 * cards are stacked in one example to be compared. ProfileSettingScreen reads its params from the
 * route, so the example supplies a route context by hand and needs no navigator.
 */
import { NavigationRouteContext } from '@react-navigation/native'
import { View } from 'react-native'
import { brandAppConfig } from '@/core/brandAppConfig'
import { LegalPages } from '@/core/LegalPages'
import { AffiliateCard } from '@/ui/profile/AffiliateCard'
import { ProfileCard } from '@/ui/profile/ProfileCard'
import { ProfileCardContent } from '@/ui/profile/ProfileCardContent'
import { ProfileUserInfo } from '@/ui/profile/ProfileUserInfo'
import { ProfileAboutScreenBase } from './ProfileAboutScreenBase'
import { ProfileSettingScreen } from './ProfileSettingScreen'

/**
 * The params of the page's route. The url ends in the same app id and locale as the fields above
 * it, so change them together.
 */
const page = {
  appId: 'com.fernplay.app',
  locale: 'en',
  title: 'Privacy',
  url: `${brandAppConfig.privacyLink}/com.fernplay.app/en`,
  screenName: LegalPages.Privacy,
  showCloseIcon: true,
}

export const examples = {
  About: () => (
    <View style={{ height: 700, margin: -16 }}>
      <ProfileAboutScreenBase includeCancellation footerComponent={<AffiliateCard coins={500} />} />
    </View>
  ),
  'A page': () => (
    <View style={{ height: 400, margin: -16 }}>
      <NavigationRouteContext value={{ key: 'page', name: 'page', params: page }}>
        <ProfileSettingScreen />
      </NavigationRouteContext>
    </View>
  ),
  // The first profile card has an email and the default arrow, the second has neither. The
  // affiliate card here sets the star's colour and the text style, which the one under About
  // leaves at their defaults.
  Cards: () => (
    <View style={{ gap: 12 }}>
      <ProfileCard>
        <ProfileCardContent>
          <ProfileUserInfo name="Robin" email="robin@example.com" fallbackText="Your profile" />
        </ProfileCardContent>
      </ProfileCard>
      <ProfileCard>
        <ProfileCardContent showArrow={false}>
          <ProfileUserInfo name="Robin" fallbackText="Your profile" />
        </ProfileCardContent>
      </ProfileCard>
      <AffiliateCard coins={1200} starIconColor="#f5be55" showTextStyle />
    </View>
  ),
}
