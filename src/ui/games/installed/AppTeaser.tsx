/*
 * Fills the screen with one suggested game: its picture, icon, reward and a button that starts it.
 * The hooks supply the reward and log the view, and `play` logs the click before it launches the
 * game. `getUnit` words what the coins are paid for, which depends on the campaign type.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Image, StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { CAMPAIGN_TYPE_ADVANCE, CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useCoinsAndTimeForNextLevel } from '@/ui/hooks/useCoinsAndTimeForNextLevel'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useOnFocus } from '@/ui/hooks/useOnFocus'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { ButtonVariants, CoinAmountVariants, Spacer, TextVariants } from '@/ui/kit'
import { timeToReachNextLevelInMinutes } from '@/util/games/rewardUnit'
import { GameIcon } from '../media/GameIcon'

/**
 * Sent with both the impression and the click, so that the two can be matched.
 */
const PLACEMENT = 'appTeaser'

/** Invites a user without games to begin with this one. */
export function AppTeaser({ app }: { app: PartnerApp }) {
  const { boosterRewardStore, loggingStore, offerWallStore } = useDependencies()
  // `timeToReach` is in seconds and matters only for playtime games. With 0 coins the whole reward
  // row, unit included, is left out.
  const { coins, timeToReach } = useCoinsAndTimeForNextLevel(app)
  useScreenLogging(QVEvents.APP_TEASER_SCREEN_SHOW)
  useOnFocus(() => offerWallStore.logOfferwallImpression(app, 0, PLACEMENT))

  const play = () => {
    // Logged first, because the launch can take the user out of this app.
    loggingStore.logAdjoeAdClick(app, 0, boosterRewardStore.promotionDetails, PLACEMENT)
    offerWallStore.launchApp(app)
  }
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <Image source={{ uri: app.landscapeImageUrl }} style={styles.picture} />
        <LinearGradient colors={['#0000', colors.primaryContainer]} style={styles.shade} />
      </View>
      <View style={styles.content}>
        <GameIcon app={app} size={102} borderRadius={sizes.radius6} />
        <Spacer size={sizes.spacing4} />
        <TextVariants.TitleLarge role="heading" text={i18n.t('START_PLAYING_AND_EARNING')} />
        {coins > 0 && (
          <View style={styles.reward}>
            <CoinAmountVariants.Large coins={coins} isIconRight={false} />
            <TextVariants.BodyMedium text={getUnit(app, timeToReach)} />
          </View>
        )}
        <Spacer size={sizes.spacing2} />
        <TextVariants.BodyMedium
          text={`${i18n.t('MY_GAMES_EMPTY_STATE_DESCRIPTION')} ${app.name}`}
          style={{ textAlign: 'center' }}
        />
        <Spacer size={sizes.spacing8} />
        <View style={styles.button}>
          <ButtonVariants.FilledButton
            text={i18n.t('PLAY_NOW_TEXT')}
            textVariant="titleMedium"
            showEvent={QVEvents.APP_TEASER_CONFIRM_BUTTON_SHOW}
            clickEvent={QVEvents.APP_TEASER_CONFIRM_BUTTON_CLICK}
            onPress={play}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * The coins of a playtime game are earned per stretch of time, so its seconds are turned into
 * minutes for the text. The other types ignore `seconds`: an advance game pays per level, and
 * whatever is left counts as paying per task.
 */
function getUnit({ campaignType }: PartnerApp, seconds: number): string {
  if (campaignType === CAMPAIGN_TYPE_PLAYTIME) {
    return i18n.t('PER_X_MINUTES', { time: timeToReachNextLevelInMinutes(seconds) })
  }
  return i18n.t(campaignType === CAMPAIGN_TYPE_ADVANCE ? 'PER_LEVEL' : 'PER_TASK')
}

/**
 * Must stand above `styles`, which reads it while the module loads. The component above may use
 * both, since it runs only later.
 */
const { colors, sizes } = appTheme

/**
 * The picture lies behind in the upper half of the page, and the content is pushed to the bottom
 * and drawn over it. The shade covers the lowest 34% of that half, about 17% of the page, and ends
 * in the page's own background colour. Change one of these two colours and the other has to
 * follow, or an edge appears under the picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.primaryContainer },
  top: { position: 'absolute', top: 0, width: '100%', height: '50%' },
  picture: { flex: 1 },
  // One pixel lower than the picture: rounding could leave a line of it.
  shade: { position: 'absolute', bottom: -1, width: '100%', height: '34%' },
  content: { alignItems: 'center', marginBottom: sizes.spacing8, paddingHorizontal: sizes.spacing4 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  button: { width: '100%' },
})
