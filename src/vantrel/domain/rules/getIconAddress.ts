import { base64ToImageUri } from './base64ToImageUri'

/** For an icon that is an address, as the offerwall's are, or the Base64 text of a picture, as the phone's are. */
export function getIconAddress(icon: string): string {
  return icon.includes(':') ? icon : base64ToImageUri(icon)
}
