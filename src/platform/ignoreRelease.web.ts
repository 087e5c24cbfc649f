/** In a browser, whoever lets go of something that was dragged by a button also presses the button. */
export function ignoreRelease() {
  const ignore = (event: Event) => event.stopPropagation()
  window.addEventListener('click', ignore, true)
  setTimeout(() => window.removeEventListener('click', ignore, true))
}
