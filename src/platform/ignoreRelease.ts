/** Here whoever takes a touch ends it for all that lies beneath. */
export function ignoreRelease() {}
