/*
 * Answers the app's questions about its device from fixed values, the phone's state and the
 * browser. Values and secrets lie in the state that the rest of the phone shares, and their writes
 * are saved at once. Files are held in a map in memory, so a reload empties it. Links come in two
 * ways: the one the app was started with, and later ones as `phone-link` events on the window.
 */
import type { Platform } from '../platform'
import { getStartLink } from './launchApp'
import { showDialog, showToast } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'

type Device = Pick<
  Platform,
  'deviceInfo' | 'keyValueStore' | 'keystore' | 'network' | 'files' | 'notices' | 'links' | 'clipboard'
>

export function createDevice(phone: SimulatedPhone): Device {
  const { state } = phone
  // Saving comes after the change, so that what is saved already holds it.
  const change = (make: () => void) => {
    make()
    phone.save()
  }
  return {
    deviceInfo: {
      getProduct: async () => 'simulated',
      getSystemVersion: () => '14',
      getDeviceType: () => 'Handset',
      getManufacturer: async () => 'Simulated',
      getModel: () => 'Browser Phone',
      getSystemName: () => 'Android',
      getTotalMemory: async () => 8e9,
      getFreeDiskStorage: async () => 64e9,
      getBatteryLevel: async () => 0.8,
      isBatteryCharging: async () => false,
      isLowRamDevice: () => false,
      isEmulator: async () => true,
      hasNotch: () => false,
      hasGms: async () => true,
      hasHms: async () => false,
      getLanguages: () => [...phone.languages],
    },
    keyValueStore: {
      // Only a missing key gives null; an empty string that was stored comes back as it is.
      getItem: async key => state.values[key] ?? null,
      setItem: async (key, value) => change(() => (state.values[key] = value)),
      removeItem: async key => change(() => delete state.values[key]),
      getAllKeys: async () => Object.keys(state.values),
    },
    keystore: {
      getSecret: async name => state.secrets[name] ?? null,
      setSecret: async (name, value) => change(() => (state.secrets[name] = value)),
    },
    network: {
      watch: onChange => {
        const tell = () => onChange(navigator.onLine)
        addEventListener('online', tell)
        addEventListener('offline', tell)
        // The browser's events tell of changes only, so the watcher hears the present state at
        // once.
        tell()
        return () => {
          removeEventListener('online', tell)
          removeEventListener('offline', tell)
        }
      },
    },
    files: createFiles(),
    notices: {
      toast: showToast,
      // Without a dismiss function the dialog ignores the back button and presses beside it. A
      // cancelable alert without `onDismiss` therefore gets an empty one.
      alert: (title, message, buttons, options) =>
        showDialog(title, message, buttons, options?.cancelable ? (options.onDismiss ?? (() => {})) : undefined),
    },
    links: {
      canOpen: async address => URL.canParse(address),
      open: async address => {
        window.open(address, '_blank', 'noopener')
      },
      getInitial: async () => getStartLink(),
      watch: onLink => {
        const open = ({ detail }: CustomEvent<string>) => onLink(detail)
        addEventListener('phone-link', open as EventListener)
        return () => removeEventListener('phone-link', open as EventListener)
      },
    },
    clipboard: {
      setText: text => {
        // Browsers offer no clipboard to insecure pages; then nothing happens. A refusal is
        // swallowed too.
        navigator.clipboard?.writeText(text).catch(() => {})
      },
    },
  }
}

/** Files by path, in memory: enough to see that one is there. */
function createFiles(): Platform['files'] {
  const files = new Map<string, Blob | 'folder'>()
  return {
    cacheDirectory: '/cache',
    exists: async path => files.has(path),
    createFolder: async path => void files.set(path, 'folder'),
    remove: async path => {
      // The slash keeps neighbours: removing `/cache/a` takes `/cache/a/b` along, but not
      // `/cache/ab`.
      for (const known of files.keys()) if (known === path || known.startsWith(`${path}/`)) files.delete(known)
    },
    move: async (from, to) => {
      const file = files.get(from)
      if (!file) throw new Error(`No file ${from}`)
      // Deleting before setting lets a file survive a move onto its own path.
      files.delete(from)
      files.set(to, file)
    },
    toAddress: path => {
      const file = files.get(path)
      return file instanceof Blob ? URL.createObjectURL(file) : ''
    },
    download: (address, path, onProgress) => {
      const transfer = new AbortController()
      // Starts at once, not when `done` is awaited. Progress is told once, at the end, with the
      // size received as the total. Cancelling makes `done` reject.
      const run = async () => {
        const answer = await fetch(address, { signal: transfer.signal })
        const content = await answer.blob()
        onProgress?.(content.size, content.size)
        files.set(path, content)
        return answer.status
      }
      return { cancel: async () => transfer.abort(), done: run() }
    },
  }
}
