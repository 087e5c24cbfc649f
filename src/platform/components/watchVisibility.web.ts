type Listener = (isVisible: boolean) => void

/** Milliseconds in which nothing has moved. */
const REST = 100

const listeners = new Map<Element, Listener>()
const arrivals = new Map<Element, number>()
let timer = 0

// One for all: lists are full of such elements.
let observer: IntersectionObserver | undefined

/** Tells whenever an element has come to rest on the screen, and when it has left it. Returns the end of the watch. */
export function watchVisibility(element: Element, onChange: Listener): () => void {
  observer ??= new IntersectionObserver(noteChanges)
  listeners.set(element, onChange)
  observer.observe(element)
  return () => {
    observer?.unobserve(element)
    listeners.delete(element)
    arrivals.delete(element)
  }
}

function noteChanges(changes: IntersectionObserverEntry[]) {
  for (const { target, isIntersecting, boundingClientRect } of changes) {
    if (isIntersecting) arrivals.set(target, boundingClientRect.top)
    else if (!arrivals.delete(target)) listeners.get(target)?.(false)
  }
  clearTimeout(timer)
  timer = window.setTimeout(welcomeArrivals, REST)
}

function welcomeArrivals() {
  for (const [element, lastTop] of arrivals) {
    const { top } = element.getBoundingClientRect()
    if (top === lastTop) {
      arrivals.delete(element)
      listeners.get(element)?.(true)
    } else arrivals.set(element, top)
  }
  if (arrivals.size > 0) timer = window.setTimeout(welcomeArrivals, REST)
}
