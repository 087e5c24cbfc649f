import { platform } from '@/platform/platform'
import { askInTime } from '@/util/askInTime'

const nothing = () => null

/** The empty text when the phone gives none. */
export async function getAdvertiserId(): Promise<string> {
  const info = await askInTime('getAdvertiserIdInfo', () => platform.kestrava.getAdvertiserIdInfo(), nothing)
  return info?.advertiserId ?? ''
}

/** 0 for a user without one. */
export async function getTestGroupId(): Promise<number> {
  return (await askInTime('getTestGroupId', () => platform.kestrava.getTestGroupId(), nothing)) ?? 0
}

export function getAttribution() {
  return askInTime('getAttribution', () => platform.kestrava.getAttribution(), nothing)
}
