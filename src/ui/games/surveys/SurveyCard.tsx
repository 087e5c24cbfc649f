/*
 * Draws the card that leads to the surveys and logs when it appears and when it is pressed. What a
 * press opens is left to the caller. The amount is the same fixed number for everyone, set before
 * a text that calls it a daily maximum.
 */
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { CoinAmountVariants, Icon, Pictures, TextVariants, Touchable } from '@/ui/kit'

/** No backend says how much surveys pay. */
const COINS_PER_DAY = 8

/** Offers coins for answers. */
export function SurveyCard({ onPress }: { onPress: () => void }) {
  const { loggingStore } = useDependencies()
  // Being laid out is what counts as being shown.
  const onLayout = useOnLayout(() => loggingStore.logInAppEvent(QVEvents.SURVEYS_CARD_SHOW))
  const press = () => {
    // Logged before the callback, so that the click is recorded even if onPress leaves the screen
    // or throws.
    loggingStore.logInAppEvent(QVEvents.SURVEYS_CARD_CLICK)
    onPress()
  }
  // The kit's texts take a colour by its theme name, while the plain views below get theirs from
  // appTheme.
  return (
    <Touchable style={styles.card} onPress={press} onLayout={onLayout}>
      <View style={styles.picture}>
        <Icon image={Pictures.clipboard} size={32} />
      </View>
      <View style={styles.words}>
        <TextVariants.TitleMedium
          text={i18n.t('SURVEY_CARD_TITLE')}
          style={{ color: 'on-secondary-surface', textAlign: 'left' }}
        />
        <View style={styles.amount}>
          <CoinAmountVariants.BodyMedium coins={COINS_PER_DAY} textColor="on-secondary-surface" />
          <TextVariants.BodyMedium text={i18n.t('SURVEY_MAX_PER_DAY')} style={{ color: 'on-secondary-surface' }} />
        </View>
      </View>
    </Touchable>
  )
}

const { colors, sizes } = appTheme

/**
 * The card reads these styles only when it renders, by which time the module has run, so they may
 * stand below it. The 40 wide box leaves 4 on each side of the 32 wide icon, and the flex on the
 * words keeps a long title within the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    marginHorizontal: sizes.spacing4,
    padding: sizes.spacing3,
    borderRadius: sizes.radius2,
    backgroundColor: colors.secondarySurface,
  },
  picture: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radius1,
    backgroundColor: colors.secondary,
  },
  words: { flex: 1 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
})
