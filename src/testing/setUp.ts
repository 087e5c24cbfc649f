import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'

// As in the entry points, both must stand before any other module of the app loads.
globalThis.APP_SETTINGS = { FLAVOR: 'fernplay', API_URL: 'http://localhost', VERSION_CODE: '42' }
installPlatform(new SimulatedPhone().platform)

window.matchMedia ??= () => ({ matches: false, addEventListener() {}, removeEventListener() {} }) as never
