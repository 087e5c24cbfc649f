/*
 * Decides which games may carry a booster of their own and how they look. The package name ties
 * everything together: it is the enum's value, the key of the table of looks and the field that
 * installed apps are matched by. Colours and logos fall back to another game's row for an unknown
 * package, whereas the list of available games insists on a row in the table and on something left
 * to earn.
 */
import type { ImageSourcePropType } from 'react-native'
import { CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { AppColors } from '@/core/theme/AppColors'
import { isCompletedTask } from '@/util/games/tasks'

/** The games that can carry a booster of their own. */
export enum PerGameBoosterApps {
  /**
   * The values are compared with the package names of apps, so they must match them character for
   * character. A new game needs a row in LOOKS too, as that table, not this enum, decides whether
   * an app is accepted.
   */
  MonopolyGo = 'com.scopely.monopolygo',
  MatchFactory = 'net.peakgames.match',
  ToyBlast = 'net.peakgames.amy',
  CandyCrushSaga = 'com.king.candycrushsaga',
  CoinMaster = 'com.moonactive.coinmaster',
  ToonBlast = 'net.peakgames.toonblast',
  KlondikeAdventuresFarmGame = 'com.vizorapps.klondike',
  SolitaireGrandHarvest = 'net.supertreat.solitaire',
  RAIDShadowLegends = 'com.plarium.raidlegends',
  RoadTripRoyalMergeGames = 'com.vizorapps.roadtrip',
  RoyalMatch = 'com.dreamgames.royalmatch',
  AlicesDreamMergeGames = 'com.mergeland.alices.wonder.adventure',
  MarvelStrikeForceSquadRPG = 'com.foxnextgames.m3',
  MergeDragons = 'com.gramgames.mergedragons',
  TravelTown = 'io.randomco.travel',
  /**
   * The comparison respects case, so the capitals belong to the key.
   */
  FamilyIsland = 'com.MelsoftGames.FamilyIslandFarm',
}

/**
 * The order is fixed as colour, container, fixed shade, because users of these lists pick the
 * entries by position.
 */
const PROMO_1 = [AppColors.promo1, AppColors.promo1Container, AppColors.promo1Fixed] as const
const PROMO_3 = [AppColors.promo3, AppColors.promo3Container, AppColors.promo3Fixed] as const
const PROMO_5 = [AppColors.promo5, AppColors.promo5Container, AppColors.promo5Fixed] as const

/** Each game's colour, its container and its fixed shade, and its logo. */
// biome-ignore format: one line for each row of the table
const LOOKS = {
  [PerGameBoosterApps.MonopolyGo]: { colors: PROMO_1, logo: require('../../../res/images/games/monopoly_go_logo.webp') },
  [PerGameBoosterApps.MatchFactory]: { colors: PROMO_3, logo: require('../../../res/images/games/match_factory_logo.webp') },
  [PerGameBoosterApps.ToyBlast]: { colors: PROMO_3, logo: require('../../../res/images/games/toy_blast_logo.webp') },
  [PerGameBoosterApps.CandyCrushSaga]: { colors: PROMO_3, logo: require('../../../res/images/games/candy_crush_logo.webp') },
  [PerGameBoosterApps.CoinMaster]: { colors: PROMO_3, logo: require('../../../res/images/games/coinmaster_icon.webp') },
  [PerGameBoosterApps.ToonBlast]: { colors: PROMO_1, logo: require('../../../res/images/games/toon_blast_logo.webp') },
  [PerGameBoosterApps.KlondikeAdventuresFarmGame]: { colors: PROMO_5, logo: require('../../../res/images/games/klondike_logo.webp') },
  [PerGameBoosterApps.SolitaireGrandHarvest]: { colors: PROMO_3, logo: require('../../../res/images/games/solitaire_grand_logo.webp') },
  [PerGameBoosterApps.RAIDShadowLegends]: { colors: PROMO_1, logo: require('../../../res/images/games/raid_logo.webp') },
  [PerGameBoosterApps.RoadTripRoyalMergeGames]: { colors: PROMO_3, logo: require('../../../res/images/games/road_trip_logo.webp') },
  [PerGameBoosterApps.RoyalMatch]: { colors: PROMO_5, logo: require('../../../res/images/games/royal_match_logo.webp') },
  [PerGameBoosterApps.AlicesDreamMergeGames]: { colors: PROMO_3, logo: require('../../../res/images/games/alices_dream_logo.webp') },
  [PerGameBoosterApps.MarvelStrikeForceSquadRPG]: { colors: PROMO_1, logo: require('../../../res/images/games/marvel_strike_force_logo.webp') },
  [PerGameBoosterApps.MergeDragons]: { colors: PROMO_3, logo: require('../../../res/images/games/merge_dragons_logo.webp') },
  [PerGameBoosterApps.TravelTown]: { colors: PROMO_3, logo: require('../../../res/images/games/travel_town_logo.webp') },
  [PerGameBoosterApps.FamilyIsland]: { colors: PROMO_3, logo: require('../../../res/images/games/family_island_logo.webp') },
}

/**
 * The cast only satisfies the compiler: the name may be missing or belong to any app.
 * "com.example.chess" finds no row and gets Coin Master's look.
 */
const getLook = (packageName?: string) =>
  LOOKS[packageName as PerGameBoosterApps] ?? LOOKS[PerGameBoosterApps.CoinMaster]

export const getPerGameBoosterAppColor = (packageName?: string) => getLook(packageName).colors
export const getPerGameBoosterAppIcon = (packageName?: string): ImageSourcePropType => getLook(packageName).logo

/** Games that pay by minutes always have something left to reach. */
export function hasRemainingMilestones(app: PartnerApp): boolean {
  // Has to come before the check of the events, since an app without an event list would otherwise
  // count as finished.
  if (app.campaignType === CAMPAIGN_TYPE_PLAYTIME) return true
  // One open event is enough. A missing configuration or an empty list gives false, so such a game
  // is treated as having nothing left.
  return !!app.advancePlusConfig?.sequentialEvents.some(event => !isCompletedTask(event))
}

/**
 * Keeps the order of the given apps. The table lookup here has no fallback, unlike the one for
 * looks.
 */
export function getAvailableTopGames(apps: readonly PartnerApp[]): PartnerApp[] {
  return apps.filter(app => app.packageName in LOOKS && hasRemainingMilestones(app))
}
