import { installPlatform } from '../platform'
import { SimulatedPhone } from './SimulatedPhone'

declare global {
  /** For whoever tries the app out in a browser's console, and for the browser tests. */
  var simulatedPhone: SimulatedPhone | undefined
}

const phone = new SimulatedPhone({ storage: localStorage, languages: navigator.languages })
globalThis.simulatedPhone = phone
installPlatform(phone.platform)
