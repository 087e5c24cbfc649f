/*
 * Turns the state of three booster stores into banners and keeps a list of them moving. Each
 * render derives the items anew: none draws nothing, one draws a lone banner under a line, several
 * draw a sideways list with dots. The position lives in two places, `index` and the list's scroll
 * offset: `show` sets both, `follow` reads the offset back after the user's own scrolling. A timer
 * calls `show` for the next banner, and it starts over when a drag begins or the number of items
 * changes.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { type BoostItem, deriveBoostData } from '@/util/boosters/boostItems'
import { BOOST_TYPES } from '@/util/boosters/boostTypes'
import { PerGameBoosterState } from '@/util/boosters/perGameBooster'
import { sortItemsForBanner } from '@/util/boosters/sortBoostItems'
import { Pictures } from '../Pictures'
import { BoosterBanner } from './BoosterBanner'

const ADVANCE_IN_MS = 8000
/** At most. */
const MOVE_IN_MS = 500

/** One banner for each boost that runs or can be started; several of them move on by themselves. */
export const BoosterBannerContainer = observer(() => {
  const items = useBoostItems()
  const { bottomSheetStore } = useDependencies()
  // Less than the screen, so the edge of the next banner can be seen. It is also the step of the
  // scroll arithmetic: at a width of 400 it is 340, and banner 2 is sought at 680.
  const itemLength = 0.85 * useWindowDimensions().width
  const list = useRef<ScrollView>(null)
  const [index, setIndex] = useState(0)
  // A ref, as no render shows it; `drags` is state because its change has to run the effect again.
  const movesUntil = useRef(0)
  const [drags, setDrags] = useState(0)
  const { length } = items

  const show = (next: number) => {
    // Set before the scroll starts, so that `follow` already ignores the first events of this
    // movement. Otherwise the dots would jump back to the banner being left.
    movesUntil.current = Date.now() + MOVE_IN_MS
    // The way back to the first banner is a jump: an animation would run backwards through the
    // whole list.
    list.current?.scrollTo({ x: next * itemLength, animated: next > 0 })
    setIndex(next)
  }
  /** While the list moves by itself, its dots are there already. */
  const follow = (offset: number) => {
    // The nearest banner counts: with a length of 340, an offset of 500 gives 1 and 520 gives 2.
    if (Date.now() > movesUntil.current) setIndex(Math.round(offset / itemLength))
  }
  // After the last banner comes the first: with three, index 2 leads to 0. The effect doesn't list
  // `index`, so the timer counts on `useLatest` for the current one.
  const advance = useLatest(() => show((index + 1) % length))
  // Boosts can end while their banner is shown: at index 2 with two items left, no dot would be
  // lit.
  const keepInside = useLatest(() => index >= length && show(0))

  // biome-ignore lint/correctness/useExhaustiveDependencies: a drag starts the wait anew
  useEffect(() => {
    // Before the check of the length, so that the index also returns to 0 when one item or none is
    // left.
    keepInside()
    if (length < 2) return
    const timer = setInterval(advance, ADVANCE_IN_MS)
    return () => clearInterval(timer)
  }, [length, drags, advance, keepInside])

  const toBanner = (item: BoostItem) => {
    // Only a game boost that is already running is marked as clickable.
    const isRunningGame = item.id === BOOST_TYPES.GAME && item.isActive
    // The item is spread first, so the props after it win over fields of the same name. Seconds
    // are rounded down: 1999 ms left give 1.
    return (
      <BoosterBanner
        {...item}
        key={item.key}
        isList={length > 1}
        width={itemLength}
        icon={<BoostIcon icon={item.icon} />}
        endsIn={Math.floor(item.timeLeftMs / 1000)}
        isClickable={isRunningGame}
        onBannerPress={() => bottomSheetStore.setBottomSheetContent(BottomSheetContentState.PER_GAME_BOOSTER)}
      />
    )
  }

  // Has to stay below the hooks, which React needs in the same order on each render.
  if (length === 0) return null
  if (length === 1) {
    return (
      <>
        <View style={styles.separator} />
        {toBanner(items[0])}
      </>
    )
  }
  return (
    <View>
      <ScrollView
        ref={list}
        horizontal
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        onScrollBeginDrag={() => setDrags(count => count + 1)}
        contentContainerStyle={styles.list}
      >
        {items.map(toBanner)}
      </ScrollView>
      <View style={styles.dots}>
        {items.map(({ key }, position) => (
          <View key={key} style={[styles.dot, position === index && styles.currentDot]} />
        ))}
      </View>
    </View>
  )
})

/**
 * Runs within the render of an observer, so the store fields read here bring a new render when
 * they change.
 */
function useBoostItems(): BoostItem[] {
  const { boosterRewardStore, perGameBoosterStore, offerWallStore } = useDependencies()
  const navigation = useNavigation()
  const game = perGameBoosterStore.activeBoosterApp
  const startGameBoost = () => {
    perGameBoosterStore.onButtonClick()
    // It still says so while the request runs: meanwhile the user sees the game.
    if (perGameBoosterStore.boosterState === PerGameBoosterState.READY_TO_ACTIVATE) {
      perGameBoosterStore.navigateToGameDetails(navigation as never)
    }
  }
  return sortItemsForBanner(
    deriveBoostData(boosterRewardStore, perGameBoosterStore, perGameBoosterStore.boosterState, offerWallStore, {
      locale: i18n,
      theme: appTheme,
      assets: { megaIcon: Pictures.comet, weekendIcon: Pictures.sun, eveningIcon: Pictures.moon },
      activeGameName: game?.name,
      activeGameIconUrl: game?.iconUrl,
      onPressMega: () => boosterRewardStore.onBoosterButtonPressed(),
      onPressGame: startGameBoost,
    }),
  )
}

function BoostIcon({ icon }: { icon?: string | ImageSourcePropType }) {
  // An address has to be wrapped as `uri`, while a bundled picture is a source already. The
  // address fills the frame and may be cropped; the picture is shown whole.
  const isAddress = typeof icon === 'string'
  return (
    <Image source={isAddress ? { uri: icon } : icon} resizeMode={isAddress ? 'cover' : 'contain'} style={styles.icon} />
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  separator: { width: '100%', height: 1, backgroundColor: colors.secondary },
  list: { gap: sizes.spacing2, paddingHorizontal: sizes.spacing4 },
  icon: { width: 57, height: 45, marginStart: -1 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 2, marginVertical: sizes.spacing2 },
  dot: { width: 4, height: 4, borderRadius: sizes.radius1, backgroundColor: colors.dimSurface },
  currentDot: { width: 11, backgroundColor: colors.onPrimarySurface },
})
