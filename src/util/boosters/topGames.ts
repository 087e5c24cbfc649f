import { CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { AppColors } from '@/core/theme/AppColors'
import { isCompletedTask } from '@/util/games/tasks'

/** The games that can carry a booster of their own. */
export enum PerGameBoosterApps {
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
  FamilyIsland = 'com.MelsoftGames.FamilyIslandFarm',
}

const PROMO_1 = [AppColors.promo1, AppColors.promo1Container, AppColors.promo1Fixed] as const
const PROMO_3 = [AppColors.promo3, AppColors.promo3Container, AppColors.promo3Fixed] as const
const PROMO_5 = [AppColors.promo5, AppColors.promo5Container, AppColors.promo5Fixed] as const

/** Each game's colour, its container and its fixed shade, and the name of its logo's picture. */
const LOOKS = {
  [PerGameBoosterApps.MonopolyGo]: { colors: PROMO_1, logo: 'monopoly_go_logo.webp' },
  [PerGameBoosterApps.MatchFactory]: { colors: PROMO_3, logo: 'match_factory_logo.webp' },
  [PerGameBoosterApps.ToyBlast]: { colors: PROMO_3, logo: 'toy_blast_logo.webp' },
  [PerGameBoosterApps.CandyCrushSaga]: { colors: PROMO_3, logo: 'candy_crush_logo.webp' },
  [PerGameBoosterApps.CoinMaster]: { colors: PROMO_3, logo: 'coinmaster_icon.webp' },
  [PerGameBoosterApps.ToonBlast]: { colors: PROMO_1, logo: 'toon_blast_logo.webp' },
  [PerGameBoosterApps.KlondikeAdventuresFarmGame]: { colors: PROMO_5, logo: 'klondike_logo.webp' },
  [PerGameBoosterApps.SolitaireGrandHarvest]: { colors: PROMO_3, logo: 'solitaire_grand_logo.webp' },
  [PerGameBoosterApps.RAIDShadowLegends]: { colors: PROMO_1, logo: 'raid_logo.webp' },
  [PerGameBoosterApps.RoadTripRoyalMergeGames]: { colors: PROMO_3, logo: 'road_trip_logo.webp' },
  [PerGameBoosterApps.RoyalMatch]: { colors: PROMO_5, logo: 'royal_match_logo.webp' },
  [PerGameBoosterApps.AlicesDreamMergeGames]: { colors: PROMO_3, logo: 'alices_dream_logo.webp' },
  [PerGameBoosterApps.MarvelStrikeForceSquadRPG]: { colors: PROMO_1, logo: 'marvel_strike_force_logo.webp' },
  [PerGameBoosterApps.MergeDragons]: { colors: PROMO_3, logo: 'merge_dragons_logo.webp' },
  [PerGameBoosterApps.TravelTown]: { colors: PROMO_3, logo: 'travel_town_logo.webp' },
  [PerGameBoosterApps.FamilyIsland]: { colors: PROMO_3, logo: 'family_island_logo.webp' },
}

const getLook = (packageName: string) =>
  LOOKS[packageName as PerGameBoosterApps] ?? LOOKS[PerGameBoosterApps.CoinMaster]

export const getPerGameBoosterAppColor = (packageName: string) => getLook(packageName).colors
export const getPerGameBoosterAppIcon = (packageName: string) => getLook(packageName).logo

/** Games that pay by minutes always have something left to reach. */
export function hasRemainingMilestones(app: PartnerApp): boolean {
  if (app.campaignType === CAMPAIGN_TYPE_PLAYTIME) return true
  return !!app.advancePlusConfig?.sequentialEvents.some(event => !isCompletedTask(event))
}

export function getAvailableTopGames(apps: readonly PartnerApp[]): PartnerApp[] {
  return apps.filter(app => app.packageName in LOOKS && hasRemainingMilestones(app))
}
