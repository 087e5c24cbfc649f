/*
 * Plays the offerwall's face check on a simulated camera screen where the tester picks the
 * outcome. `verifyFace` settles its promise by the button pressed and leaves the result in the
 * phone's state, which `checkFace` reads later. A review needs no timer: it counts as passed once
 * somebody asks after its end.
 */
import face from '@iconify-icons/ph/smiley'
import { button, element, icon, openScreen, returnToApp } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'

const REVIEW_TIME = 12 * 60 * 60 * 1000

/** Fails with the offerwall's codes: "2" when the user leaves, "7" when people have to look. */
export function verifyFace(phone: SimulatedPhone): Promise<void> {
  const { state } = phone
  return new Promise((resolve, reject) => {
    const end = (text: string, decide: () => void, className?: string) =>
      button(
        text,
        async () => {
          // The app is back in front before the promise settles.
          await returnToApp()
          decide()
          // Runs in the same turn as `decide`, so whoever awaits the promise goes on only after
          // this call.
          phone.save()
        },
        className,
      )
    const fail = (code: string, message: string) => reject(Object.assign(new Error(message), { code }))
    openScreen('camera', () => [
      element('h1', '', 'Look into the camera'),
      element('div', 'phone-face', icon(face, 180)),
      end('Take the picture', () => {
        state.isFaceVerified = true
        resolve()
      }),
      end(
        'Blink, so that people have to look',
        () => {
          // Pressed at 8:00, this makes `checkFace` fail with "pending_review" until 20:00.
          state.faceReviewEndsAt = Date.now() + REVIEW_TIME
          fail('7', 'in review')
        },
        'phone-text-button',
      ),
      end('Hold up a photo instead', () => fail('9', 'no living face'), 'phone-text-button'),
      end('Leave', () => fail('2', 'cancelled'), 'phone-text-button'),
    ])
  })
}

export async function checkFace(phone: SimulatedPhone) {
  const { state } = phone
  // From the end time on, the user becomes verified here, so this line must precede the check
  // below.
  if (state.faceReviewEndsAt && state.faceReviewEndsAt <= Date.now()) state.isFaceVerified = true
  if (!state.isFaceVerified) throw new Error(state.faceReviewEndsAt ? 'pending_review' : 'not_verified')
}
