/*
 * Lists the boosts as cards below a title and a short text. Data from three stores is merged into
 * one list by deriveBoostData, put in order by sortItemsForBottomSheet, and then mapped to cards
 * that also receive the game with the active booster. The component keeps no state of its own; the
 * fourth store serves only to collapse the sheet.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { TextVariants } from '@/ui/kit'
import { deriveBoostData } from '@/util/boosters/boostItems'
import { BOOST_PRIORITY } from '@/util/boosters/boostTypes'
import { sortItemsForBottomSheet } from '@/util/boosters/sortBoostItems'
import { BottomSheetBoostCard } from '../BottomSheetBoostCard'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { sheetContent } from '../sheetContent'

const { colors, sizes } = appTheme

/** All boosts, those that run first, with the time that they last or take to come back. */
export const BoostsOverviewBottomSheet = sheetContent(() => {
  const { boosterRewardStore, bottomSheetStore, offerWallStore, perGameBoosterStore } = useDependencies()
  // Sorting and cards take this same value, so they agree within one render about whether a game
  // has a booster.
  const game = perGameBoosterStore.activeBoosterApp
  // The sorter learns only whether there is such a game, not which one. Each item's key has to be
  // unique in the list, since React tells the cards apart by it.
  const boosts = sortItemsForBottomSheet(
    deriveBoostData(boosterRewardStore, perGameBoosterStore, perGameBoosterStore.boosterState, offerWallStore),
    { activeBoosterAvailable: game !== null, priority: BOOST_PRIORITY },
  )
  return (
    <BottomSheetVariants.BoostOverView
      showEvent={QVEvents.BOOST_OVERVIEW_BOTTOM_SHEET_SHOW}
      backDropColor={colors.promo1}
      onPressClose={() => bottomSheetStore.collapse()}
      contentComponent={
        <View style={{ gap: sizes.spacing2 }}>
          <TextVariants.HeadlineSmall text={i18n.t('BOOST_BS_TITLE')} style={{ textAlign: 'center' }} />
          <TextVariants.BodyMedium text={i18n.t('BOOST_BS_DESC')} style={{ textAlign: 'center' }} />
          {boosts.map(boost => (
            <BottomSheetBoostCard key={boost.key} data={boost} activeBoosterApp={game} />
          ))}
        </View>
      }
    />
  )
})
