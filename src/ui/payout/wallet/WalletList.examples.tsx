/*
 * Draws the wallet list with a long history, and the earnings header in its loading state. The
 * entries are made inside the replaced `loadWallet`, so they come when the store is asked to load
 * and count back from that moment.
 */
import { runInAction } from 'mobx'
import { View } from 'react-native'
import { WalletEntryType } from '@/core/walletEntries'
import { streakGames } from '@/testing/fillStreaks'
import { Prepared } from '@/testing/Prepared'
import { makeWalletEntry } from '@/testing/records'
import { TotalEarnedComponent } from './TotalEarnedComponent'
import { WalletList } from './WalletList'

/**
 * In milliseconds. Entries lie two hours apart, so a full day holds about twelve and index 1999
 * lies 3998 hours back, some 166 days.
 */
const HOUR = 3_600_000
const TYPES = [WalletEntryType.ADJOE_PLAYTIME, WalletEntryType.MANUAL, WalletEntryType.DEPOSIT_CLAIM]

const installedGames = streakGames.slice(0, 3)

/** A heavy player's half year. */
const makeEntries = () =>
  Array.from({ length: 2000 }, (_, index) =>
    makeWalletEntry({
      type: TYPES[index % TYPES.length],
      createdOn: new Date(Date.now() - index * 2 * HOUR).toISOString(),
      value: { amount: 10 + index, currency: 'coins' },
      extra: { appId: installedGames[index % installedGames.length].packageName },
    }),
  )

export const examples = {
  'Two thousand entries': () => (
    <Prepared
      prepare={({ installedAppsStore, walletStore }) => {
        walletStore.loadWallet = async () =>
          runInAction(() => {
            // One action for both stores, so no observer draws the entries before the apps they
            // are merged with.
            walletStore.entries = makeEntries()
            installedAppsStore.installedApps = installedGames
          })
      }}
    >
      <View style={{ height: 760 }}>
        <WalletList header={<TotalEarnedComponent sum={1_234_567} onEarnMoreClick={() => {}} />} />
      </View>
    </Prepared>
  ),
  Loading: () => <TotalEarnedComponent isLoading sum={0} onEarnMoreClick={() => {}} />,
}
