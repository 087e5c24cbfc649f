import type { ReactNode } from 'react'
import { View } from 'react-native'

/** For examples of contents: as wide and as high as the open sheet, without its upper edge. */
export const InSheet = ({ children }: { children: ReactNode }) => (
  <View style={{ minHeight: 448, marginHorizontal: -16 }}>{children}</View>
)
