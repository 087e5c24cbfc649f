/*
 * Measures the pressed anchor in window coordinates, keeps that place in state and then opens a
 * transparent modal over everything. Arrow and bubble are placed absolutely within the modal from
 * the stored numbers. A press anywhere on its layer closes it, as does the system's request to
 * close.
 */
import { type ReactNode, useRef, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Touchable } from './Touchable'
import { TextBase } from './texts/TextBase'
import { WindowModal } from './WindowModal'

const { colors, sizes } = appTheme

/**
 * Serves as the bubble's greatest width and as the width that its placing reckons with, so the two
 * can't drift apart and push it off the screen.
 */
const BUBBLE_WIDTH = 270
/**
 * Also the distance from the anchor to the bubble, so that the arrow exactly fills the gap.
 */
const ARROW_HEIGHT = 8

type ColorToken = keyof typeof colors

interface Props {
  title: string
  bubbleColor?: ColorToken
  textColor?: ColorToken
  /** What is pressed to see the text. */
  children: ReactNode
}

/** Explains what it stands around: a press opens a bubble below it. */
export function Tooltip({
  title,
  bubbleColor = 'secondaryContainer',
  textColor = 'onSecondaryContainer',
  children,
}: Props) {
  const anchor = useRef<View>(null)
  const [isOpen, setIsOpen] = useState(false)
  const [place, setPlace] = useState({ center: 0, bottom: 0 })
  // The bubble keeps 8 from both edges: in a window 412 wide its left lies between 8 and 134. In
  // one narrower than 286 the left limit wins.
  const { width: windowWidth } = useWindowDimensions()

  // The measurement arrives in a callback, so opening waits for it; otherwise the bubble would
  // first show at the old place.
  const open = () =>
    anchor.current?.measureInWindow((x, y, width, height) => {
      setPlace({ center: x + width / 2, bottom: y + height })
      setIsOpen(true)
    })
  const close = () => setIsOpen(false)
  const backgroundColor = colors[bubbleColor]

  return (
    <>
      <Touchable ref={anchor} aria-label={title} hitSlop={8} onPress={open} style={styles.anchor}>
        {children}
      </Touchable>
      <WindowModal
        visible={isOpen}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        onRequestClose={close}
      >
        <Pressable style={styles.layer} onPress={close}>
          <View
            style={[styles.arrow, { top: place.bottom, left: place.center - 8, borderBottomColor: backgroundColor }]}
          />
          <View
            role="tooltip"
            style={[
              styles.bubble,
              {
                top: place.bottom + ARROW_HEIGHT,
                left: Math.max(8, Math.min(place.center - BUBBLE_WIDTH / 2, windowWidth - BUBBLE_WIDTH - 8)),
                backgroundColor,
              },
            ]}
          >
            <TextBase variant="bodySmall" style={{ color: colors[textColor] }}>
              {title}
            </TextBase>
          </View>
        </Pressable>
      </WindowModal>
    </>
  )
}

/**
 * The arrow has no size of its own: two transparent side borders of 8 and a coloured bottom border
 * form a triangle 16 wide, which is why it starts 8 left of the centre.
 */
const styles = StyleSheet.create({
  anchor: { alignSelf: 'flex-start' },
  layer: { flex: 1 },
  arrow: {
    position: 'absolute',
    borderBottomWidth: ARROW_HEIGHT,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  bubble: {
    position: 'absolute',
    maxWidth: BUBBLE_WIDTH,
    padding: sizes.spacing2,
    borderRadius: sizes.radius2,
    boxShadow: '0 2px 4px rgba(0,0,0,0.2)',
  },
})
