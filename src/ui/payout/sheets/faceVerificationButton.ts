import { QVEvents } from '@/core/analytics/QVEvents'

/** The main buttons of all sheets about the face verification report alike. */
export const FACE_VERIFICATION_BUTTON = {
  buttonShowEvent: QVEvents.FACE_VERIFICATION_START_CONFIRM_BUTTON_SHOW,
  buttonClickEvent: QVEvents.FACE_VERIFICATION_START_CONFIRM_BUTTON_CLICK,
}
