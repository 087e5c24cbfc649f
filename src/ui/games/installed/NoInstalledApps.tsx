/*
 * A plain page with a picture, a short explanation and a button that leads the user on to find
 * games.
 */
import { Image, StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useInstalledAppsNavigation } from '@/ui/hooks/useInstalledAppsNavigation'
import { ButtonVariants, Pictures, Spacer, TextVariants } from '@/ui/kit'

const { sizes } = appTheme

/** Stands in for the list of installed games as long as there are none. */
export function NoInstalledApps() {
  // The hook decides where the button leads; this page only passes the handler on.
  const { handleExplorePress } = useInstalledAppsNavigation()
  return (
    <View style={styles.page}>
      <Image source={Pictures.noGames} resizeMode="contain" style={styles.picture} />
      <Spacer size={sizes.spacing4} />
      <TextVariants.TitleLarge role="heading" text={i18n.t('NO_ACTIVE_APPS_FOUND')} />
      <TextVariants.BodyMedium text={i18n.t('NO_ACTIVE_APPS_FOUND_DESC')} style={{ textAlign: 'center' }} />
      <Spacer size={sizes.spacing4} />
      <ButtonVariants.FilledButton
        text={i18n.t('EXPLORE_APPS')}
        textVariant="titleMedium"
        showEvent={QVEvents.ACTIVE_NO_INSTALLED_APPS_CONFIRM_BUTTON_SHOW}
        clickEvent={QVEvents.ACTIVE_NO_INSTALLED_APPS_CONFIRM_BUTTON_CLICK}
        onPress={handleExplorePress}
      />
    </View>
  )
}

/**
 * The picture's 35% is taken from the page's height, which `flex: 1` provides. `contain` in the
 * image keeps it whole, whatever the shape of the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: sizes.spacing6 },
  picture: { width: '100%', height: '35%' },
})
