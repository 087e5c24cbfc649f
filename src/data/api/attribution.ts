import { platform } from '@/platform/platform'
import { askPhone } from '@/util/askPhone'

const nothing = () => null

/** The empty text when the phone gives none. */
export async function getAdvertiserId(): Promise<string> {
  const info = await askPhone('getAdvertiserIdInfo', () => platform.kestrava.getAdvertiserIdInfo(), nothing)
  return info?.advertiserId ?? ''
}

/** 0 for a user without one. */
export async function getTestGroupId(): Promise<number> {
  return (await askPhone('getTestGroupId', () => platform.kestrava.getTestGroupId(), nothing)) ?? 0
}

export function getAttribution() {
  return askPhone('getAttribution', () => platform.kestrava.getAttribution(), nothing)
}
