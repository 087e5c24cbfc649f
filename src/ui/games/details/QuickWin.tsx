/*
 * Shows the coins that one minute of play brings, between a large faded mark at the right edge and
 * a picture. It sets no width or rounded corners, since the card around it gives both.
 */
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, Mark, Pictures, TextVariants } from '@/ui/kit'
import { groupDigits } from '@/util/numbers'

/** What a minute of play pays. Fills the frame of its card. */
export const QuickWin = ({ coinsPerMinute }: { coinsPerMinute: number }) => (
  <View style={styles.content}>
    <View aria-hidden style={styles.leaf}>
      <Icon image={Mark} size={136} color={colors.primary20} />
    </View>
    <View style={styles.words}>
      <TextVariants.LabelMedium
        text={i18n.t('GAME_DETAILS_PLAYTIME_QUICK_WIN')}
        style={{ color: 'primaryFixedVariant' }}
      />
      <TextVariants.TitleMedium
        text={i18n.t('GAME_DETAILS_PLAYTIME_PER_MINUTE', { coins: groupDigits(coinsPerMinute) })}
        style={{ textAlign: 'left' }}
      />
      <TextVariants.BodySmall text={i18n.t('GAME_DETAILS_PLAYTIME_MORE_PLAY_MORE_EARN')} />
    </View>
    <View style={styles.picture}>
      <Icon image={Pictures.quickWin} size={92} />
    </View>
  </View>
)

/**
 * Can stand below the component because it is read only on render, when the module has loaded.
 */
const { colors, sizes } = appTheme

/**
 * The leaf is out of the flow, so it takes no width from the words, and overflow cuts off what its
 * negative offsets push over the edge.
 */
const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    paddingVertical: 14,
    paddingHorizontal: sizes.spacing4,
    backgroundColor: colors.primary0,
    overflow: 'hidden',
  },
  leaf: { position: 'absolute', right: -14, top: -8 },
  words: { flex: 1, gap: sizes.spacing1 },
  // The drawing has margins of its own above and below.
  picture: { marginVertical: -4 },
})
