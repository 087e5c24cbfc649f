import type { PartnerApp } from '@/core/partnerApp'

/** Games that users like best, the most liked first. */
const USERS_CHOICE = [
  'com.scopely.monopolygo',
  'io.supercent.pizzaidle',
  'com.dreamgames.royalmatch',
  'com.playrix.township',
  'com.gamebrain.hexasort',
  'com.playrix.gardenscapes',
  'com.king.candycrushsaga',
  'com.moonactive.coinmaster',
  'com.no1ornothing.color.water.sort.woody.puzzle',
]

/** The game to mark as the users' choice. The first of the list has a mark of its own. */
export function pickUsersChoicePackage(apps: readonly PartnerApp[]): string | undefined {
  const packages = new Set(apps.slice(1).map(app => app.packageName))
  return USERS_CHOICE.find(packageName => packages.has(packageName))
}

export function appsLengthByType(apps: readonly PartnerApp[], campaignType: string): number {
  return apps.filter(app => app.campaignType === campaignType).length
}
