/** Milliseconds in which nothing has scrolled. */
const REST = 100

/** Tells when something begins to scroll, and when all has come to rest. */
export function watchScrolling(onStart: () => void, onRest: () => void) {
  let timer = 0
  const noteStep = () => {
    if (!timer) onStart()
    clearTimeout(timer)
    timer = window.setTimeout(() => {
      timer = 0
      onRest()
    }, REST)
  }
  document.addEventListener('scroll', noteStep, { capture: true, passive: true })
}
