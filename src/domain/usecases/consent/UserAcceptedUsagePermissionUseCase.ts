import { switchMap } from 'rxjs'
import { AppDependencies } from '@/core/AppDependencies'
import type { OpenUsagePermissionSettingUseCase } from '../offerwall/OpenUsagePermissionSettingUseCase'
import { OfferwallEventType, type SendAdjoeOfferwallEventUseCase } from '../offerwall/SendAdjoeOfferwallEventUseCase'
import { reportAnswer } from './reportAnswer'

export class UserAcceptedUsagePermissionUseCase {
  static readonly needs = [
    AppDependencies.SendAdjoeOfferwallEventUseCase,
    AppDependencies.OpenUsagePermissionSettingUseCase,
  ] as const

  constructor(
    private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase,
    private readonly openUsagePermissionSetting: OpenUsagePermissionSettingUseCase,
  ) {}

  /** Yields once the phone's settings have been asked for, and doesn't end. */
  call() {
    const report = reportAnswer(
      this.sendOfferwallEvent,
      OfferwallEventType.USAGE_PERMISSION_ACCEPTED,
      'usage permission accepted',
    )
    return report.pipe(switchMap(() => this.openUsagePermissionSetting.call()))
  }
}
