import { readdirSync, readFileSync } from 'node:fs'
import { parse } from 'node:path'

/** Where `scripts/test.mjs` puts the app: its code as text, its pictures and fonts as a shell would have them. */
const BUILD = 'dist/phone'

export const readBundle = () => readFileSync(`${BUILD}/assets/index.android.bundle`, 'utf8')

const resources = new Set(
  readdirSync(`${BUILD}/res`, { recursive: true, encoding: 'utf8' }).map(path => parse(path).name),
)

/** Android finds a picture or a font by its bare name; other addresses lead elsewhere. */
export const isMissing = (address: string) => /^\w+$/.test(address) && !resources.has(address)
