import { createServer } from 'node:net'
import { installPackages, passSettings, start } from './tools.mjs'

const { API_URL, PORT = '8081', BACKEND_PORT = '8090' } = process.env
const address = `http://localhost:${PORT}`

installPackages()
const backend = `http://localhost:${BACKEND_PORT}`
passSettings({
  MARKETING_SDK_API_TOKEN: 'simulated',
  ...(API_URL ? {} : { API_URL: backend, ZENDESK_BASE_URL: `${backend}/hc`, ANIMATION_URL: `${backend}/animations` }),
})
await requireFree(PORT, 'PORT')
if (!API_URL) await requireFree(BACKEND_PORT, 'BACKEND_PORT')

if (!API_URL) start('--import', 'tsx', 'sandbox/main.ts', BACKEND_PORT)
// One bundle for the whole app: no page has to wait for its part.
process.env.EXPO_NO_METRO_LAZY = '1'
start('node_modules/expo/bin/cli', 'start', '--port', PORT)

process.on('SIGINT', () => process.exit())
process.on('SIGTERM', () => process.exit())
// A signal to npm ends the shell between them, not this process, which then has another parent.
const parent = process.ppid
setInterval(() => process.ppid !== parent && process.exit(), 500)

// Asking for the bundle makes it, so that the page opens at once.
const isReady = async () => {
  const page = await fetch(address).then(answer => answer.text())
  const [, bundle] = page.match(/src="(\/index[^"]+)"/) ?? []
  return (await fetch(address + bundle)).ok
}
while (!(await isReady().catch(() => false))) await new Promise(resolve => setTimeout(resolve, 500))
console.log(`\nOpen ${address}\n`)

/** Whoever listens there already would answer in our place. */
async function requireFree(port, setting) {
  const isFree = await new Promise(resolve => {
    const server = createServer()
    server.on('error', () => resolve(false))
    server.listen(port, () => server.close(() => resolve(true)))
  })
  if (isFree) return
  console.error(`Port ${port} is taken. Set ${setting} to another one: ${setting}=${Number(port) + 1} npm start`)
  process.exit(1)
}
