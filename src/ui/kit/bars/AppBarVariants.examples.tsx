/*
 * Shows the app bars with sample content in two groups: the variants side by side, and the titled
 * ones with long German words. The entries are functions, so nothing is drawn until one is called.
 * Bars with a back button call `useNavigation`, so they have to be drawn inside a navigation
 * container.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { AccountLevelValue } from '@/core/walletEntries'
import { MainAppBarButtonVariants as Buttons } from '../buttons/MainAppBarButtonVariants'
import { CoinCounterVariants } from '../coins/CoinCounterVariants'
import { AppBarVariants as Bars } from './AppBarVariants'
import { DefaultAppBar } from './DefaultAppBar'

/**
 * Spread into the bars as their `backgroundColor` prop, not as a style.
 */
const black = { backgroundColor: '#000000' }
const counter = <CoinCounterVariants.Filled onPress={() => {}} />
const events = { showEvent: QVEvents.APP_BAR_BOOSTER_BUTTON_SHOW, clickEvent: QVEvents.APP_BAR_BOOSTER_BUTTON_CLICK }

/**
 * The long titles show the different limits: the bars with a coin counter cut theirs after one
 * line, while `Secondary` lets its title run to two. `SecondaryClose` gets no `onClose` here, so
 * its button goes back.
 */
export const examples = {
  'All bars': () => (
    <View style={{ margin: -16, gap: 4 }}>
      <Bars.MainTitle titleText="Games" {...black} coinCounterComponent={counter} />
      <Bars.SecondaryWithWallet titleText="PayPal" {...black} coinCounterComponent={counter} />
      <Bars.Secondary titleText="Privacy policy" {...black} />
      <Bars.SecondaryClose titleText="Settings" textColor="on-primary" backgroundColor="#9FF300" />
      <DefaultAppBar />
      <Bars.Main
        {...black}
        buttons={
          <>
            <Buttons.LevelIconButton accountLevel={AccountLevelValue.Gold} {...events} />
            <Buttons.StreakIconButton animated {...events} />
            <Buttons.StreakIconButton locked {...events} />
          </>
        }
        coinCounterComponent={<CoinCounterVariants.Outlined />}
      />
    </View>
  ),
  'Long words': () => (
    <View style={{ margin: -16, gap: 4 }}>
      <Bars.MainTitle titleText="Belohnungsübersicht" {...black} coinCounterComponent={counter} />
      <Bars.SecondaryWithWallet titleText="Einkaufsgutschein Lebensmittel" {...black} coinCounterComponent={counter} />
      <Bars.Secondary titleText="Datenschutzerklärung und Nutzungsbedingungen" {...black} />
    </View>
  ),
}
