// Runs before anything is installed: Node.js alone must do.
import { spawn, spawnSync } from 'node:child_process'
import { existsSync, readFileSync, rmSync, statSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))
// The last one keeps the development server from fetching a debugger and from announcing itself in the network.
Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1' })

/** Installs the packages when there are none, or when the list of them has changed. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json'
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return
  run('npm', 'ci', '--no-audit', '--no-fund')
}

/** Runs a command to its end; a failure ends this process too. */
export function run(command, ...args) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' })
  if (status !== 0) process.exit(status ?? 1)
}

/** The app's code, pictures and fonts, under the names by which Android finds them. */
export function buildForAndroid(folder, ...options) {
  passSettings()
  rmSync(folder, { recursive: true, force: true })
  const places = ['--bundle-output', `${folder}/assets/index.android.bundle`, '--assets-dest', `${folder}/res`]
  run(
    'npx',
    'expo',
    'export:embed',
    '--platform',
    'android',
    '--dev',
    'false',
    '--minify',
    'false',
    ...places,
    ...options,
  )
}

/** Runs a script beside this process, and ends with it. */
export function start(...args) {
  const child = spawn(process.execPath, args, { stdio: ['ignore', 'inherit', 'inherit'] })
  child.on('exit', code => process.exit(code ?? 1))
  process.on('exit', () => child.kill())
}

/** Hands the environment's settings to the app that is built next; an empty one counts as missing. */
export function passSettings(defaults = {}) {
  const names = Object.keys(JSON.parse(readFileSync('settings.json', 'utf8')))
  const set = names.filter(name => process.env[name]).map(name => [name, process.env[name]])
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify({ ...defaults, ...Object.fromEntries(set) })
}
