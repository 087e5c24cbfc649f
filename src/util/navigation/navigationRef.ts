import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { createRef } from 'react'

/** The root's navigation container. Stands apart from all screens, so that stores can navigate. */
export const navigationRef = createRef<NavigationContainerRef<ParamListBase>>()

/** Set by the root once it has mounted. */
export const isMountedRef = { current: false }

export function getNavigationState() {
  return isMountedRef.current ? navigationRef.current?.getRootState() : undefined
}
