/*
 * Tells the offerwall that the user agreed to usage access, then opens the phone's settings for
 * it.
 */
import { of, switchMap } from 'rxjs'
import { logErrors } from '@/util/streams'
import type { OpenUsagePermissionSettingUseCase } from '../offerwall/OpenUsagePermissionSettingUseCase'
import { OfferwallEventType, type SendAdjoeOfferwallEventUseCase } from '../offerwall/SendAdjoeOfferwallEventUseCase'

export class UserAcceptedUsagePermissionUseCase {
  static readonly needs = ['SendAdjoeOfferwallEventUseCase', 'OpenUsagePermissionSettingUseCase'] as const

  constructor(
    private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase,
    private readonly openUsagePermissionSetting: OpenUsagePermissionSettingUseCase,
  ) {}

  /** Yields once the phone's settings have been asked for, and doesn't end. */
  call() {
    // The fallback has to come before switchMap: its undefined takes the place of the failed
    // answer, and without a value switchMap would never open the settings.
    return this.sendOfferwallEvent.call({ type: OfferwallEventType.USAGE_PERMISSION_ACCEPTED }).pipe(
      logErrors('failed to send adjoe usage permission accepted event', of(undefined)),
      switchMap(() => this.openUsagePermissionSetting.call()),
    )
  }
}
