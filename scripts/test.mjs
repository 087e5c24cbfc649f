import { readdirSync } from 'node:fs'
import { installPackages, run } from './tools.mjs'

installPackages()
run('npx', 'tsc', '--noEmit')
run('npx', 'biome', 'check', '--error-on-warnings', '.')
run('npx', 'jest')

const flows = readdirSync('e2e').filter(name => name.endsWith('.test.ts'))
run('node', 'scripts/build.mjs', 'web')
run('node', '--import', 'tsx', '--test', ...flows.map(name => `e2e/${name}`))
