/*
 * Builds the cards of the streak list, for running streaks, for those done today and for
 * recommended games. Card is the common base: it logs the showing and the press and draws the
 * icon. StreakBase puts the navigation to the streak's page on top of it, and StreakCard and
 * StreakCompletedCard add only their content. OfferwallAppCard uses Card directly, because a press
 * there launches the game instead.
 */
import caretRight from '@iconify-icons/ph/caret-right-bold'
import checkCircle from '@iconify-icons/ph/check-circle-fill'
import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect } from 'react'
import { type Role, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { Streak } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import {
  ButtonVariants,
  CoinAmountVariants,
  Icon,
  ImageViewWithLoader,
  ShimmerElement,
  StreakProgressBar,
  TextVariants,
  Touchable,
} from '@/ui/kit'
import { formatStreakDay, getTodaysTask, sumOpenRewards } from '@/util/engagement/streaks'
import { ScreenNames } from '@/util/navigation/ScreenNames'

const { colors, sizes } = appTheme

interface CardProps {
  /** An address. */
  icon?: string
  /**
   * Fades the icon, to set off a streak that is done for today.
   */
  dimIcon?: boolean
  /**
   * Runs after the click event is logged. Without it a press is still logged.
   */
  onClick?: () => void
  /** Logged once, whether the user has scrolled to the card or not. */
  showEvent: InAppEvent
  clickEvent: InAppEvent
  /** "none" for a card that holds a button: screen readers can't tell one inside another. */
  role?: Role
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * The icon shimmers as long as there is no address for it, so a card can be shown before its game
 * is known. The caller's style comes after the card's own and so wins over it.
 */
export function Card({
  icon,
  dimIcon = false,
  onClick,
  showEvent,
  clickEvent,
  role = 'button',
  style,
  children,
}: CardProps) {
  const { loggingStore } = useDependencies()
  // Runs on mount and again only if the event or the store changes, so redrawing the card logs
  // nothing more.
  useEffect(() => loggingStore.logInAppEvent(showEvent), [loggingStore, showEvent])

  // Logs first, so the click is on record before the action leaves this screen or the app.
  const press = () => {
    loggingStore.logInAppEvent(clickEvent)
    onClick?.()
  }
  return (
    <Touchable role={role} style={[styles.card, style]} onPress={press}>
      <ShimmerElement isLoading={!icon} style={[styles.icon, dimIcon && styles.dim]}>
        <ImageViewWithLoader url={icon} width={ICON_SIZE} height={ICON_SIZE} borderRadius={sizes.radius3} />
      </ShimmerElement>
      {children}
    </Touchable>
  )
}

interface StreakProps {
  streak: Streak
  /** Missing until the installed games are known, and for a game that is gone. */
  app?: PartnerApp
  style?: StyleProp<ViewStyle>
}

/** Leads to the streak's own page. */
function StreakBase({ streak, app, ...card }: StreakProps & Pick<CardProps, 'dimIcon' | 'children'>) {
  // Whatever isn't streak or app, the style included, is passed through to Card. The page is given
  // only the streak's app id, so the card works without a known game.
  const navigation = useNavigation()
  return (
    <Card
      icon={app?.iconUrl}
      showEvent={QVEvents.STREAK_MAIN_SCREEN_CARD_STREAK_CARD_SHOW}
      clickEvent={QVEvents.STREAK_MAIN_SCREEN_CARD_STREAK_CARD_CLICK}
      onClick={() => navigation.navigate(ScreenNames.STREAKS_DETAILS, { streakAppId: streak.appId })}
      {...card}
    />
  )
}

/**
 * Takes the width that its neighbours in the line leave and cuts the name after three lines, since
 * the card's height is fixed. The name may be undefined while the game is unknown.
 */
const Name = ({ app }: { app?: PartnerApp }) => (
  <View style={styles.name}>
    <TextVariants.TitleSmall text={app?.name} numberOfLines={3} style={NAME} />
  </View>
)

export function StreakCard(props: StreakProps) {
  // The props are kept whole as well, because StreakBase needs them too.
  const { streak, app } = props
  // A streak without tasks has no length to divide by, so the coins, the bar and the day are all
  // left out for it.
  const { length: days } = streak.tasks
  // Today's task comes first, then the first task, then 1. The bar counts only the days before
  // this one while the text names the day itself: position 4 of 7 fills 3/7 of the bar and reads
  // 4/7, and day 1 starts with an empty bar.
  const position = (getTodaysTask(streak) ?? streak.tasks[0])?.position ?? 1
  return (
    <StreakBase {...props}>
      <View style={styles.content}>
        <ShimmerElement isLoading={!app} style={styles.line}>
          <Name app={app} />
          {days > 0 && <CoinAmountVariants.Small coins={sumOpenRewards(streak.tasks)} isIconRight={false} />}
        </ShimmerElement>
        {days > 0 && (
          <>
            <StreakProgressBar
              progress={(position - 1) / days}
              style={styles.thin}
              barStyle={styles.bar}
              bgStyle={styles.track}
            />
            <TextVariants.TitleExtraSmall text={formatStreakDay(`${position}/${days}`)} style={NAME} />
          </>
        )}
      </View>
      <View style={styles.trail}>
        <Icon image={caretRight} size={20} color={colors.onSecondarySurface} />
      </View>
    </StreakBase>
  )
}

/** Nothing more to do today. */
export const StreakCompletedCard = (props: StreakProps) => (
  <StreakBase {...props} dimIcon>
    <View style={styles.content}>
      <ShimmerElement isLoading={!props.app} style={styles.line}>
        <Name app={props.app} />
      </ShimmerElement>
      <View style={styles.line}>
        <Icon image={checkCircle} size={16} color={colors.tertiary80} />
        <TextVariants.LabelSmall text={i18n.t('COMPLETED')} style={{ color: 'tertiary-80' }} />
      </View>
    </View>
  </StreakBase>
)

interface OfferwallAppProps {
  app: PartnerApp
  /** Its place among the games that the list recommends. */
  index: number
  style?: StyleProp<ViewStyle>
}

/** A game that the user could begin a streak with. */
export function OfferwallAppCard({ app, index, style }: OfferwallAppProps) {
  const { offerWallStore } = useDependencies()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    // Logged on mount alone, with the place the game has then. If the list is reordered later, the
    // same card doesn't log a second impression.
    offerWallStore.logOfferwallImpression(app, index, 'streaks')
  }, [])

  // Shared by the card and its button, so a press on either launches the game. Both are given the
  // same click event too, and only their show events differ.
  const launch = () => offerWallStore.launchApp(app)
  return (
    <Card
      icon={app.iconUrl}
      showEvent={QVEvents.STREAK_MAIN_OFFERWALL_APP_CARD_SHOW}
      clickEvent={QVEvents.STREAK_MAIN_OFFERWALL_APP_CARD_CLICK}
      onClick={launch}
      role="none"
      style={style}
    >
      <Name app={app} />
      <View style={styles.button}>
        <ButtonVariants.FilledYellowButton
          text={i18n.t('APP_DETAILS_PLAY_STORE_BUTTON')}
          isFlat
          style={styles.smallButton}
          showEvent={QVEvents.STREAK_MAIN_OFFERWALL_APP_BUTTON_SHOW}
          clickEvent={QVEvents.STREAK_MAIN_OFFERWALL_APP_CARD_CLICK}
          onPress={launch}
        />
      </View>
    </Card>
  )
}

/**
 * Used for the image and for the box that shimmers in its place, so the content doesn't shift when
 * the icon arrives.
 */
const ICON_SIZE = 76
/**
 * Also used for the day below the bar. "as const" keeps the values' types exact, where plain
 * strings would be too wide for a style.
 */
const NAME = { color: 'on-secondary-surface', textAlign: 'left' } as const

/**
 * In a StreakCard, content and trail split the width beside the icon 85 to 15. The completed card
 * has no trail, so its content takes all of it. The line's minimum height keeps its placeholder
 * visible while there is no name. The button may take at most half the card, which leaves room for
 * the name.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    height: 100,
    padding: sizes.spacing3,
    borderRadius: sizes.radius4,
    backgroundColor: colors.secondarySurface,
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  dim: { opacity: 0.4 },
  content: { flex: 85, gap: sizes.spacing1 },
  trail: { flex: 15, alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2, minHeight: 16 },
  name: { flex: 1 },
  thin: { height: 3 },
  bar: { backgroundColor: colors.customYellow },
  track: { backgroundColor: colors.secondaryContainer },
  button: { flexShrink: 0, maxWidth: '50%' },
  smallButton: { height: 40, paddingHorizontal: sizes.spacing4 },
})
