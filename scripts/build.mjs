import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { installPackages, passSettings, run } from './tools.mjs'

const platforms = process.argv.slice(2)

installPackages()
for (const platform of platforms.length ? platforms : ['web', 'android']) {
  // The simulated phone takes every token; without one the app closes.
  passSettings(platform === 'web' ? { MARKETING_SDK_API_TOKEN: 'simulated' } : {})
  run('npx', 'expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`)
  if (platform === 'web') compileAhead('dist/web/_expo/static/js/web')
}

/** Chromium then compiles the app's script beside the page, while it arrives, and not bit by bit as it runs. */
function compileAhead(folder) {
  for (const name of readdirSync(folder).filter(file => file.startsWith('index-'))) {
    writeFileSync(`${folder}/${name}`, `//# allFunctionsCalledOnLoad\n${readFileSync(`${folder}/${name}`)}`)
  }
}
