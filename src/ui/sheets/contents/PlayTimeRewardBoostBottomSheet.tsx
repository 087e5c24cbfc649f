import sparkle from '@iconify-icons/ph/sparkle-fill'
import { StyleSheet, View } from 'react-native'
import { buttonEvents, QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { AppIcons, ButtonVariants, Icon, TextVariants } from '@/ui/kit'
import { getActiveEventDetails } from '@/util/games/multiplierEvents'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { sheetContent } from '../sheetContent'

const { colors, sizes } = appTheme

/** The minutes of a game have begun to pay more. */
export const PlayTimeRewardBoostBottomSheet = sheetContent(() => {
  const { appDetailsScreenStore, bottomSheetStore } = useDependencies()
  const event = getActiveEventDetails(appDetailsScreenStore.getActiveBoosterPlaytimeRewardBoostApp())
  if (!event) return null
  const boostMultiplier = Math.round(event.multiplierFactorPercentage / 100)
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.PLAYTIME_REWARD_BOTTOMSHEET_SHOW}
      backDropColor={colors.primary}
      iconComponent={
        <View style={styles.picture}>
          <TextVariants.DisplayLargeHighlight text={`x${boostMultiplier}`} style={{ color: 'promo5' }} />
          <Icon image={AppIcons.coinIconLargeSvg} size={80} />
          {STARS.map(({ size, ...place }) => (
            <View key={size} style={[styles.star, place]}>
              <Icon image={sparkle} size={size} color="white" />
            </View>
          ))}
        </View>
      }
      headline={i18n.t('BOOSTER_BOTTOMSHEET_TITLE', { boostMultiplier })}
      description={i18n.t('BOOSTER_BOTTOMSHEET_DESC', { boostMultiplier })}
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('GREAT')}
          textVariant="titleMedium"
          {...buttonEvents('PLAYTIME_REWARD_BOOST_BS_GREAT_BUTTON')}
          onPress={() => bottomSheetStore.collapse()}
        />
      }
    />
  )
})

const STARS = [
  { size: 28, top: 4, right: -12 },
  { size: 20, bottom: 8, left: -16 },
  { size: 14, top: 12, left: -4 },
]

const styles = StyleSheet.create({
  picture: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3, paddingVertical: sizes.spacing6 },
  star: { position: 'absolute' },
})
