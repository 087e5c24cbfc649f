/*
 * Takes the globals and the shell's modules away first, then starts the app and waits for a
 * button.
 */
import { screen } from '@testing-library/react-native'
import { NativeModules } from 'react-native'
import { startOnPhone } from '@/testing/startOnPhone'

test('the app also starts in a shell that has none of its modules, and without what only Node.js has', async () => {
  for (const name of ['atob', 'btoa', 'crypto']) Reflect.deleteProperty(globalThis, name)
  const names = Object.getOwnPropertyNames(NativeModules).filter(name => name.startsWith('NBNative'))
  // Without this check, a prefix that matches nothing would leave the modules in place and the
  // test could still pass.
  expect(names).toContain('NBNativeDeviceHelper')
  for (const name of names) Object.defineProperty(NativeModules, name, { value: null })
  await startOnPhone()
  await screen.findByRole('button', { name: 'Get Started' })
})
