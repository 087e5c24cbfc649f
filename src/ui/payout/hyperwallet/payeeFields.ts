import type { HyperWalletUserDataCreate } from '@/core/backendRecords'
import type { TranslationKey } from '@/core/i18n/i18n'

export type PayeeField = Exclude<keyof HyperWalletUserDataCreate, 'country'>

interface FieldTexts {
  label: TranslationKey
  error: TranslationKey
}

export const PAYEE_FIELDS: Record<PayeeField, FieldTexts> = {
  firstName: { label: 'FIRST_NAME', error: 'FIRST_NAME_ERROR_HYPERWALLET' },
  lastName: { label: 'LAST_NAME', error: 'LAST_NAME_ERROR_HYPERWALLET' },
  email: { label: 'PAYPAL_EMAIL', error: 'PAYPAL_EMAIL_ERROR' },
  dateOfBirth: { label: 'DATE_OF_BIRTH', error: 'DOB_ERROR_HYPERWALLET' },
  city: { label: 'CITY', error: 'CITY_ERROR_HYPERWALLET' },
  postalCode: { label: 'ZIP_CODE', error: 'POSTAL_CODE_ERROR_HYPERWALLET' },
  stateProvince: { label: 'STATE', error: 'STATE_ERROR_HYPERWALLET' },
  addressLine: { label: 'STREET_ADDRESS', error: 'ADDRESS_ERROR_HYPERWALLET' },
}

const NAMES = Object.keys(PAYEE_FIELDS) as PayeeField[]
/** The backend has names of its own for it: one where it tells what it knows, one where it refuses something. */
const ADDRESS_NAMES = ['addressLine1', 'addressLine2']

const toField = (name: string) => (ADDRESS_NAMES.includes(name) ? 'addressLine' : name)

/** What the provider doesn't know yet. */
export function getMissingFields(known: object = {}): PayeeField[] {
  const missing = Object.entries(known).flatMap(([name, isKnown]) => (isKnown === false ? toField(name) : []))
  return NAMES.filter(name => missing.includes(name))
}

/** The field that the backend has refused. Nothing where the user couldn't correct it in the form. */
export function getRefusedField(name: string): PayeeField | undefined {
  return name === 'email' ? undefined : NAMES.find(field => field === toField(name))
}
