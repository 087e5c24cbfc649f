import { installPackages, passSettings, run } from './tools.mjs'

const platforms = process.argv.slice(2)

installPackages()
for (const platform of platforms.length ? platforms : ['web', 'android']) {
  // The simulated phone takes every token; without one the app closes.
  passSettings(platform === 'web' ? { MARKETING_SDK_API_TOKEN: 'simulated' } : {})
  run('npx', 'expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`)
}
