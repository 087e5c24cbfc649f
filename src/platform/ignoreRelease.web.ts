/** A browser presses the button under a finger that lets go, whoever has taken the touch: with a click, a moment later. */
export function ignoreRelease() {
  // The clicks of keyboards and screen readers count none.
  const ignore = (event: MouseEvent) => event.detail > 0 && event.stopPropagation()
  window.addEventListener('click', ignore, true)
  window.addEventListener('pointerdown', () => window.removeEventListener('click', ignore, true), {
    capture: true,
    once: true,
  })
}
