import { readdirSync, writeFileSync } from 'node:fs'
import { installPackages, passSettings, run } from './tools.mjs'

const platforms = process.argv.slice(2)

installPackages()
for (const platform of platforms.length ? platforms : ['web', 'android']) {
  // The simulated phone takes every token; without one the app closes.
  passSettings(platform === 'web' ? { MARKETING_SDK_API_TOKEN: 'simulated' } : {})
  run('npx', 'expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`)
  if (platform === 'web') listStartFiles('dist/web')
}

/** For `worker.js`: what every start takes. */
function listStartFiles(folder) {
  const path = '/_expo/static/js/web'
  const files = readdirSync(folder + path).filter(name => /^(index|parts)-/.test(name))
  writeFileSync(`${folder}/files.js`, `const FILES = ${JSON.stringify(files.map(name => `${path}/${name}`))}`)
}
