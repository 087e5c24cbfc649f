import { AppDependencies } from '@/core/AppDependencies'
import type { FaceVerificationRepository } from '@/data/repositories/FaceVerificationRepository'

export class StartFaceVerificationUseCase {
  static readonly needs = [AppDependencies.FaceVerificationRepository] as const

  constructor(private readonly faceVerification: FaceVerificationRepository) {}

  call() {
    return this.faceVerification.startVerification()
  }
}
