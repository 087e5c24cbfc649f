import { installPackages, passSettings, run } from './tools.mjs'

const platforms = process.argv.slice(2)

installPackages()
passSettings()
for (const platform of platforms.length ? platforms : ['web', 'android']) {
  run('npx', 'expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`)
}
