/*
 * Explains, in three bullet points, what comes before streaks are unlocked. It reads no streak
 * data: the texts depend on the translations and the coin name alone, and the button does no more
 * than collapse the sheet. Step turns each translated line into a bullet and colours the part that
 * the translation marks out, if there is one.
 */
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, Pictures, Spacer, TextVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { getCoinName } from '@/util/payout/coinValue'
import { splitHighlightTranslation } from '@/util/texts'

const { colors, sizes } = appTheme

/** What a user must do before there are streaks, and what they would pay. */
export function LockedStreaksBottomSheet() {
  const { bottomSheetStore } = useDependencies()
  const coinname = getCoinName()
  return (
    <BottomSheetVariants.InfoSmall
      showEvent={QVEvents.STREAKS_LOCKED_BOTTOMSHEET_SHOW}
      backDropColor={colors.primary}
      iconComponent={<Icon image={Pictures.fire} size={96} />}
      contentComponent={
        <View style={styles.content}>
          <TextVariants.TitleLarge role="heading" text={i18n.t('STREAKS_LOCKED_BOTTOMSHEET_TITLE')} />
          <Spacer size={sizes.spacing1} />
          <Step text={i18n.t('STREAKS_LOCKED_BOTTOMSHEET_DESC_1', { coinname })} />
          <Step text={i18n.t('STREAKS_LOCKED_BOTTOMSHEET_DESC_2', { coinname })} />
          <Step text={i18n.t('STREAKS_LOCKED_BOTTOMSHEET_DESC_3', { coinname })} />
        </View>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('STREAKS_LOCKED_BOTTOMSHEET_BUTTON')}
          textVariant="titleMedium"
          showEvent={QVEvents.STREAKS_LOCKED_BOTTOMSHEET_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.STREAKS_LOCKED_BOTTOMSHEET_CONFIRM_BUTTON_CLICK}
          onPress={() => bottomSheetStore.collapse()}
        />
      }
    />
  )
}

/**
 * Parts such as "Play ", "today" and " again" become the text before, the highlighted text and the
 * text after. If the split yields no highlight, or an empty one, the first part alone is passed as
 * plain text and no highlight style is set.
 */
function Step({ text }: { text: string }) {
  const [before, highlight, after] = splitHighlightTranslation(text)
  const parts = highlight ? { textBefore: before, text: highlight, textAfter: after } : { text: before }
  return <TextVariants.BodyMedium bulletPoint="•" {...parts} highlightStyle={highlight ? YELLOW : undefined} />
}

/**
 * Declared below Step but read only when Step renders, by which time the module has finished
 * loading. "as const" keeps the colour's type as this one name instead of any string.
 */
const YELLOW = { color: 'custom-yellow' } as const

const styles = StyleSheet.create({
  content: { width: '100%', gap: sizes.spacing1 },
})
