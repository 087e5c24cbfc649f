import { platform } from '@/platform/platform'

/** The empty text when the phone gives none. */
export async function getAdvertiserId(): Promise<string> {
  return (await platform.kestrava.getAdvertiserIdInfo())?.advertiserId ?? ''
}
