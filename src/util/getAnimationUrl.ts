import { settings } from '@/core/settings'

/** The address of a remote animation, the empty text where the deployment has none. */
export function getAnimationUrl(name: string): string {
  return settings.ANIMATION_URL ? `${settings.ANIMATION_URL}/${name}.json` : ''
}
