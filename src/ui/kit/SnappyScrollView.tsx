import { Children, type ReactNode, useRef } from 'react'
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  style?: StyleProp<ViewStyle>
  /** Of the row that the items stand in. */
  contentStyle?: StyleProp<ViewStyle>
  /** The position of the item that the row begins with; the others before it are a swipe away. */
  focusItemOnStart?: number
  /** Whether the user may move the row. */
  interactable?: boolean
  /** Lets the user see how the row moves to its first item. */
  previewAnimation?: boolean
  children: ReactNode
}

/** A row of items of any width that always comes to rest with one of them at its edge. */
export function SnappyScrollView({
  style,
  contentStyle,
  focusItemOnStart,
  interactable = true,
  previewAnimation = false,
  children,
}: Props) {
  const list = useRef<ScrollView>(null)
  const first = useRef<View>(null)

  const moveToFirst = () => {
    first.current?.measureLayout(list.current as never, x => list.current?.scrollTo({ x, animated: previewAnimation }))
    // From then on the user moves the row.
    first.current = null
  }

  return (
    <ScrollView
      ref={list}
      horizontal
      pagingEnabled
      snapToAlignment="start"
      scrollEnabled={interactable}
      showsHorizontalScrollIndicator={false}
      style={[{ flexGrow: 0 }, style]}
      contentContainerStyle={contentStyle}
    >
      {Children.map(Children.toArray(children), (item, position) =>
        position === focusItemOnStart ? (
          <View ref={first} onLayout={moveToFirst}>
            {item}
          </View>
        ) : (
          item
        ),
      )}
    </ScrollView>
  )
}
