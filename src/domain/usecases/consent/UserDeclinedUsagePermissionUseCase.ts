import { AppDependencies } from '@/core/AppDependencies'
import { OfferwallEventType, type SendAdjoeOfferwallEventUseCase } from '../offerwall/SendAdjoeOfferwallEventUseCase'
import { reportAnswer } from './reportAnswer'

export class UserDeclinedUsagePermissionUseCase {
  static readonly needs = [AppDependencies.SendAdjoeOfferwallEventUseCase] as const

  constructor(private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase) {}

  call() {
    return reportAnswer(
      this.sendOfferwallEvent,
      OfferwallEventType.USAGE_PERMISSION_DECLINED,
      'usage permission declined',
    )
  }
}
