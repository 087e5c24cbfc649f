/** The address of a picture that the phone gave. */
export function base64ToImageUri(base64: string): string {
  return `data:image/png;base64,${base64}`
}
