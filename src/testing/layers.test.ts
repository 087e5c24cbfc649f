import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join, normalize } from 'node:path'

/** From the ground up. A file imports from its own floor and from those below it. */
const FLOORS = ['platform', 'core', 'util', 'data', 'domain', 'state', 'ui', 'app']
/** The brand's own rooms lie on the floors of the same name. */
const BRAND_FLOORS: Record<string, string> = { domain: 'domain', state: 'state', components: 'ui', screens: 'ui' }

/** The container knows all classes by their types; settings and simulated services are installed by entry points. */
const ALLOWED = new Set(['core/container.ts > type app/registerDependencies'])

function floorOf(path: string): number {
  const [room, next] = path.split('/')
  return FLOORS.indexOf(room === 'vantrel' ? (BRAND_FLOORS[next] ?? 'app') : room)
}

function isAllowed(file: string, target: string, isType: boolean): boolean {
  if (target.startsWith('platform/simulated') || target.startsWith('testing/')) return file.startsWith(dirname(target))
  if (target.startsWith('platform/native') && !file.startsWith('platform/native')) return false
  // Records and interfaces of the phone's services are the app's own words.
  if (file.startsWith('core/') && target.startsWith('platform/')) return true
  if (file.startsWith('platform/') && target.startsWith('core/')) return true
  const needsStore = floorOf(file) === FLOORS.indexOf('ui') && target.startsWith('data/') && !isType
  return floorOf(target) <= floorOf(file) && !needsStore
}

const IMPORT = /^(?:import|export) (type )?[^'"]*?from '((?:\.|@\/)[^']+)'|^import '((?:\.|@\/)[^']+)'/gm

test('nothing imports from a floor above its own', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    name => /\.tsx?$/.test(name) && !/\.(test|examples)\.|^testing\/|^platform\/simulated/.test(name),
  )
  const faults = files.flatMap(file =>
    [...readFileSync(join('src', file), 'utf8').matchAll(IMPORT)].flatMap(([, type, from, bare]) => {
      const path = from ?? bare
      const target = path.startsWith('@/') ? path.slice(2) : normalize(join(dirname(file), path))
      const edge = `${file} > ${type ?? ''}${target}`
      return isAllowed(file, target, type !== undefined) || ALLOWED.has(edge) ? [] : [edge]
    }),
  )
  expect(files.length).toBeGreaterThan(300)
  expect(faults).toEqual([])
})
