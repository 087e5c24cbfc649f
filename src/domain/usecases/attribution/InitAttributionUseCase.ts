/*
 * Starts the attribution SDK with the token from the settings and has the start traced by alarms.
 */
import { type Observable, throwError } from 'rxjs'
import { settings } from '@/core/settings'
import type { AttributionRepository } from '@/data/repositories/AttributionRepository'
import { reportAlarmWrapperWithTime } from '@/util/alarms'

export class InitAttributionUseCase {
  static readonly needs = ['AttributionRepository'] as const

  constructor(private readonly attribution: AttributionRepository) {}

  call(): Observable<void> {
    const token = settings.MARKETING_SDK_API_TOKEN
    // Checked outside the alarm wrapper, so a missing token leaves no alarm for a start that never
    // happened.
    if (!token) return throwError(() => new Error('Marketing SDK API token is not set'))
    return reportAlarmWrapperWithTime(() => this.attribution.initialize(token), 'kestrava')
  }
}
