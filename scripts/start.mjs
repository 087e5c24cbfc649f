import { installPackages, start, writeSettings } from './tools.mjs'

const { API_URL, PORT = '8081', BACKEND_PORT = '8090' } = process.env
const address = `http://localhost:${PORT}`

installPackages()
writeSettings({ API_URL: `http://localhost:${BACKEND_PORT}` })
if (!API_URL) start('npx', 'tsx', 'sandbox/main.ts', BACKEND_PORT)
start('npx', 'expo', 'start', '--port', PORT)

process.on('SIGINT', () => process.exit())
process.on('SIGTERM', () => process.exit())

// The first request makes the bundle, so that the page opens at once.
const isReady = () =>
  fetch(`${address}/index.bundle?platform=web&dev=true`).then(
    answer => answer.ok,
    () => false,
  )
while (!(await isReady())) await new Promise(resolve => setTimeout(resolve, 500))
console.log(`\nOpen ${address}\n`)
