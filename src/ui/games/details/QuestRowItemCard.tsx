/*
 * Draws one quest as a row with its message and the coins it pays. The completed flag drives the
 * whole look: it adds the check mark, turns the texts to a quieter colour and takes the time bar
 * away. The component holds no state, so new progress shows only when a new quest is passed in.
 */
import checkCircle from '@iconify-icons/ph/check-circle-fill'
import { StyleSheet, View } from 'react-native'
import { type Quest, QuestType } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { CoinAmountVariants, Icon, StreakProgressBar, TextVariants } from '@/ui/kit'
import { getQuestMessage } from '@/util/engagement/quests'
import { formatSecondsToMinutesAndHours } from '@/util/timeTexts'

const { colors, sizes } = appTheme

/**
 * Only these types get the time text and the bar, because their progress and goal are read as
 * seconds. The string[] type lets includes take a quest type outside the list.
 */
const PLAYTIME_QUESTS: string[] = [QuestType.PLAYTIME_APP, QuestType.PLAYTIME_GENERAL]

/** A quest, its reward, and how far the user has come where it asks for time. */
export function QuestRowItemCard({ quest }: { quest: Quest }) {
  const { questType, completed, reward, progress } = quest
  // With a progress of 900 and a goal of 3600, both numbers are formatted as times and joined by "
  // / ", while the bar gets 900 / 3600 = 0.25.
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        {completed && <Icon image={checkCircle} size={20} color={colors.promo4Container} />}
        <View style={styles.words}>
          <TextVariants.BodySmall
            text={getQuestMessage(quest)}
            numberOfLines={2}
            style={{ color: completed ? 'secondary-80' : 'on-secondary-surface' }}
          />
          {questType === QuestType.IAP && (
            <TextVariants.TitleSmall
              text={`+ ${i18n.t('GAME_DETAIL_EARN_CASH_BACK')}`}
              style={{ color: completed ? 'secondary-80' : 'promo4Container', textAlign: 'left' }}
            />
          )}
        </View>
        <CoinAmountVariants.Medium coins={reward.amount} isIconRight />
      </View>
      {!completed && PLAYTIME_QUESTS.includes(questType) && (
        <View>
          <TextVariants.TitleSmall
            text={[progress.progress, progress.goal].map(formatSecondsToMinutesAndHours).join(' / ')}
            style={{ color: 'on-secondary-surface', textAlign: 'left' }}
          />
          <StreakProgressBar
            progress={progress.progress / progress.goal}
            bgStyle={{ backgroundColor: colors.dimSurface }}
            barStyle={{ backgroundColor: colors.promo2 }}
          />
        </View>
      )}
    </View>
  )
}

/**
 * The words take the width that the check mark and the coins leave, so a long message is cut after
 * two lines instead of pushing the coins out of the row.
 */
const styles = StyleSheet.create({
  panel: {
    gap: sizes.spacing2,
    padding: sizes.spacing3,
    borderRadius: sizes.radius2,
    backgroundColor: colors.primarySurface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  words: { flex: 1, gap: 2 },
})
