/*
 * Announces the game that has an active booster, in the game's colour and with its icon, and
 * offers to start it. Name, colour and icon are worked out on each render from activeBoosterApp,
 * the latter two by package name. The button collapses the sheet first, then asks the store for
 * liveActiveBoosterApp and launches that.
 */
import { Image, StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import { getPerGameBoosterAppColor, getPerGameBoosterAppIcon } from '@/util/boosters/topGames'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { Sunburst } from '../Sunburst'
import { sheetContent } from '../sheetContent'

/** One game pays more for a while: the user can start it at once. */
export const PerGameBoosterBottomSheet = sheetContent(() => {
  const { bottomSheetStore, perGameBoosterStore } = useDependencies()
  const game = perGameBoosterStore.activeBoosterApp
  // The helper returns a list of which only the first colour is used, for backdrop, sunburst and
  // button alike. It also has to cope with undefined, as there may be no game.
  const [color] = getPerGameBoosterAppColor(game?.packageName)
  const app = game?.name ?? ''
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.GAME_BOOSTER_ACTIVATED_BOTTOMSHEET_SHOW}
      backDropColor={color}
      iconComponent={
        <View style={styles.picture}>
          <Sunburst size={300} color={color} />
          <Image source={getPerGameBoosterAppIcon(game?.packageName)} style={styles.logo} />
        </View>
      }
      headline={i18n.t('BOOST_TITLE', { boostType: i18n.t('PER_GAME_BOOST', { app }) })}
      description={i18n.t('GAME_BOOST_BS_DESC', { app })}
      descriptionAlign="left"
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('APP_DETAILS_PLAY_STORE_BUTTON')}
          textVariant="titleMedium"
          color={color}
          showEvent={QVEvents.GAME_BOOSTER_ACTIVATED_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.GAME_BOOSTER_ACTIVATED_CONFIRM_BUTTON_CLICK}
          onPress={() => {
            bottomSheetStore.collapse()
            // Read from the store at the moment of the press and from another field than the game
            // shown, so the launch doesn't rely on what the last render saw. If it is empty, the
            // press only closes the sheet.
            const installedGame = perGameBoosterStore.liveActiveBoosterApp
            if (installedGame) perGameBoosterStore.launchApp(installedGame)
          }}
        />
      }
    />
  )
})

/**
 * The sunburst gets a size of 300 but the box is only 176 high, so overflow has to be hidden to
 * cut off what sticks out.
 */
const styles = StyleSheet.create({
  picture: { width: 312, height: 176, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  logo: { width: 92, height: 92, borderRadius: appTheme.sizes.radius5 },
})
