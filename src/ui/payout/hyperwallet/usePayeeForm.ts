/*
 * Keeps the state of a payee form: the typed texts, a fault flag per field, the country and the
 * code of a picked state. What has to be asked isn't stored here but worked out on each render
 * from the record in hyperWalletStore, which an effect requests. Input comes in through fill,
 * pickState and pickCountry. send passes it all to the store, and the result either ends in one of
 * the two callbacks or marks the refused field.
 */
import { useEffect, useState } from 'react'
import { type CountryCode, isCountryCode } from '@/core/countries'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { getMissingFields, getRefusedField, PAYEE_FIELDS, type PayeeField } from './payeeFields'

const EMPTY = Object.fromEntries(Object.keys(PAYEE_FIELDS).map(field => [field, ''])) as Record<PayeeField, string>

interface Callbacks {
  onSuccessfulHyperWalletUserCreate?: () => void
  dismissHyperWalletView?: () => void
}

/** What the user has told so far, and whether it is enough to be sent. For observers. */
export function usePayeeForm({ onSuccessfulHyperWalletUserCreate, dismissHyperWalletView }: Callbacks) {
  const { corePayoutStore, hyperWalletStore, userStore } = useDependencies()
  const { category, payoutOption } = corePayoutStore
  const countryIso = userStore.user?.countryIso
  const [values, setValues] = useState(EMPTY)
  const [faults, setFaults] = useState<Partial<Record<PayeeField, boolean>>>({})
  const [country, setCountry] = useState<CountryCode>()
  const [stateCode, setStateCode] = useState('')
  const [isLoading, setIsLoading] = useState(true)
  const [isSending, setIsSending] = useState(false)

  useEffect(() => {
    if (isCountryCode(countryIso)) setCountry(countryIso)
  }, [countryIso])
  useEffect(() => {
    // Without a category or an option nothing is requested; Promise.resolve then wraps undefined,
    // so that loading ends all the same.
    const load = category && payoutOption ? hyperWalletStore.requestHyperWalletUserData(payoutOption) : undefined
    Promise.resolve(load).finally(() => setIsLoading(false))
  }, [category, payoutOption, hyperWalletStore])

  const known = hyperWalletStore.hyperWalletUserData
  const fields = getMissingFields(known)
  // Only an explicit false counts as missing. Before a record is there, no field and no country is
  // asked for, so isComplete is false and nothing can be sent.
  const isCountryMissing = known?.country === false
  const isComplete = fields.length
    ? fields.every(field => values[field] && !faults[field])
    : isCountryMissing && country !== undefined

  const mark = (field: PayeeField, isFaulty: boolean) => setFaults(others => ({ ...others, [field]: isFaulty }))
  const fill = (field: PayeeField, value: string) => {
    setValues(others => ({ ...others, [field]: value }))
    // New text lifts the fault at once. Emptying a field leaves the flag as it was, but the empty
    // value alone blocks sending.
    if (value) mark(field, false)
  }

  return {
    values,
    faults,
    fields,
    country,
    isCountryMissing,
    isLoading,
    canSend: isComplete && !isSending,
    mark,
    fill,
    pickState({ code, name }: { code: string; name: string }) {
      setStateCode(code)
      fill('stateProvince', name)
    },
    /** A state belongs to its country. */
    pickCountry(code: CountryCode) {
      setCountry(code)
      // The code has to go together with the name, since send prefers the code and would otherwise
      // pass a state of the former country.
      setStateCode('')
      setValues(others => ({ ...others, stateProvince: '' }))
    },
    async send() {
      setIsSending(true)
      const result = await hyperWalletStore.createHyperWalletUser({
        ...values,
        country: country ?? '',
        stateProvince: stateCode || values.stateProvince,
      })
      // Both early returns leave isSending true, so the form can't be sent a second time after
      // success or dismissal. Only a refusal opens it again.
      if (result.success) return onSuccessfulHyperWalletUserCreate?.()
      if (result.shouldDismiss) return dismissHyperWalletView?.()
      const field = getRefusedField(result.fieldError)
      if (field) mark(field, true)
      setIsSending(false)
    },
  }
}
