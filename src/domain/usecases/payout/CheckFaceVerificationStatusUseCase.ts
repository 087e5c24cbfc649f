import { AppDependencies } from '@/core/AppDependencies'
import type { FaceVerificationRepository } from '@/data/repositories/FaceVerificationRepository'

export class CheckFaceVerificationStatusUseCase {
  static readonly needs = [AppDependencies.FaceVerificationRepository] as const

  constructor(private readonly faceVerification: FaceVerificationRepository) {}

  call() {
    return this.faceVerification.getStatus()
  }
}
