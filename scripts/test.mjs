import { readdirSync } from 'node:fs'
import { buildForAndroid, installPackages, run } from './tools.mjs'

installPackages()
run('npx', 'tsc', '--noEmit')
run('npx', 'biome', 'check', '--error-on-warnings', '.')
run('npx', 'jest')

buildForAndroid('dist/phone')
runFlows('phone')
run('node', 'scripts/build.mjs', 'web')
runFlows('e2e')

function runFlows(folder) {
  const files = readdirSync(folder).filter(name => name.endsWith('.test.ts'))
  // One after the other: the first unpacks the browser. A flow that hangs is a failed one.
  const options = ['--test-concurrency=1', '--test-timeout=120000', '--test-force-exit']
  run('node', '--import', 'tsx', '--test', ...options, ...files.map(name => `${folder}/${name}`))
}
