/*
 * Holds the selected tab; `start` counts at the first drawing only.
 */
import { useState } from 'react'

export function useTabNavigation(start = 0) {
  const [selectedTab, setSelectedTab] = useState(start)
  return { selectedTab, handleTabClick: setSelectedTab, setSelectedTab }
}
