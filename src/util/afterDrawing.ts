/**
 * Ends once what is being drawn can be seen and the phone has nothing more urgent to do: work that starts then doesn't
 * hold the page back. Where this can't be told, it ends soon.
 */
export const afterDrawing = () =>
  new Promise<void>(resolve =>
    requestAnimationFrame(() =>
      'requestIdleCallback' in globalThis
        ? requestIdleCallback(() => resolve(), { timeout: LONGEST_WAIT })
        : setTimeout(resolve),
    ),
  )

/** In milliseconds. */
const LONGEST_WAIT = 1000
