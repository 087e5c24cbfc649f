/*
 * Draws the card of a game that pays for playtime or for levels of its own. A playtime card adds
 * the user's progress and a details button, while an advance card shows only a line about its
 * reward. A press on the card goes to the caller. The details button instead selects the game in
 * the store and navigates by itself.
 */
import timer from '@iconify-icons/ph/timer-fill'
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { APP_DETAILS_V2_ENABLED } from '@/core/experiments'
import { i18n } from '@/core/i18n/i18n'
import { CAMPAIGN_TYPE_ADVANCE, CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { usePlaytimeLevelStatus } from '@/ui/hooks/usePlaytimeLevelStatus'
import { ButtonVariants, CoinAmountVariants, Divider, Icon, Spacer, TextVariants, Touchable } from '@/ui/kit'
import { getNextEventDetails } from '@/util/games/multiplierEvents'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { secondsToTimeHHMMSS } from '@/util/timeTexts'
import { getEarnedCoinsForApp } from '@/util/walletEntryKinds'
import { Fact, GameTitle } from './cardParts'

interface Props {
  partnerApp: PartnerApp
  onPress: () => void
}

/** An installed game that pays by the minute or by its own levels. */
export function InstalledAppCard({ partnerApp: app, onPress }: Props) {
  // Decides the card's role too: a playtime card contains a button of its own, whereas any other
  // card is itself the button.
  const isPlaytime = app.campaignType === CAMPAIGN_TYPE_PLAYTIME
  // `!!` matters in the reward line: a bare 0 would be passed on as a child, and React Native
  // fails on text outside a text component.
  return (
    // Screen readers can't tell a button inside another.
    <Touchable role={isPlaytime ? 'none' : 'button'} style={styles.card} onPress={onPress}>
      <GameTitle app={app} iconSize={50} />
      {isPlaytime && <Playtime app={app} />}
      {app.campaignType === CAMPAIGN_TYPE_ADVANCE && !!app.advanceRewardCoins && (
        <>
          <Divider />
          <TextVariants.BodyMedium
            text={i18n.t('INSTALLED_APPS_MONETIZATION_TEASER', {
              coins: app.advanceRewardCoins,
              currency: i18n.t('GEMS'),
            })}
          />
        </>
      )}
    </Touchable>
  )
}

/**
 * A separate observer, so that wallet entries and the flag are followed here and the hooks for
 * levels and navigation run only for playtime games.
 */
const Playtime = observer(({ app }: { app: PartnerApp }) => {
  const { appDetailsScreenStore, featureFlagStore, walletStore } = useDependencies()
  const navigation = useNavigation()
  const status = usePlaytimeLevelStatus(app)
  // The factor is a percentage and is shown as a whole number: 200 gives "x 2", and 250 is rounded
  // to "x 3". Without a next boost the row is left out.
  const nextBoost = getNextEventDetails(app)
  // Put together again further down, as `Time` wants plain seconds: 1 h 2 min 5 s become 3600 +
  // 120 + 5 = 3725.
  const { hours, minutes, seconds } = status.totalPlayedTime
  // With the flag on, the wallet's entries for this package are the source; otherwise the level
  // status is.
  const earned = featureFlagStore.is(APP_DETAILS_V2_ENABLED)
    ? getEarnedCoinsForApp(walletStore.entries, app.packageName)
    : status.totalEarnedCoins

  // The row for the next reward disappears at 0 seconds, so it never shows an empty countdown. The
  // total time played stays, even at 0.
  return (
    <>
      <Divider />
      <Fact label={i18n.t('TOTAL_EARNED')}>
        <CoinAmountVariants.Medium coins={earned} isIconRight={false} />
      </Fact>
      {nextBoost && (
        <Fact label={i18n.t('NEXT_BOOST')}>
          <TextVariants.TitleMedium
            text={`x ${Math.round(nextBoost.multiplierFactorPercentage / 100)}`}
            style={{ color: 'promo5' }}
          />
        </Fact>
      )}
      {status.remainingSecondsToNextLevel > 0 && (
        <Time label={i18n.t('NEXT_REWARD')} seconds={status.remainingSecondsToNextLevel} />
      )}
      <Time label={i18n.t('TOTAL_PLAYED')} seconds={hours * 3600 + minutes * 60 + seconds} />
      <Spacer size={sizes.spacing4} />
      <ButtonVariants.FilledButton
        text={i18n.t('DEATILS')}
        style={styles.button}
        showEvent={QVEvents.GAME_DETAILS_NAVIGATE_TO_BUTTON_SHOW}
        clickEvent={QVEvents.GAME_DETAILS_NAVIGATE_TO_BUTTON_CLICK}
        onPress={() => {
          // Has to come before the navigation: the details page takes its game from this store,
          // and `useSelectedGame` starts with whatever is selected at that moment.
          appDetailsScreenStore.onAppDetailClick(app)
          navigation.navigate(ScreenNames.APP_DETAILS)
        }}
      />
    </>
  )
})

/**
 * A row with a timer icon, for both the countdown and the total.
 */
const Time = ({ label, seconds }: { label: string; seconds: number }) => (
  <Fact label={label}>
    <Icon image={timer} size={18} />
    <TextVariants.TitleMedium text={secondsToTimeHHMMSS(seconds)} />
  </Fact>
)

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: { padding: sizes.spacing3, borderRadius: sizes.radius3, backgroundColor: colors.secondarySurface },
  button: { height: 44 },
})
