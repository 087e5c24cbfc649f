/** A path whose inserted values are encoded for it; a value that would lead elsewhere in the tree is refused. */
export function pathTo(parts: TemplateStringsArray, ...values: (string | number)[]): string {
  return String.raw({ raw: parts }, ...values.map(encodeValue))
}

function encodeValue(value: string | number): string {
  if (value === '.' || value === '..') throw new Error(`"${value}" can't be part of an address`)
  return encodeURIComponent(value)
}
