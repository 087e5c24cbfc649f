import { Parser } from 'htmlparser2'

export interface HtmlElement {
  /** In small letters. */
  tag: string
  classNames: string[]
  /** Where a link leads. */
  href: string
  children: HtmlNode[]
}
export type HtmlNode = string | HtmlElement

const NEVER_SHOWN = ['script', 'style', 'title']

/** A fragment of HTML as a tree, its texts with single blanks. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', classNames: [], href: '', children: [] }
  const open = [root]
  const parser = new Parser({
    onopentag(tag, { class: classes = '', href = '' }) {
      const element = { tag, classNames: classes.split(/\s+/), href: href.trim(), children: [] }
      if (!NEVER_SHOWN.includes(tag)) open[open.length - 1].children.push(element)
      open.push(element)
    },
    onclosetag: () => open.pop(),
    ontext: text => open[open.length - 1].children.push(text.replace(/[ \t\r\n]+/g, ' ')),
  })
  parser.end(html)
  return root.children
}
