import { settings } from '@/core/settings'

/** Tells a voucher's link from a voucher's code: codes are in capitals. */
export function isValidUrl(text: string): boolean {
  return /[a-z\d.-]\.[a-z.]{2}/.test(text)
}

export function isKindredOfferLink(link?: string): boolean {
  const domain = settings.KINDRED_DOMAIN
  return !!link && !!domain && link.search(`${domain}/click`) > 0
}
