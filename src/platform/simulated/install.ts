import { installPlatform } from '../platform'
import { tellBackend } from './backend'
import { runAhead } from './clock'
import { addFrame } from './frame'
import { addHabits } from './habits'
import { pressByKeyboard } from './keyboard'
import { shareState } from './phoneState'
import { SimulatedPhone } from './SimulatedPhone'

declare global {
  /** For whoever tries the app out in a browser's console, and for the browser tests. */
  var simulatedPhone: SimulatedPhone | undefined
}

const parameters = new URLSearchParams(location.search)
const phone = new SimulatedPhone({
  storage: localStorage,
  // A browser without a screen may add what is no language, as in "en-US@posix".
  languages: navigator.languages.map(tag => tag.split('@')[0]),
  gameCount: Number(parameters.get('games')) || undefined,
  testGroup: Number(parameters.get('group')) || undefined,
})
const { state } = phone
shareState(state)
runAhead(() => state.clockAhead)
if (!state.usageEvents.length) addHabits(phone)
if (state.clockAhead) tellBackend('/sandbox', { ahead: state.clockAhead })
globalThis.simulatedPhone = phone
installPlatform(phone.platform)
addFrame(phone)
pressByKeyboard()
