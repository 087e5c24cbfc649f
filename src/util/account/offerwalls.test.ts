/*
 * Checks the rule for other providers' offerwalls row by row: a restricting fraud status and a
 * third-party provider must come together, and missing users, statuses or lists give false.
 */
import { OFFERWALL_TYPES, shouldReceiveThirdPartyOfferWalls } from './offerwalls'

const { ADJOE_PLAYTIME, BITLABS, FYBER } = OFFERWALL_TYPES

test.each([
  [undefined, false],
  [{ offerwalls: [FYBER] }, false],
  [{ fraudStatus: 0, offerwalls: [FYBER, BITLABS] }, false],
  [{ fraudStatus: 16, offerwalls: [ADJOE_PLAYTIME] }, false],
  [{ fraudStatus: 16, offerwalls: null }, false],
  [{ fraudStatus: 32, offerwalls: [ADJOE_PLAYTIME, BITLABS] }, true],
])('the user %j sees the offerwalls of others: %s', (user, isShown) => {
  expect(shouldReceiveThirdPartyOfferWalls(user)).toBe(isShown)
})
