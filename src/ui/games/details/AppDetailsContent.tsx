/*
 * Lays out a game's page from one PartnerApp, with a bar above, the play bar below and the cards
 * scrolling between them. The game's state is worked out once per render and handed down, so the
 * warning, the tasks and the play button agree on whether the game is installed or expired. The
 * campaign type decides between a list of tasks and a plain display of the reward.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { CAMPAIGN_TYPE_ADVANCE_PLUS, type PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { usePayoutLocker } from '@/ui/hooks/usePayoutLocker'
import { checkIfIapEventAvailableSync } from '@/util/games/cashback'
import { totalCoinsForApp } from '@/util/games/totalCoins'
import { IAPCard } from '../cashback/IAPCard'
import { AppVideo } from '../media/AppVideo'
import { AdvancePlusTasks } from './AdvancePlusTasks'
import { AppDetailsBadge } from './AppDetailsBadge'
import { AppRewardDetails } from './AppRewardDetails'
import { DetailsPage } from './DetailsPage'
import { GameBar } from './GameBar'
import { getGameState } from './gameState'
import { PlayBar } from './PlayBar'
import { PostbackWarning } from './PostbackWarning'
import { StaticDetails } from './StaticDetails'
import { Tasks } from './unifiedPlaytime/Tasks'

/** The first design of a game's page. */
export const AppDetailsContent = observer(({ app }: { app: PartnerApp }) => {
  // Needed only on a press: the IAP card's "how it works" puts IAP_DETAILS into this store, and
  // nothing here draws the sheet itself.
  const { bottomSheetStore } = useDependencies()
  // One flag with two uses: GameBar takes the press away from its coin counter, and the IAP card
  // is told as well.
  const { isPayoutsLocked } = usePayoutLocker()
  // Spread whole into PostbackWarning and StaticDetails, so a field added to the state reaches
  // both as a prop.
  const state = getGameState(app)
  const { isInstalled, isExpired } = state
  // Picks exactly one of the task list and the reward amounts, and also turns on the postback part
  // of StaticDetails.
  const isAdvancePlus = app.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS
  return (
    <DetailsPage
      headerSection={<GameBar name={app.name} isWalletLocked={isPayoutsLocked} />}
      footerSection={<PlayBar app={app} isInstalled={isInstalled} />}
    >
      <AppVideo app={app} />
      <AppDetailsBadge app={app} />
      <PostbackWarning {...state} />
      <IAPCard
        app={app}
        isPayoutLocked={isPayoutsLocked}
        isIAPQuestEnabled={checkIfIapEventAvailableSync(app)}
        onPressHowItWorks={() => bottomSheetStore.setBottomSheetContent(BottomSheetContentState.IAP_DETAILS)}
      />
      <Tasks app={app} isInstalled={isInstalled} />
      {isAdvancePlus ? (
        <View style={styles.tasks}>
          <AdvancePlusTasks app={app} isInstalled={isInstalled} isExpired={isExpired} />
        </View>
      ) : (
        <View style={styles.reward}>
          <AppRewardDetails app={app} totalCoinsForApp={totalCoinsForApp(app)} isInstalled={isInstalled} />
        </View>
      )}
      <StaticDetails {...state} showPostback={isAdvancePlus} />
    </DetailsPage>
  )
})

const { sizes } = appTheme

const styles = StyleSheet.create({
  tasks: { marginTop: sizes.spacing4 },
  reward: { paddingVertical: sizes.spacing6 },
})
