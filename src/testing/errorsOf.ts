import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'

/** What the crash reporter was told, in order. */
export const errorsOf = (phone: SimulatedPhone) =>
  phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)
