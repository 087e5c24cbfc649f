/*
 * Runs the app through its own entry point in a test, catches the root component it registers and
 * renders that against a sandbox backend.
 */
import { configure, render } from '@testing-library/react-native'
import { AppRegistry, type ComponentProvider } from 'react-native'
import { settings } from '@/core/settings'
import { Sandbox } from '../../sandbox/Sandbox'
import { endConnections } from './setUpPhone'

configure({ asyncUtilTimeout: 10_000 })
const sandbox = new Sandbox()
afterAll(() => {
  endConnections()
  return sandbox.close()
})

/** The whole app as the shell starts it, with a backend of its own. */
export async function startOnPhone() {
  settings.API_URL = await sandbox.listen()
  const roots: Record<string, ComponentProvider> = {}
  jest.spyOn(AppRegistry, 'registerComponent').mockImplementation((name, getRoot) => {
    roots[name] = getRoot
    return name
  })
  // Loaded here rather than imported above, so that registerComponent is already mocked and the
  // root lands in roots.
  require('../../index')
  const Root = roots.fernplayProduction()
  await render(<Root />)
  return sandbox
}
