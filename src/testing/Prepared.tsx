import { type ReactNode, useEffect, useState } from 'react'
import { type Dependencies, useDependencies } from '@/ui/hooks/useDependencies'

export interface PreparedProps {
  /** Puts into the stores what is to be drawn. All examples share them. */
  prepare?: (stores: Dependencies) => void
  children: ReactNode
}

export function Prepared({ prepare, children }: PreparedProps) {
  const stores = useDependencies()
  const [isReady, setIsReady] = useState(!prepare)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    prepare?.(stores)
    setIsReady(true)
  }, [])
  return isReady && children
}
