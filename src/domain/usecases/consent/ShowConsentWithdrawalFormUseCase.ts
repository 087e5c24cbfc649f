/*
 * Opens the brand's cancellation page through openLegalPage, which adds app and language to the
 * link. The name given here only shows up in the error's text.
 */
import { brandAppConfig } from '@/core/brandAppConfig'
import type { NativeDeviceRepository } from '@/data/repositories/NativeDeviceRepository'
import { openLegalPage } from './openLegalPage'

export class ShowConsentWithdrawalFormUseCase {
  static readonly needs = ['NativeDeviceRepository'] as const

  constructor(private readonly device: NativeDeviceRepository) {}

  call() {
    return openLegalPage(this.device, brandAppConfig.cancellationLink, 'consent withdrawal form')
  }
}
