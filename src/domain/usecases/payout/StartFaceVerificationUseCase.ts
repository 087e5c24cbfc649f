/*
 * Starts a face verification through its repository and returns the answer, with no status check
 * beforehand.
 */
import type { FaceVerificationRepository } from '@/data/repositories/FaceVerificationRepository'

export class StartFaceVerificationUseCase {
  static readonly needs = ['FaceVerificationRepository'] as const

  constructor(private readonly faceVerification: FaceVerificationRepository) {}

  call() {
    return this.faceVerification.startVerification()
  }
}
