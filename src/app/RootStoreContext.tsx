import { createContext, useContext } from 'react'

/** State of the root that all components share. */
export class StateStore {}

export const rootStore = { stateStore: new StateStore() }

export const RootStoreContext = createContext<typeof rootStore | undefined>(undefined)
export const RootStoreContextProvider = RootStoreContext.Provider
export const useRootStore = () => useContext(RootStoreContext)
