/** Whether a page lies on the host of one of these addresses. An unset address owns no page. */
export function isOwnPage(page: string, owners: (string | undefined)[]): boolean {
  const [origin] = getOrigins([page])
  return origin !== undefined && getOrigins(owners).includes(origin)
}

/** Without those of addresses that name no host. */
export function getOrigins(addresses: (string | undefined)[]): string[] {
  return addresses.map(getOrigin).filter(origin => origin !== 'null')
}

function getOrigin(address = ''): string {
  try {
    return new URL(address).origin
  } catch {
    return 'null'
  }
}
