import type { ReactNode } from 'react'
import { View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'

/** Fills a screen, with its content in the middle. */
export function AppBackground({ children }: { children?: ReactNode }) {
  return (
    <View
      style={{
        flex: 1,
        width: '100%',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: appTheme.colors.primarySurface,
      }}
    >
      {children}
    </View>
  )
}
