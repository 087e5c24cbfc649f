/** How long a sheet waits before it opens, in milliseconds. */
export enum BottomSheetTimeout {
  SHORT = 200,
  LONG = 400,
}
