import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Above all that follows a finger. A browser needs nothing there, and starts sooner without. */
export const GestureRoot = ({ children }: { children: ReactNode }) => <View style={{ flex: 1 }}>{children}</View>
