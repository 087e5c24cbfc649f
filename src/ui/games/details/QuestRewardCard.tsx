/*
 * Shows one of three cards for the quests of a game: a locked one with sample quests while quests
 * aren't unlocked, one that says there are none for this game, or the list with its total reward.
 * Mounting the card starts the loading of quests, and as an observer it redraws when the store's
 * values change. Each card has its own show event, in one variant for installed games and one for
 * others.
 */
import caretRight from '@iconify-icons/ph/caret-right-bold'
import lock from '@iconify-icons/ph/lock-fill'
import target from '@iconify-icons/ph/target-fill'
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { buttonEvents, QVEvents } from '@/core/analytics/QVEvents'
import type { Quest } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { useQuests } from '@/ui/hooks/useQuests'
import { ButtonVariants, Icon } from '@/ui/kit'
import { dummyQuests } from '@/util/engagement/demonstrationQuests'
import { getQuestsForApp, getTotalRewardFromAllQuests } from '@/util/engagement/quests'
import { getCoinName } from '@/util/payout/coinValue'
import { splitHighlightTranslation, toWordInSentence } from '@/util/texts'
import { QuestRowItemCard } from './QuestRowItemCard'
import { RewardFeatureCard } from './RewardFeatureCard'
import { RewardFeatureLockedCard } from './RewardFeatureLockedCard'
import { TimeLeftToday } from './TimeLeftToday'

interface Props {
  app: PartnerApp
  isExpired: boolean
  isInstalled?: boolean
}

const { colors, sizes } = appTheme
/**
 * Used both as a key of colors and as the name given to highlightColor, so a new value must be
 * valid for both.
 */
const COLOR = 'promo2'

/** The day's quests that a game can fulfil. */
export const QuestRewardCard = observer(({ app, isExpired, isInstalled = false }: Props) => {
  const { questStore } = useDependencies()
  const initQuests = useLatest(useQuests().initQuests)
  // initQuests is itself the effect, so React takes what it returns as the cleanup: it must return
  // nothing or a function, not a promise. It runs again whenever useLatest hands out a different
  // function.
  useEffect(initQuests, [initQuests])

  const title = i18n.t('QUEST_BONUS')
  // Matched by package name. The locked card below doesn't use the result and shows dummyQuests
  // instead.
  const quests = getQuestsForApp(questStore.quests, app.packageName)
  // Comes before the check for an empty list, so a user without quests unlocked sees the preview
  // even for a game that has none. The amount is the store's fixed total, not a sum over this
  // game's quests.
  if (!questStore.isQuestsUnlocked) {
    const coinsAmount = questStore.TOTAL_QUEST_REWARD
    // The three parts carry the names of the card's props, which is why they can be spread into it
    // by shorthand below.
    const [descriptionBefore, descriptionHighlight, descriptionAfter] = splitHighlightTranslation(
      i18n.t('GAME_DETAIL_QUEST_LOCKED', { amount: coinsAmount, coinname: toWordInSentence(getCoinName()) }),
    )
    return (
      <RewardFeatureLockedCard
        title={title}
        icon={<Icon image={lock} size={20} color={colors[COLOR]} />}
        {...{ descriptionBefore, descriptionHighlight, descriptionAfter, coinsAmount }}
        highlightColor={COLOR}
        lockedContent={<Quests quests={dummyQuests()} style={styles.preview} />}
        cardShowEvent={
          isInstalled
            ? QVEvents.GAME_DETAILS_V2_QUEST_CARD_SHOW_LOCKED_QUESTS_INSTALLED
            : QVEvents.GAME_DETAILS_V2_QUEST_CARD_SHOW_LOCKED_QUESTS
        }
      />
    )
  }
  // Shared by the two cards that follow, while the locked one above has its own lock icon.
  const icon = <Icon image={target} size={20} color={colors[COLOR]} />
  // Reuses the locked card's look, but without lockedContent, as there is nothing to preview.
  if (!quests.length) {
    return (
      <RewardFeatureLockedCard
        title={title}
        icon={icon}
        descriptionBefore={i18n.t('GAME_DETAIL_NO_QUEST_AVAILABLE')}
        descriptionHighlight=""
        coinsAmount={0}
        highlightColor={COLOR}
        cardShowEvent={
          isInstalled
            ? QVEvents.GAME_DETAILS_V2_QUEST_CARD_SHOW_NO_QUESTS_INSTALLED
            : QVEvents.GAME_DETAILS_V2_QUEST_CARD_SHOW_NO_QUESTS
        }
      />
    )
  }
  // The total is summed over the same quests that are listed below it, so the heading and the rows
  // agree. Only this card takes isExpired.
  return (
    <RewardFeatureCard
      title={title}
      icon={icon}
      coinsAmount={getTotalRewardFromAllQuests(quests)}
      isExpired={isExpired}
      cardShowEvent={
        isInstalled
          ? QVEvents.GAME_DETAILS_V2_QUEST_CARD_SHOW_UNLOCKED_INSTALLED
          : QVEvents.GAME_DETAILS_V2_QUEST_CARD_SHOW_UNLOCKED
      }
    >
      <View style={styles.list}>
        <TimeLeftToday text={i18n.t('TIME_LEFT_TO_COMPLETE')} color="silver" />
        <Quests quests={quests} />
        <AllQuestsButton />
      </View>
    </RewardFeatureCard>
  )
})

/**
 * Serves the real list and the locked preview, which passes a style to add padding. Quest ids must
 * be unique within a list, as they are the row keys.
 */
const Quests = ({ quests, style }: { quests: Quest[]; style?: ViewStyle }) => (
  <View style={[styles.list, style]}>
    {quests.map(quest => (
      <QuestRowItemCard key={quest.id} quest={quest} />
    ))}
  </View>
)

/**
 * A component of its own, so that its hooks run only when the full list is drawn: the card
 * couldn't call them after its early returns.
 */
function AllQuestsButton() {
  const navigation = useNavigation()
  const { openQuests } = useQuests()
  return (
    <View style={styles.button}>
      <ButtonVariants.NarrowTextButton
        text={i18n.t('GAME_DETAIL_ALL_QUEST_FOR_TODAY')}
        textColor={colors[COLOR]}
        image={caretRight}
        isImageLeft={false}
        {...buttonEvents('EXTRA_REWARDS_QUESTS_NAVIGATE_TO_BUTTON')}
        onPress={() => openQuests(navigation)}
      />
    </View>
  )
}

/**
 * alignSelf keeps the button as narrow as its text, where the column would otherwise stretch it.
 */
const styles = StyleSheet.create({
  list: { gap: sizes.spacing2 },
  preview: { padding: sizes.spacing3 },
  button: { alignSelf: 'flex-start' },
})
