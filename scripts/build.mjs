import { readdirSync, writeFileSync } from 'node:fs'
import { buildForAndroid, installPackages, passSettings, run } from './tools.mjs'

const platforms = process.argv.slice(2)
const isWanted = platform => !platforms.length || platforms.includes(platform)

installPackages()
if (isWanted('web')) buildSite('dist/web')
// In the language of the phone's engine, which starts it at once.
if (isWanted('android')) buildForAndroid('dist/android', '--bytecode')

function buildSite(folder) {
  // The simulated phone takes every token; without one the app closes.
  passSettings({ MARKETING_SDK_API_TOKEN: 'simulated' })
  run('npx', 'expo', 'export', '--platform', 'web', '--output-dir', folder)
  // For `worker.js`: what every start takes.
  const path = '/_expo/static/js/web'
  const files = readdirSync(folder + path).filter(name => /^(index|parts)-/.test(name))
  writeFileSync(`${folder}/files.js`, `const FILES = ${JSON.stringify(files.map(name => `${path}/${name}`))}`)
}
