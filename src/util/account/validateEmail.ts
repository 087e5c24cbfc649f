import { platform } from '@/platform/platform'

/** Asks the phone. Without an address, or on a phone that can't tell, the answer is no. */
export function validateEmail(address?: string): Promise<boolean> {
  const { NBNativeProfileHelper: profile } = platform
  if (!address || !profile) return Promise.resolve(false)
  return new Promise(resolve => profile.validateEmail(address, resolve))
}
