/*
 * Fills StreaksFrame for a user whose streaks are unlocked but who has none yet. The frame
 * supplies the recommended games, shown here as a centred row of bare icons, and also brings the
 * closing lines and the button that leads to the streaks.
 */
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { GameIcon } from '@/ui/games/media/GameIcon'
import { Spacer, TextVariants } from '@/ui/kit'
import { getCoinName } from '@/util/payout/coinValue'
import { StreaksFrame } from './StreaksFrame'

const { sizes } = appTheme

/** An invitation to begin the first streak. */
export function NoStreaksBottomSheet() {
  const coinname = getCoinName()
  // Both functions are called by the frame with the recommended games. This buttonText ignores
  // them, so the label stays the same even when there are none. The row of icons is then empty,
  // while the title and texts remain.
  return (
    <StreaksFrame
      showEvent={QVEvents.NO_STREAKS_BOTTOMSHEET_SHOW}
      closingLines={[
        i18n.t('STREAKS_NO_STREAKS_BOTTOMSHEET_DESC_2', { coinname }),
        i18n.t('STREAKS_NO_STREAKS_BOTTOMSHEET_DESC_3', { coinname }),
      ]}
      buttonText={() => i18n.t('STREAKS_NO_STREAKS_BOTTOMSHEET_BUTTON')}
    >
      {recommended => (
        <>
          <TextVariants.TitleLarge role="heading" text={i18n.t('STREAKS_NO_STREAKS_BOTTOMSHEET_TITLE')} />
          <Spacer size={sizes.spacing1} />
          <TextVariants.BodyMedium
            text={i18n.t('STREAKS_NO_STREAKS_BOTTOMSHEET_DESC_1', { coinname })}
            style={{ textAlign: 'center' }}
          />
          <Spacer size={sizes.spacing4} />
          <View style={styles.games}>
            {recommended.map(app => (
              <GameIcon key={app.packageName} app={app} size={64} />
            ))}
          </View>
        </>
      )}
    </StreaksFrame>
  )
}

const styles = StyleSheet.create({
  games: { flexDirection: 'row', justifyContent: 'center', gap: sizes.spacing6 },
})
