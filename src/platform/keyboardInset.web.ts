/**
 * Browsers don't tell how high the keyboard is: it is what they leave out of the part that can be seen.
 */
export function watchKeyboardInset(onChange: (height: number) => void): () => void {
  const seen = window.visualViewport
  if (!seen) return () => {}
  const tell = () => onChange(Math.max(0, Math.round(window.innerHeight - (seen.height + seen.offsetTop) * seen.scale)))
  seen.addEventListener('resize', tell)
  seen.addEventListener('scroll', tell)
  return () => {
    seen.removeEventListener('resize', tell)
    seen.removeEventListener('scroll', tell)
  }
}
