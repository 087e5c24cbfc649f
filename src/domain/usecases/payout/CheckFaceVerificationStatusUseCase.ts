/*
 * Asks the face verification repository for the current status and returns its answer as it is.
 */
import type { FaceVerificationRepository } from '@/data/repositories/FaceVerificationRepository'

export class CheckFaceVerificationStatusUseCase {
  static readonly needs = ['FaceVerificationRepository'] as const

  constructor(private readonly faceVerification: FaceVerificationRepository) {}

  call() {
    return this.faceVerification.getStatus()
  }
}
