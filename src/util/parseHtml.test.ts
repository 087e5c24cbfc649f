/*
 * Checks the parsed tree by writing it back in a short bracket form, which leaves out attributes;
 * those have a test of their own.
 */
import { type HtmlNode, parseHtml } from './parseHtml'

/** "[p:Hello [b:you]]" */
const write = (nodes: HtmlNode[]): string =>
  nodes.map(node => (typeof node === 'string' ? node : `[${node.tag}:${write(node.children)}]`)).join('')

// Includes end tags that are missing or stray, loose "<" and "&" signs, and scripts whose text
// looks like markup.
test.each([
  ['<P class="a">Hello <b>you</b></p>!', '[p:Hello [b:you]]!'],
  ['one<br>two<br/>three', 'one[br:]two[br:]three'],
  ['<ul><li>a</li><li>b</ul>c', '[ul:[li:a][li:b]]c'],
  ['</i>a</b> < b & c', 'a < b & c'],
  ['<a title="a > b" href=x>link</a>', '[a:link]'],
  ['a<script>if (1 < 2) alert("<b>")</script><!-- <b> -->b<style>p > b {}</style>', 'ab'],
  ['F&uuml;r &lt;b&gt; 5&euro; &#39;&#x41;&unknown;\n\t x', "Für <b> 5€ 'A&unknown; x"],
])('reads %s', (html, tree) => {
  expect(write(parseHtml(html))).toBe(tree)
})

test('attributes are read with any quotes, and not out of each other', () => {
  // The data-href comes first, so a loose search for "href" would find the wrong value.
  const [link] = parseHtml(`<a data-href="no" class='big red' href="https://a.example/?b=1&amp;c=2">x</a>`)
  expect(link).toMatchObject({ classNames: ['big', 'red'], href: 'https://a.example/?b=1&c=2' })
})
