import { createContext, type RefCallback } from 'react'
import type { Text } from 'react-native'

/** Takes each heading of the area that is named after one. */
export const HeadingContext = createContext<RefCallback<Text> | undefined>(undefined)
