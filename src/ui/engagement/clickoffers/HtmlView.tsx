/*
 * Draws a piece of HTML with native views and texts. parseHtml makes a tree of it; Blocks walks
 * along one level, gives each block element to Block and joins the inline nodes between two blocks
 * into a single text. Block sets the frame for its element and calls Blocks again for the
 * children, so the two recurse until only inline nodes are left, which drawInline nests as texts.
 * A Look is handed down on the way: headings, lists and blocks with a known class replace it,
 * while other blocks pass on the one they got.
 */
import { type ReactNode, useMemo } from 'react'
import { StyleSheet, Text, type TextStyle, View } from 'react-native'
import { AppFontFamily, AppTypography, type TypeStep, withLetters } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { Divider } from '@/ui/kit'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { type HtmlElement, type HtmlNode, parseHtml } from '@/util/parseHtml'
import { openOutside } from '@/util/support/webPages'

const { colors, sizes } = appTheme

interface Look {
  variant: TypeStep
  style: TextStyle
  /**
   * Set anew by each list, so that a ul inside an ol gets bullets again.
   */
  isNumbered?: boolean
}

const BODY: Look = { variant: 'bodyMedium', style: { textAlign: 'center' } }
const LIST: Look = { variant: 'bodyMedium', style: { textAlign: 'left' } }
const HEADING: Look = { variant: 'titleMedium', style: { textAlign: 'center', lineHeight: 28 } }
const SMALL_PRINT: Look = { variant: 'bodySmall', style: { textAlign: 'left', color: colors.tertiary80 } }

/** What the backend's classes stand for. */
const LOOKS = new Map([
  ['ch1', HEADING],
  ['disclaimer', SMALL_PRINT],
])
/**
 * The first class that has a look wins, and unknown ones are passed over: "note disclaimer" gives
 * the small print.
 */
const findLook = ({ classNames }: HtmlElement) => classNames.map(name => LOOKS.get(name)).find(look => look)

/**
 * The anchors matter: without them the "p" in "span" would make it a block. A table's row is
 * listed but its cells aren't, so cells with plain text flow together into one text.
 */
const BLOCKS = /^(div|p|ul|ol|li|h[1-6]|hr|section|article|blockquote|table|tr)$/
const BOLD = /^(b|strong)$/

/** What holds a block is one, too. */
const isBlock = (node: HtmlNode): boolean =>
  typeof node !== 'string' && (BLOCKS.test(node.tag) || node.children.some(isBlock))

/** A text of the backend with its headings, lists and links, in the app's own look. Any other tag counts as its text. */
export function HtmlView({ html }: { html: string }) {
  const nodes = useMemo(() => parseHtml(html), [html])
  return (
    <View style={styles.body}>
      <Blocks nodes={nodes} look={BODY} />
    </View>
  )
}

function Blocks({ nodes, look }: { nodes: HtmlNode[]; look: Look }) {
  const drawn: ReactNode[] = []
  // Counts the li elements alone, so that white space or other nodes between them don't shift the
  // numbers.
  let items = 0
  for (let at = 0; at < nodes.length; at++) {
    const node = nodes[at]
    if (typeof node !== 'string' && isBlock(node)) {
      if (node.tag === 'li') items++
      drawn.push(<Block key={at} element={node} look={look} position={items} />)
      continue
    }
    // All up to the next block flows on as one text.
    const next = nodes.findIndex((other, index) => index > at && isBlock(other))
    // findIndex gives -1 when no block follows; as the end of the slice that would cut off the
    // last node, hence undefined.
    const run = nodes.slice(at, next < 0 ? undefined : next)
    // White space between two block tags is a run as well. Drawn, it would be an empty text with a
    // gap of its own.
    if (run.some(hasText)) {
      drawn.push(
        <TextBase key={at} variant={look.variant} style={look.style}>
          {run.map(drawInline)}
        </TextBase>,
      )
    }
    // Goes to the run's last node, and the loop's own step then reaches the block. For text, b, ul
    // the run has 2 nodes: at goes from 0 to 1, then to 2, the ul.
    at += run.length - 1
  }
  return drawn
}

const hasText = (node: HtmlNode): boolean =>
  typeof node === 'string' ? node.trim() !== '' : node.children.some(hasText)

interface BlockProps {
  element: HtmlElement
  look: Look
  /** In its list, from 1 on. */
  position: number
}

function Block({ element, look, position }: BlockProps) {
  const { tag, children } = element
  // The digit keeps hr from counting as a heading. For h1 to h6 the classes aren't asked at all.
  const ownLook = /^h\d$/.test(tag) ? HEADING : findLook(element)
  if (tag === 'hr') return <Divider />
  if (tag === 'ul' || tag === 'ol') {
    return (
      <View style={styles.list}>
        <Blocks nodes={children} look={{ ...LIST, isNumbered: tag === 'ol' }} />
      </View>
    )
  }
  if (tag === 'li') {
    return (
      <View style={styles.item}>
        <TextBase variant={look.variant}>{look.isNumbered ? `${position}.` : '•'}</TextBase>
        <View style={styles.itemText}>
          <Blocks nodes={children} look={look} />
        </View>
      </View>
    )
  }
  // Compares the object itself: the class "ch1" leads to the same HEADING constant, so a div with
  // it gets the heading's role, too.
  if (ownLook === HEADING) {
    return (
      <View role="heading" style={styles.heading}>
        <Blocks nodes={children} look={HEADING} />
      </View>
    )
  }
  return (
    <View style={styles.block}>
      <Blocks nodes={children} look={ownLook ?? look} />
    </View>
  )
}

function drawInline(node: HtmlNode, index: number): ReactNode {
  if (typeof node === 'string') return node
  if (node.tag === 'br') return '\n'
  const content = node.children.map(drawInline)
  // A link that fails the check isn't lost, but goes on below as plain text: "mailto:" has another
  // protocol, and "/terms" can't be parsed without a base.
  if (node.tag === 'a' && isWebPage(node.href)) {
    return (
      <Text key={index} role="link" style={styles.link} onPress={() => openOutside(node.href)}>
        {content}
      </Text>
    )
  }
  // Bold comes last in the style list, so that its font wins over the one of the look.
  const look = findLook(node)
  return (
    <Text
      key={index}
      style={[
        look && [withLetters(AppTypography[look.variant]), look.style],
        BOLD.test(node.tag) && withLetters(BOLD_FONT),
      ]}
    >
      {content}
    </Text>
  )
}

/** Other addresses could start apps and run scripts. */
const isWebPage = (address: string) => URL.canParse(address) && /^https?:$/.test(new URL(address).protocol)

const BOLD_FONT = { fontFamily: AppFontFamily[700] }

/**
 * Without flexShrink on itemText a long item would run out of its row instead of wrapping beside
 * the bullet.
 */
const styles = StyleSheet.create({
  body: { width: '100%', alignItems: 'center', gap: sizes.spacing2 },
  block: { width: '100%', gap: sizes.spacing2 },
  heading: { width: '90%', alignSelf: 'center' },
  list: { width: '100%', alignItems: 'flex-start', gap: sizes.spacing1, paddingLeft: sizes.spacing4 },
  item: { flexDirection: 'row', gap: sizes.spacing2 },
  itemText: { flexShrink: 1 },
  link: { textDecorationLine: 'underline', color: colors.primary },
})
