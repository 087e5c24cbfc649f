/** Unsigned: who is asked for a token here has nothing to protect. Times are in seconds. */
export function makeToken(uuid: string, now: number, lifetime: number): string {
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url')
  return [encode({ alg: 'none' }), encode({ sub: uuid, exp: Math.floor(now) + lifetime }), 'sandbox'].join('.')
}

/** The user's id, if the token is still good. */
export function readToken(authorization = '', now: number): string | undefined {
  try {
    const { sub, exp } = JSON.parse(
      Buffer.from(authorization.replace(/^Bearer /, '').split('.')[1], 'base64url').toString(),
    )
    return authorization.startsWith('Bearer ') && exp > now ? sub : undefined
  } catch {
    return undefined
  }
}
