/** Whatever was started and waits for nothing outside has come to its end. */
export const settled = () => new Promise<void>(resolve => setTimeout(resolve))
