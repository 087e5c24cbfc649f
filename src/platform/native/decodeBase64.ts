const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/'

/** As `atob` does it where there is one: each character of the result stands for a byte. */
export function decodeBase64(text: string): string {
  let bytes = ''
  let bits = 0
  let count = 0
  for (const letter of text.replace(/=+$/, '')) {
    bits = (bits << 6) | LETTERS.indexOf(letter)
    count += 6
    if (count < 8) continue
    count -= 8
    bytes += String.fromCharCode((bits >> count) & 0xff)
  }
  return bytes
}
