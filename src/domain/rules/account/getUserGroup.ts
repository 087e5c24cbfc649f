import { getAdvertiserId } from '@/data/api/attribution'

/** 0 or 1, half of all phones each; NaN for a phone without an advertising id. */
export async function getUserGroup(): Promise<number> {
  return Number.parseInt((await getAdvertiserId()).slice(-3), 16) % 2
}
