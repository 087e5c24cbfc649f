/*
 * Lists a game's tasks in two cards, one for the main tasks and one for the bonus tasks, which
 * closes with a tip on purchases. Both turn their events into TaskItem rows and hand them to
 * TaskSection, which supplies the common frame and heading. Main rows show the worth of coins,
 * bonus rows that of timedCoins. Whether the game is installed, the money texts and the reaction
 * to a press all come from the caller.
 */
import lightning from '@iconify-icons/ph/lightning-fill'
import listChecks from '@iconify-icons/ph/list-checks-fill'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { PurchaseTip } from '@/ui/games/details/PurchaseTip'
import { Icon, TextVariants } from '@/ui/kit'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { isNewTask } from '@/util/games/tasks'
import { TaskItem } from './TaskItem'

interface Props {
  /**
   * The order matters to the main tasks: isNewTask gets each event with the one before it, and
   * undefined in place of a predecessor for the first. The description is the React key of a row,
   * so it has to be unique within a list.
   */
  events: readonly NormalizedAdvancePlusEvent[]
  /**
   * While this is false no main task gets the active label, whatever its place in the list.
   */
  isInstalled: boolean
  getCurrencyText: (coins: number) => string
  onInfoPress: (event: NormalizedAdvancePlusEvent) => void
}

/** The tasks of a game in their order. The next one to do stands out once the game is installed. */
export const MainTasksSection = ({ events, isInstalled, getCurrencyText, onInfoPress }: Props) => (
  <TaskSection icon={<Icon image={listChecks} color={colors.primary} />} title={i18n.t('GAME_DETAILS_MAIN_TASKS')}>
    {events.map((event, index) => (
      <TaskItem
        key={event.description}
        event={event}
        currencyText={getCurrencyText(event.coins)}
        isInstalled={isInstalled}
        showActiveLabel={isInstalled && isNewTask(event, events[index - 1])}
        onInfoPress={onInfoPress}
      />
    ))}
  </TaskSection>
)

/** The tasks that pay more to whoever is quick. */
export const BonusTasksSection = ({
  events,
  isInstalled,
  getCurrencyText,
  onInfoPress,
  isExpired,
}: Props & { isExpired: boolean }) => (
  <TaskSection
    icon={<Icon image={lightning} color={colors.customYellow} />}
    title={i18n.t('GAME_DETAILS_EXTRA_BONUS_OFFERS')}
  >
    {events.map(event => (
      <TaskItem
        key={event.description}
        event={event}
        isBonus
        currencyText={getCurrencyText(event.timedCoins)}
        isInstalled={isInstalled}
        onInfoPress={onInfoPress}
      />
    ))}
    <PurchaseTip
      text={i18n.t('GAME_DETAILS_BONUS_TIP_1')}
      highlight={i18n.t('GAME_DETAILS_BONUS_TIP_2')}
      isExpired={isExpired}
    />
  </TaskSection>
)

/**
 * The heading sits in a box that takes the remaining width, so a long title wraps beside the icon
 * instead of running out of the card.
 */
const TaskSection = ({ icon, title, children }: { icon: ReactNode; title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.head}>
      {icon}
      <View style={styles.words}>
        <TextVariants.TitleMedium role="heading" text={title} style={{ textAlign: 'left' }} />
      </View>
    </View>
    {children}
  </View>
)

/**
 * The components above read these only when they render, after the whole module has run, so the
 * constants may stand below them.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    gap: sizes.spacing2,
    padding: sizes.spacing2,
    paddingTop: sizes.spacing3,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2, paddingHorizontal: sizes.spacing2 },
  words: { flex: 1 },
})
