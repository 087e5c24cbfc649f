type Node = { nm?: string; ty?: unknown; c?: { k: unknown } } & Record<string, unknown>

/** Gives strokes and fills of the named layers another colour, as phones do it by themselves. */
export function tintLayers<T>(animation: T, colors: Record<string, string>): T {
  const visit = (node: unknown, tint?: string) => {
    if (Array.isArray(node)) for (const each of node) visit(each, tint)
    if (typeof node !== 'object' || node === null || Array.isArray(node)) return
    const { nm = '', ty, c, ...parts } = node as Node
    const color = colors[nm] ?? tint
    if (color && c && (ty === 'fl' || ty === 'st')) c.k = toShares(color)
    for (const part of Object.values(parts)) visit(part, color)
  }
  visit(animation)
  return animation
}

/** "#9FF300" as shares of red, green and blue, and full opacity. */
const toShares = (color: string) => [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16) / 255).concat(1)
