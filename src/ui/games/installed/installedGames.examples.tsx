/*
 * Renders the views for installed games in the states a user can meet, each under a label that
 * says what is to be seen. A small helper makes games with a given age and given finished tasks,
 * and three of them are built once and shared by several examples. Views that take props get their
 * game directly. Those that read a store are wrapped in a helper whose prepare callback fills that
 * store first.
 */
import { runInAction } from 'mobx'
import { View } from 'react-native'
import { InSheet } from '@/testing/InSheet'
import { OnPhone } from '@/testing/OnPhone'
import { Prepared } from '@/testing/Prepared'
import { findPartnerGame, installedFor, PAID_BY_THE_MINUTE } from '@/testing/partnerGames'
import { AppTeaser } from './AppTeaser'
import { ExpiredGameRemovedSuccessfulSnackBar } from './ExpiredGameRemovedSuccessfulSnackBar'
import { InstalledAdvancePlusAppCard } from './InstalledAdvancePlusAppCard'
import { InstalledAppCard } from './InstalledAppCard'
import { InstalledAppsList } from './InstalledAppsList'
import { NoInstalledApps } from './NoInstalledApps'
import { PostbackInfo } from './PostbackInfo'
import { RemoveExpiredAppsBottomSheet } from './RemoveExpiredAppsBottomSheet'

const nothing = () => undefined
/**
 * Makes an installed game that was last played just now, for 3000 seconds, which is 50 minutes.
 * Each name in finished becomes a task completed at the moment of installation, so install('Puddle
 * Pirates', 40, 'Hoist the first flag') gives finished one entry, with that task as the key and
 * installedAt as the value.
 */
const install = (name: string, days = 0, ...finished: string[]) => {
  const progress = installedFor(days, { sessions: [{ end: Date.now(), seconds: 3000 }] })
  const { installedAt = '' } = progress
  return findPartnerGame(name, { ...progress, finished: Object.fromEntries(finished.map(task => [task, installedAt])) })
}

/**
 * These are made when the module loads, so their ages and last sessions count from then and not
 * from when an example is drawn.
 */
const playtimeGame = install('Comet Cats')
const bonusGame = install('Dragon & Dough', 0, 'Reach bakery level 5', 'Reach bakery level 12')
const expiredGame = install('Puddle Pirates', 40, 'Hoist the first flag')

/**
 * The values are functions, so an example's elements and store changes come about only when it is
 * called for.
 */
export const examples = {
  'Pays by the minute': () => (
    <InstalledAppCard
      partnerApp={findPartnerGame('Owl Post Express', installedFor(1), PAID_BY_THE_MINUTE)}
      onPress={nothing}
    />
  ),
  'Pays by levels of its own': () => <InstalledAppCard partnerApp={install('Turbo Carrots')} onPress={nothing} />,
  'A bonus runs': () => <InstalledAdvancePlusAppCard partnerApp={bonusGame} onInformationClick={nothing} />,
  'Pays for a few more days': () => (
    <InstalledAdvancePlusAppCard partnerApp={install('Penguin Plumbers', 27)} onInformationClick={nothing} />
  ),
  'Pays no more': () => <InstalledAdvancePlusAppCard partnerApp={expiredGame} onInformationClick={nothing} />,
  'For how much longer': () => (
    <View style={{ gap: 8 }}>
      <PostbackInfo isExpired={false} leftDays={24} />
      <PostbackInfo isExpired={false} leftDays={3} />
      <PostbackInfo isExpired={false} leftDays={3} showWarningDescription />
      <PostbackInfo isExpired />
      <PostbackInfo isExpired showWarningDescription />
    </View>
  ),
  'To be removed': () => (
    <InSheet
      prepare={({ bottomSheetStore }) =>
        runInAction(() => {
          // The sheet takes its game from the store and not from props, and the payload has other
          // names for two of the fields.
          const { name: appName, iconUrl: appIconUrl, packageName } = expiredGame
          bottomSheetStore.bottomSheetPayload = { appName, appIconUrl, packageName }
        })
      }
    >
      <RemoveExpiredAppsBottomSheet />
    </InSheet>
  ),
  Removed: () => (
    <View style={{ height: 90, margin: -16 }}>
      <Prepared
        prepare={({ installedAppsStore }) =>
          runInAction(() => {
            // The text is written out, so it has to be changed by hand if expiredGame becomes
            // another game. Both fields change in one action, so that observers never see the bar
            // visible with an old message.
            installedAppsStore.removalSnackbarMessage = 'Removed Puddle Pirates from your game list'
            installedAppsStore.removalSnackbarVisible = true
          })
        }
      >
        <ExpiredGameRemovedSuccessfulSnackBar />
      </Prepared>
    </View>
  ),
  'All games': () => (
    <OnPhone
      prepare={({ installedAppsStore }) =>
        runInAction(() => {
          // A running bonus, a game that pays by playtime and an expired one, so the list has each
          // kind side by side.
          installedAppsStore.installedApps = [bonusGame, playtimeGame, expiredGame]
        })
      }
    >
      <InstalledAppsList onInstalledAppPress={nothing} />
    </OnPhone>
  ),
  'No games': () => (
    <OnPhone>
      <NoInstalledApps />
    </OnPhone>
  ),
  'No games, but one to begin with': () => (
    <OnPhone>
      <AppTeaser app={findPartnerGame('Sugar Volcano')} />
    </OnPhone>
  ),
}
