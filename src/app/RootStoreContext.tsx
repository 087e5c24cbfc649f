import { createContext, useContext } from 'react'

/** A place for state of the root that all components share. So far there is none. */
export class StateStore {}

export const rootStore = { stateStore: new StateStore() }

export const RootStoreContext = createContext<typeof rootStore | undefined>(undefined)
export const RootStoreContextProvider = RootStoreContext.Provider
export const useRootStore = () => useContext(RootStoreContext)
