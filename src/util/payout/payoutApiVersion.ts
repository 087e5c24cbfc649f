/*
 * Picks the API versions by brand; vouchers get a lower one.
 */
import { isTillmoss } from '../brand'

export function getPayoutApiVersion(): string {
  return isTillmoss ? 'v4' : 'v3'
}

export function getVoucherPayoutApiVersion(): string {
  return isTillmoss ? 'v3' : 'v1'
}
