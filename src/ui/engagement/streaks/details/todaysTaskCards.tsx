import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { Streak } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useMidnight } from '@/ui/hooks/useMidnight'
import { ButtonVariants, CountdownTimer, Icon, Pictures, ShimmerElement, TextVariants } from '@/ui/kit'
import { getTodaysTask } from '@/util/engagement/streaks'
import { formatGoalDuration } from '@/util/timeTexts'
import { TodaysPlaytime } from '../TodaysPlaytime'

interface Props {
  streak: Streak
  /** Missing until the installed games are known, and for a game that is gone. */
  app?: PartnerApp
  style?: StyleProp<ViewStyle>
}

/** What there is to do today, how long there is time for it, and the way into the game. */
export const StreakProgressCard = observer(({ streak, app, style }: Props) => {
  const { streakStore } = useDependencies()
  const midnight = useMidnight()
  return (
    <View style={[styles.card, style]}>
      <TextVariants.TitleLarge text={i18n.t('STREAKS_PROGRESS_TITLE')} />
      <TextVariants.BodyMedium
        text={i18n.t('STREAKS_PROGRESS_DESC', {
          name: app?.name ?? streak.appId,
          goal: formatGoalDuration(getTodaysTask(streak)?.progress.goal ?? 0),
        })}
        style={CENTRED}
      />
      <CountdownTimer goal={midnight} separator=":" slotStyle={styles.slot} />
      <ShimmerElement isLoading={!streakStore.hasLoadedStreaksThisSession} style={styles.playtime}>
        <TodaysPlaytime streak={streak} label={i18n.t('STREAKS_PROGRESS_BAR_LABEL')} />
      </ShimmerElement>
      <LaunchButton
        app={app}
        text={i18n.t('STREAKS_PROGRESS_BUTTON')}
        showEvent={QVEvents.STREAKS_PROGRESS_CONFIRM_BUTTON_SHOW}
        clickEvent={QVEvents.STREAKS_PROGRESS_CONFIRM_BUTTON_CLICK}
      />
    </View>
  )
})

export const StreakTaskCompletedCard = ({ app, style }: Props) => (
  <View style={[styles.card, style]}>
    <Icon image={Pictures.partyPopper} size={60} />
    <TextVariants.TitleLarge text={i18n.t('STREAKS_TASK_COMPLETED_CARD_TITLE')} />
    <TextVariants.BodyMedium text={i18n.t('STREAKS_TASK_COMPLETED_CARD_DESC')} style={CENTRED} />
    <LaunchButton
      app={app}
      text={i18n.t('KEEP_PLAYING')}
      showEvent={QVEvents.STREAKS_TASK_COMPLETED_CONFIRM_BUTTON_SHOW}
      clickEvent={QVEvents.STREAKS_TASK_COMPLETED_CONFIRM_BUTTON_CLICK}
    />
  </View>
)

type ButtonProps = ComponentProps<typeof ButtonVariants.FilledYellowButton>

function LaunchButton({ app, ...button }: ButtonProps & { app?: PartnerApp }) {
  const { offerWallStore } = useDependencies()
  return (
    <ShimmerElement isLoading={!app} style={styles.button}>
      <ButtonVariants.FilledYellowButton
        textVariant="titleMedium"
        onPress={() => app && offerWallStore.launchApp(app)}
        {...button}
      />
    </ShimmerElement>
  )
}

const { colors, sizes } = appTheme
const CENTRED = { textAlign: 'center' } as const

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.secondarySurface,
  },
  slot: {
    width: 60,
    height: 50,
    justifyContent: 'center',
    borderRadius: sizes.radius3,
    backgroundColor: colors.primarySurface,
  },
  playtime: { width: '100%', minHeight: 30 },
  button: { width: '100%', height: sizes.buttonHeight },
})
