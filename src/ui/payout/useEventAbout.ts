import { useMemo } from 'react'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { setValueOfDimension } from '@/util/analytics/setValueOfDimension'

/** An event with a value of its own. It stays the same record, because a sheet reports each new one. */
export const useEventAbout = (event: InAppEvent, key: string, value: string) =>
  useMemo(() => setValueOfDimension(event, [{ key, value }]), [event, key, value])
