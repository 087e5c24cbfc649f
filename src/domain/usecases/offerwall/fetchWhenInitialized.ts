import { map, type Observable, switchMap, throwError } from 'rxjs'
import type { PartnerApp } from '@/core/partnerApp'
import type { Timed } from '@/util/alarms'
import { filterEmptyBonusEvents } from '@/util/games/bonusEvents'
import type { CheckIsInitializedUseCase } from './CheckIsInitializedUseCase'

/** Partner games without their empty bonus tasks, from an SDK that is ready to be asked. */
export function fetchWhenInitialized(
  checkIsInitialized: CheckIsInitializedUseCase,
  fetch: () => Observable<Timed<PartnerApp[]>>,
): Observable<Timed<PartnerApp[]>> {
  return checkIsInitialized.call().pipe(
    switchMap(isInitialized =>
      isInitialized ? fetch() : throwError(() => new Error('Playtime SDK is not initialized')),
    ),
    map(({ result, time }) => ({ result: result.map(filterEmptyBonusEvents), time })),
  )
}
