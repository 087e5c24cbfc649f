import { useDependency } from '@/ui/hooks/useDependencies'

/** Whether the backend wants to know, and the user hasn't been asked yet. For observers. */
export function useIsAgeAndGenderDue(): boolean {
  const [mlDataStore] = useDependency('MLDataStore')
  const [configStore] = useDependency('VXConfigStore')
  return mlDataStore?.ageRange === '0-0' && configStore?.shouldLogMlData === true
}
