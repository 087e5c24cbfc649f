import { readdirSync } from 'node:fs'
import { installPackages, run } from './tools.mjs'

installPackages()
run('npx', 'tsc', '--noEmit')
run('npx', 'biome', 'check', '--error-on-warnings', '.')
run('npx', 'jest')

const flows = readdirSync('e2e').filter(name => name.endsWith('.test.ts'))
run('node', 'scripts/build.mjs', 'web')
// One after the other: the first unpacks the browser. A flow that hangs is a failed one.
const options = ['--test-concurrency=1', '--test-timeout=120000', '--test-force-exit']
run('node', '--import', 'tsx', '--test', ...options, ...flows.map(name => `e2e/${name}`))
