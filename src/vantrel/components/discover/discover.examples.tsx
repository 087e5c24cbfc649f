/*
 * Collects named samples of the discover cards, each a function that renders one state from fixed
 * props. The progress bar samples start from one shared set and override what differs. The partner
 * games go through the same mapping steps as simulated apps, and the slice takes the second and
 * third of them.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { toStudioApp } from '@/platform/simulated/toStudioApp'
import { mapStudioAppToPartnerApp } from '@/util/games/mapStudioAppToPartnerApp'
import { GameCard } from './GameCard'
import { ProgressBarComponent } from './ProgressBarComponent'
import { UsagePermissionCard } from './UsagePermissionCard'
import { ClaimGiftComponent, WelcomeGiftComponent } from './WelcomeGift'

/**
 * The numbers belong together: 90 of 240 is 37.5 percent. They are typed in by hand, so a change
 * to one label needs a new percentage too.
 */
const bar = {
  games: 'Your Games',
  minValue: '90',
  maxValue: '240',
  progressPercentage: 37.5,
  inactivePercentage: 16,
  showClaimButton: true,
  // Does nothing, so pressing claim in a sample starts no transfer.
  onClaim: () => {},
  buttonShowEvent: QVEvents.GENERAL_COINS_CLAIM_BUTTON_SHOW,
  buttonClickEvent: QVEvents.GENERAL_COINS_CLAIM_BUTTON_CLICK,
}

/**
 * The spread of bar comes first in each sample, because a later prop replaces an earlier one.
 */
export const examples = {
  'Partly claimed': () => <ProgressBarComponent {...bar} />,
  'A claim is running': () => <ProgressBarComponent {...bar} isLoading />,
  'All of the day claimed': () => (
    <ProgressBarComponent {...bar} minValue="240" progressPercentage={100} inactivePercentage={100} showDisableView />
  ),
  'No usage access': () => <ProgressBarComponent {...bar} minValue="0" progressPercentage={0} isDisabled />,
  'The way to usage access': () => <UsagePermissionCard />,
  // A short and a long amount, 500 and 1,000,000, show how the text copes with both lengths.
  Gifts: () => (
    <View style={{ gap: 12 }}>
      <ClaimGiftComponent coins={500} onPress={() => {}} />
      <WelcomeGiftComponent coins={1_000_000} onPress={() => {}} />
    </View>
  ),
  'Partner games': () => (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      {SIMULATED_APPS.slice(1, 3).map(game => (
        <GameCard
          key={game.name}
          game={mapStudioAppToPartnerApp(toStudioApp(game))}
          rate={0.001}
          currency="USD"
          width={180}
          onPress={() => {}}
        />
      ))}
    </View>
  ),
}
