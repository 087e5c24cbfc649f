import { type ReactNode, useEffect, useState } from 'react'
import { View } from 'react-native'
import { type Dependencies, useDependencies } from '@/ui/hooks/useDependencies'

interface Props {
  /** Puts into the stores what the content draws. */
  prepare?: (stores: Dependencies) => void
  children: ReactNode
}

/** For examples of contents: as wide and as high as the open sheet, without its upper edge. */
export function InSheet({ prepare, children }: Props) {
  const stores = useDependencies()
  const [isReady, setIsReady] = useState(!prepare)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    prepare?.(stores)
    setIsReady(true)
  }, [])
  return <View style={{ minHeight: 448, marginHorizontal: -16 }}>{isReady && children}</View>
}
