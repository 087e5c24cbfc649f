/*
 * The first game of the list is passed over, even where it ranks above the others, so a list of
 * one gives no choice.
 */
import { mapAdjoeAppsToPartnerApps } from './mapStudioAppToPartnerApp'
import { pickUsersChoicePackage } from './partnerApps'

test.each([
  [['com.dreamgames.royalmatch', 'com.scopely.monopolygo', 'com.moonactive.coinmaster'], 'com.scopely.monopolygo'],
  [['com.scopely.monopolygo', 'com.moonactive.coinmaster'], 'com.moonactive.coinmaster'],
  [['com.scopely.monopolygo'], undefined],
])('among %j the users choose %s', (packages, choice) => {
  expect(pickUsersChoicePackage(mapAdjoeAppsToPartnerApps(packages.map(appID => ({ appID }))))).toBe(choice)
})
