/** A failure of the phone's storage or of a call to the phone itself. */
export class LocalException extends Error {
  override name = 'LocalException'

  constructor(cause: unknown) {
    super(cause instanceof Error ? cause.message : String(cause), { cause })
  }
}
