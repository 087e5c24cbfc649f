/** Lets a caller that has lost interest tell so: what comes after `cancel` is a rejection with `isCanceled`. */
export function makeCancelable<T>(promise: Promise<T>): { promise: Promise<T>; cancel(): void } {
  let isCanceled = false
  return {
    promise: promise.finally(() => (isCanceled ? Promise.reject({ isCanceled }) : undefined)),
    cancel: () => {
      isCanceled = true
    },
  }
}
