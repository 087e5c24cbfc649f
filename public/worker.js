// Keeps the app's scripts for the next start, with their compiled code, which a phone has from the beginning.
importScripts('/files.js')

const VERSION = FILES.join()

addEventListener('install', event => {
  // Only some browsers hand out such files without waking this worker up; the others go on without it.
  if (!event.addRoutes) return
  event.waitUntil(caches.open(VERSION).then(cache => cache.addAll(FILES)))
  event.waitUntil(
    event.addRoutes(FILES.map(pathname => ({ condition: { urlPattern: { pathname } }, source: 'cache' }))),
  )
})

addEventListener('activate', event => {
  const forget = async names => Promise.all(names.filter(name => name !== VERSION).map(name => caches.delete(name)))
  event.waitUntil(caches.keys().then(forget))
})
