export interface HtmlElement {
  /** In small letters. */
  tag: string
  className: string
  /** Where a link leads. */
  href: string
  children: HtmlNode[]
}
export type HtmlNode = string | HtmlElement

const ENTITIES: Partial<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00A0',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  euro: '€',
}
const WITHOUT_CONTENT = ['br', 'hr', 'img']
const NEVER_SHOWN = /<!--[\s\S]*?-->|<(script|style|title)\b[\s\S]*?<\/\1>/gi
/** A tag, or a text up to the next one. */
const PIECE = /<(\/?)([a-z][a-z\d]*)\b((?:"[^"]*"|'[^']*'|[^'">])*)>|[^<]+|</gi

/** A fragment of HTML as a tree. What isn't closed ends with its parent, and what was never opened is left out. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', className: '', href: '', children: [] }
  const open = [root]
  for (const [piece, slash, name, attributes] of html.replace(NEVER_SHOWN, '').matchAll(PIECE)) {
    const parent = open[open.length - 1]
    const tag = name?.toLowerCase()
    if (!tag) {
      parent.children.push(decodeEntities(piece.replace(/[ \t\r\n]+/g, ' ')))
    } else if (slash) {
      const depth = open.findLastIndex(element => element.tag === tag)
      if (depth > 0) open.length = depth
    } else {
      const read = (attribute: string) => readAttribute(attributes, attribute)
      const element = { tag, className: read('class'), href: read('href'), children: [] }
      parent.children.push(element)
      if (!WITHOUT_CONTENT.includes(tag)) open.push(element)
    }
  }
  return root.children
}

function readAttribute(attributes: string, name: string): string {
  const [, , quoted, bare] =
    attributes.match(new RegExp(`\\s${name}\\s*=\\s*(?:(["'])(.*?)\\1|([^\\s"']+))`, 'is')) ?? []
  return decodeEntities(quoted ?? bare ?? '').trim()
}

function decodeEntities(text: string): string {
  return text.replace(/&(?:#(\d+)|#x([\da-f]+)|([a-z]+));/gi, (entity, decimal, hexadecimal, name) => {
    if (name) return ENTITIES[name] ?? entity
    const code = decimal ? Number(decimal) : Number.parseInt(hexadecimal, 16)
    return code <= 0x10ffff ? String.fromCodePoint(code) : entity
  })
}
