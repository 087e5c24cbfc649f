import { AppDependencies } from '@/core/AppDependencies'
import { OfferwallEventType, type SendAdjoeOfferwallEventUseCase } from '../offerwall/SendAdjoeOfferwallEventUseCase'
import { reportAnswer } from './reportAnswer'

export class DeclineToSUseCase {
  static readonly needs = [AppDependencies.SendAdjoeOfferwallEventUseCase] as const

  constructor(private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase) {}

  call() {
    return reportAnswer(this.sendOfferwallEvent, OfferwallEventType.AGB_DECLINED, 'tos declined')
  }
}
