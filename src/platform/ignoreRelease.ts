/** Here a drag ends the touch of all that lies beneath. */
export function ignoreRelease() {}
