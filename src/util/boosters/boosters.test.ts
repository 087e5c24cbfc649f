/*
 * Runs the booster helpers from dates to display: dates become states, states become items, and
 * items are sorted for the banner and the bottom sheet. The item tests go through makeItems, which
 * feeds deriveBoostData with fixed times and so needs no clock. The tests that compare dates with
 * the present run on a frozen clock, which is set before each of them and released afterwards.
 */
import { i18n } from '@/core/i18n/i18n'
import { AppColors } from '@/core/theme/AppColors'
import { calculateBoosterTimeState } from './boosterTime'
import { type BoostOptions, deriveBoostData } from './boostItems'
import { BOOST_PRIORITY, BOOST_TYPES, getCardColor, getColorByBoostFactor, getText } from './boostTypes'
import { calculatePerGameBoosterState, ensureDateType, PerGameBoosterState } from './perGameBooster'
import { sortItemsForBanner, sortItemsForBottomSheet } from './sortBoostItems'

const MINUTE = 60 * 1000
const theme = { colors: AppColors }

interface Running {
  mega?: 'active' | 'available'
  game?: PerGameBoosterState
  gameFactor?: number
  promotion?: number
}

/**
 * Builds the items from a short description of what runs; whatever is left out counts as not
 * running. The times are passed in whatever the state, so a test can see that an item drops a time
 * that doesn't apply to it.
 */
function makeItems(
  { mega, game = PerGameBoosterState.INIT, gameFactor = 1, promotion }: Running,
  options?: BoostOptions,
) {
  return deriveBoostData(
    {
      isBoosterActive: mega === 'active',
      isBoosterOnCooldown: false,
      isAvailable: mega === 'available',
      endsIn: MINUTE,
      cooldownEndsIn: 0,
    },
    { usingTimeLeft: MINUTE, coolDownTimeLeft: 2 * MINUTE, factor: gameFactor },
    game,
    { promotionEndsIn: promotion ? 3 * MINUTE : 0, globalPromoFactor: promotion ?? null },
    options,
  )
}

const options: BoostOptions = { locale: i18n, theme, activeGameName: 'Chess', onPressMega: () => {} }

// In the second row the weekend boost runs, so it leads the sheet but comes after the two
// startable boosters in the banner. In the last row all three run, and the game's factor 3 puts it
// ahead of the weekend's 2, although the banner's own order has the weekend first.
test.each<[Running, banner: string[], sheet: string[]]>([
  [{}, [], ['mega', 'game', 'evening', 'weekend']],
  [
    { mega: 'available', game: PerGameBoosterState.READY_TO_ACTIVATE, promotion: 2 },
    ['mega', 'game', 'weekend'],
    ['weekend', 'mega', 'game', 'evening'],
  ],
  [{ mega: 'active', promotion: 1.5 }, ['mega', 'evening'], ['mega', 'evening', 'game', 'weekend']],
  [
    { mega: 'active', game: PerGameBoosterState.ACTIVATED, gameFactor: 3, promotion: 2 },
    ['mega', 'game', 'weekend'],
    ['mega', 'game', 'weekend', 'evening'],
  ],
])('with %j the banner shows %j and the sheet %j', (running, banner, sheet) => {
  const items = makeItems(running, options)
  const chosen = { activeBoosterAvailable: true, priority: BOOST_PRIORITY }
  expect(sortItemsForBanner(items).map(({ id }) => id)).toEqual(banner)
  expect(sortItemsForBottomSheet(items, chosen).map(({ id }) => id)).toEqual(sheet)
  // Without a chosen game the sheet loses the game's item, running or not, which leaves three of
  // the four.
  expect(sortItemsForBottomSheet(items, { ...chosen, activeBoosterAvailable: false })).toHaveLength(3)
})

test('an item offers only what goes with its state', () => {
  // The names depend on the order in which deriveBoostData returns the items, which differs from
  // the order of the sheet.
  const [mega, game, weekend, evening] = makeItems(
    { mega: 'available', game: PerGameBoosterState.COOLDOWN, promotion: 2 },
    options,
  )
  expect(mega).toMatchObject({ timeLeftMs: 0, description: '3x Coins for next hour!', onPress: options.onPressMega })
  // The game was given a minute of use as well, but on cooldown only the two minutes of waiting
  // count.
  expect(game).toMatchObject({ timeLeftMs: 0, cooldownLeftMs: 2 * MINUTE, description: undefined, title: 'Chess' })
  expect(weekend).toMatchObject({ isActive: true, color: AppColors.promo5, description: '2x Coins for next hour!' })
  // Factor 2 belongs to the weekend, so the evening item stays inactive even though it carries the
  // promotion's three minutes.
  expect(evening).toMatchObject({ isActive: false, timeLeftMs: 3 * MINUTE, description: undefined })
  // Without options the startable mega booster has no complete text, and the banner leaves out
  // such an item.
  expect(sortItemsForBanner(makeItems({ mega: 'available', promotion: 2 }))).toMatchObject([{ id: 'weekend' }])
})

test('texts and colours follow the kind and the factor', () => {
  expect(getText(BOOST_TYPES.GAME, { name: 'Chess' })).toBe('Chess Boost / 2x')
  // Only the game's active card takes the colour passed in; the evening card keeps its own, and an
  // inactive card gets the plain surface.
  expect(getCardColor(BOOST_TYPES.GAME, true, theme, 'red')).toBe('red')
  expect(getCardColor(BOOST_TYPES.EVENING, true, theme, 'red')).toBe(AppColors.promo3)
  expect(getCardColor(BOOST_TYPES.MEGA, false, theme, 'red')).toBe(AppColors.secondarySurface)
  // 2.5 has no colour of its own and falls back to the primary one.
  expect([3, 2, 2.5].map(factor => getColorByBoostFactor(factor, theme))).toEqual([
    AppColors.promo4,
    AppColors.promo5,
    AppColors.primary,
  ])
})

describe('at a given time', () => {
  // Reads the clock when called, so it has to be called inside a test, once the fake time is set.
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * MINUTE)
  const never = new Date('0001-01-01T00:00:00Z')
  // An unreadable text becomes 1970, which is long past but far later than the year 1 and
  // therefore doesn't count as "not yet".
  const broken = ensureDateType('soon')

  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2024-05-01T12:00:00Z') })
  })
  afterEach(() => {
    jest.useRealTimers()
  })

  test('a booster that runs is never on cooldown', () => {
    // The cooldown's 60 minutes are still reported while the booster runs; just the flag waits
    // until the boost is over.
    expect(calculateBoosterTimeState(inMinutes(1), inMinutes(60))).toEqual({
      timeLeftMs: MINUTE,
      cooldownLeftMs: 60 * MINUTE,
      isActive: true,
      isOnCooldown: false,
    })
    expect(calculateBoosterTimeState(inMinutes(-1), inMinutes(60))).toMatchObject({ timeLeftMs: 0, isOnCooldown: true })
    expect(calculateBoosterTimeState(inMinutes(-2), inMinutes(-1))).toMatchObject({
      isActive: false,
      isOnCooldown: false,
    })
  })

  // The dates are wrapped in functions because the table is evaluated while the tests are being
  // defined, before beforeEach freezes the clock.
  test.each([
    ['READY_TO_ACTIVATE', () => [never, never]],
    ['COOLDOWN', () => [never, inMinutes(60)]],
    ['ACTIVATED', () => [inMinutes(10), inMinutes(120)]],
    ['INIT', () => [broken, broken]],
  ])("a game's booster is %s", (state, getDates) => {
    const [endsAt, cooldownEndsAt] = getDates()
    const { boosterState } = calculatePerGameBoosterState(endsAt, cooldownEndsAt)
    // A numeric enum also maps its values back to names, so a failure shows a readable state.
    expect(PerGameBoosterState[boosterState]).toBe(state)
  })
})

test('restored dates become dates again', () => {
  const date = new Date('2024-05-01T12:00:00Z')
  expect([date, date.toISOString(), date.getTime()].map(ensureDateType)).toEqual([date, date, date])
  // An unreadable text, undefined and null all end up at 0 milliseconds, never as an invalid date.
  expect(['soon', undefined, null].map(value => ensureDateType(value).getTime())).toEqual([0, 0, 0])
})
