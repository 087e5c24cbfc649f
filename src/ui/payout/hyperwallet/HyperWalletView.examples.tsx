/*
 * Opens the payee form from a line of text, after filling the store with a user of whom nothing is
 * known, so that the form asks for as much as it can.
 */
import { runInAction } from 'mobx'
import { useState } from 'react'
import type { HyperWalletUser } from '@/data/sources/PayoutDataSource'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { TextVariants, Touchable } from '@/ui/kit'
import { HyperWalletView } from './HyperWalletView'

/**
 * `false` stands for a detail that is still missing. The cast is needed because the entries are
 * built from plain strings.
 */
const known = Object.fromEntries(
  [
    'firstName',
    'lastName',
    'email',
    'dateOfBirth',
    'country',
    'city',
    'postalCode',
    'stateProvince',
    'addressLine1',
  ].map(name => [name, false]),
) as unknown as HyperWalletUser

export const examples = {
  'Opens over everything': function Form() {
    const { hyperWalletStore } = useDependencies()
    const [isOpen, setIsOpen] = useState(false)
    // The store is filled before the form is mounted, so the form's first render already finds the
    // data.
    const open = () => {
      runInAction(() => {
        hyperWalletStore.hyperWalletUserData = known
      })
      setIsOpen(true)
    }
    return (
      <>
        <Touchable onPress={open}>
          <TextVariants.TitleMedium text="Open the form" />
        </Touchable>
        {isOpen && <HyperWalletView dismissHyperWalletView={() => setIsOpen(false)} />}
      </>
    )
  },
}
