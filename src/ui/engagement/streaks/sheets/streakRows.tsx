/*
 * Draws the rows of the streak sheets: three for a streak's state today and one for a game not yet
 * begun. All four go through Row, which lays out the icon beside the text and shimmers for what is
 * still unknown. The streak rows don't check that the streak fits their state, so the caller has
 * to pick the right one. Day and progress come from today's task, looked up afresh at each render.
 */
import checkCircle from '@iconify-icons/ph/check-circle-fill'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Streak } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { GameIcon } from '@/ui/games/media/GameIcon'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useMidnight } from '@/ui/hooks/useMidnight'
import { CountdownTimer, Icon, ShimmerElement, StreakProgressBar, TextVariants } from '@/ui/kit'
import { getTodaysTask } from '@/util/engagement/streaks'

interface Props {
  streak: Streak
  /** Missing until the installed games are known, and for a game that is gone. */
  app?: PartnerApp
}

const { colors, sizes } = appTheme

/**
 * The day is the task's position in the streak, so a task at position 3 reads as day 3. Without a
 * task for today the day is left blank instead of showing "undefined".
 */
const getDay = (streak: Streak) => i18n.t('STREAKS_DAY', { day: getTodaysTask(streak)?.position ?? '' })

/** Nothing played today. */
export const StreakReadyCard = ({ streak, app }: Props) => (
  <Row app={app} isLoading={!app}>
    <TextVariants.BodySmall
      text={i18n.t('STREAKS_IN_PROGRESS_CARD_DESC', { day: getTodaysTask(streak)?.position ?? '' })}
    />
  </Row>
)

export const StreakCompletedCard = ({ streak, app }: Props) => (
  <Row app={app} isLoading={!app}>
    <View style={styles.line}>
      <Icon image={checkCircle} size={16} color={colors.customYellow} />
      <TextVariants.LabelLarge text={getDay(streak)} />
    </View>
    <TextVariants.BodySmall text={i18n.t('STREAKS_COMPLETED_CARD_DESC')} />
  </Row>
)

/**
 * Unlike its two siblings, this card waits for the streaks and not for the game: its text shimmers
 * until they have loaded in this session, so older progress isn't shown as today's. The icon still
 * waits for the game by itself.
 */
export const StreakInProgressCard = observer(({ streak, app }: Props) => {
  const { streakStore } = useDependencies()
  // The countdown's end: what is left of the day for finishing the task.
  const midnight = useMidnight()
  // The bar takes a fraction: 120 of 300 gives 0.4.
  const { progress = 0, goal = 0 } = getTodaysTask(streak)?.progress ?? {}
  return (
    <Row app={app} isLoading={!streakStore.hasLoadedStreaksThisSession}>
      <View style={[styles.line, styles.apart]}>
        <TextVariants.LabelLarge text={getDay(streak)} />
        <CountdownTimer goal={midnight} textComponent={TextVariants.BodyExtraSmall} separator=":" />
      </View>
      <StreakProgressBar progress={progress / goal} barStyle={styles.bar} bgStyle={styles.track} />
    </Row>
  )
})

/** A game that the user could begin a streak with. */
export const OfferwallAppCard = ({ app }: { app: PartnerApp }) => (
  <Row app={app} isLoading={false}>
    <TextVariants.BodySmall text={i18n.t('START_PLAYING')} />
  </Row>
)

/**
 * Icon and text load independently. The icon waits for the app, the text for whatever the caller
 * names, so a text can be readable beside an icon that still shimmers.
 */
function Row({ app, isLoading, children }: { app?: PartnerApp; isLoading: boolean; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <ShimmerElement isLoading={!app} style={styles.icon}>
        {app && <GameIcon app={app} size={44} />}
      </ShimmerElement>
      <ShimmerElement isLoading={isLoading} style={styles.texts}>
        {children}
      </ShimmerElement>
    </View>
  )
}

/**
 * The icon box is as large as the GameIcon in it, and the text is at least as high, so a row
 * doesn't jump when its placeholders give way.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3, width: '100%' },
  icon: { width: 44, height: 44 },
  texts: { flex: 1, minHeight: 44, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  apart: { justifyContent: 'space-between' },
  bar: { backgroundColor: colors.customYellow, borderRadius: sizes.radius2 },
  track: { backgroundColor: colors.dimSurface, borderRadius: sizes.radius2 },
})
