/** A failure of the offerwall's SDK. */
export class AdjoeError extends Error {
  override name = 'AdjoeError'

  constructor(
    message: string,
    readonly code: number,
  ) {
    super(message)
  }
}
