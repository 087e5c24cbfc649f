import { runInAction } from 'mobx'
import { View } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { InSheet } from '@/testing/InSheet'
import { OnPhone } from '@/testing/OnPhone'
import { Prepared } from '@/testing/Prepared'
import { findPartnerGame } from '@/testing/partnerGames'
import { AppTeaser } from './AppTeaser'
import { ExpiredGameRemovedSuccessfulSnackBar } from './ExpiredGameRemovedSuccessfulSnackBar'
import { InstalledAdvancePlusAppCard } from './InstalledAdvancePlusAppCard'
import { InstalledAppCard } from './InstalledAppCard'
import { InstalledAppsList } from './InstalledAppsList'
import { NoInstalledApps } from './NoInstalledApps'
import { PostbackInfo } from './PostbackInfo'
import { RemoveExpiredAppsBottomSheet } from './RemoveExpiredAppsBottomSheet'

const nothing = () => undefined
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString()
const install = (name: string, days = 0, ...finished: string[]): PartnerApp => ({
  ...findPartnerGame(name, {
    installedAt: daysAgo(days),
    sessions: [{ end: Date.now(), seconds: 3000 }],
    finished: Object.fromEntries(finished.map(task => [task, daysAgo(days)])),
  }),
  postbackDuration: 30,
})

const playtimeGame = install('Comet Cats')
const bonusGame = install('Dragon & Dough', 0, 'Reach bakery level 5', 'Reach bakery level 12')
const expiredGame = install('Puddle Pirates', 40, 'Hoist the first flag')

export const examples = {
  'Pays by the minute': () => (
    <InstalledAppCard
      partnerApp={{
        ...playtimeGame,
        eventConfigs: {
          timeRewardMultiplierConfig: {
            isPlaytimeWithMultiplier: true,
            events: [
              {
                eventName: 'second',
                multiplierFactorPercentage: 200,
                multiplierLevels: 1,
                description: '',
                status: 'Pending',
              },
            ],
          },
        },
      }}
      onPress={nothing}
    />
  ),
  'Pays by levels of its own': () => (
    <InstalledAppCard partnerApp={{ ...install('Turbo Carrots'), advanceRewardCoins: 300 }} onPress={nothing} />
  ),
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
