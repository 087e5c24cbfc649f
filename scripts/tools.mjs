// Runs before anything is installed: Node.js alone must do.
import { spawn, spawnSync } from 'node:child_process'
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))
Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' })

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

/** Runs a script beside this process, and ends with it. */
export function start(...args) {
  const child = spawn(process.execPath, args, { stdio: ['ignore', 'inherit', 'inherit'] })
  child.on('exit', code => process.exit(code ?? 1))
  process.on('exit', () => child.kill())
}

/** Hands the environment's settings to the browser, which loads them before the app. */
export function writeSettings(changes = {}) {
  const names = Object.keys(JSON.parse(readFileSync('settings.json', 'utf8')))
  const set = names.filter(name => process.env[name] !== undefined).map(name => [name, process.env[name]])
  writeFileSync(
    'public/settings.js',
    `globalThis.APP_SETTINGS = ${JSON.stringify({ ...changes, ...Object.fromEntries(set) })}\n`,
  )
}
