export interface DeviceInfo {
  getProduct(): Promise<string>
  getSystemVersion(): string
  getDeviceType(): string
  getManufacturer(): Promise<string>
  getModel(): string
  getSystemName(): string
  getTotalMemory(): Promise<number>
  getFreeDiskStorage(): Promise<number>
  getBatteryLevel(): Promise<number>
  isBatteryCharging(): Promise<boolean>
  isLowRamDevice(): boolean
  isEmulator(): Promise<boolean>
  hasNotch(): boolean
  hasGms(): Promise<boolean>
  hasHms(): Promise<boolean>
  /** The user's languages, most preferred first, as tags such as "de-CH". */
  getLanguages(): string[]
}

/** Small texts by key, on the device. */
export interface KeyValueStore {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
  getAllKeys(): Promise<readonly string[]>
}

/** Secrets, encrypted by the phone itself. */
export interface Keystore {
  getSecret(name: string): Promise<string | null>
  setSecret(name: string, value: string): Promise<void>
}

export interface Network {
  /** Calls back at once and on every change; null while the phone doesn't know. Returns the function that ends it. */
  watch(onChange: (isConnected: boolean | null) => void): () => void
}

export interface Download {
  cancel(): Promise<void>
  /** The HTTP status; fails when the transfer does. */
  done: Promise<number>
}

export interface Files {
  cacheDirectory: string
  exists(path: string): Promise<boolean>
  createFolder(path: string): Promise<void>
  remove(path: string): Promise<void>
  move(from: string, to: string): Promise<void>
  /** Under which a player finds the file. */
  toAddress(path: string): string
  /** Writes the answer of a GET straight to a file. */
  download(address: string, path: string, onProgress?: (received: number, total: number) => void): Download
}

export interface AlertButton {
  text: string
  onPress?(): void
}

/** What the phone itself shows over the app, and what the app hands to it. */
export interface Notices {
  toast(text: string, duration: 'short' | 'long'): void
  alert(
    title: string,
    message: string,
    buttons: AlertButton[],
    options?: { cancelable?: boolean; onDismiss?(): void },
  ): void
}

export interface Links {
  /** Whether the phone has an app for the address. */
  canOpen(address: string): Promise<boolean>
  open(address: string): Promise<void>
  getInitial(): Promise<string | null>
  /** Returns the function that ends the subscription. */
  watch(onLink: (address: string) => void): () => void
}

export interface Clipboard {
  setText(text: string): void
}
