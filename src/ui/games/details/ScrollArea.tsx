import { type ReactNode, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'

interface Props {
  /** Hears how far the content has moved up. */
  onScroll?: (offset: number) => void
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Takes the room that is left on a page. A line shows that there is more above. */
export function ScrollArea({ onScroll, contentStyle, children }: Props) {
  const [isScrolled, setIsScrolled] = useState(false)
  return (
    <View style={styles.area}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={contentStyle}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          setIsScrolled(contentOffset.y > 0)
          onScroll?.(contentOffset.y)
        }}
      >
        {children}
      </ScrollView>
      {isScrolled && <View style={styles.line} />}
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  line: { position: 'absolute', top: 0, width: '100%', height: 1, backgroundColor: appTheme.colors.dimSurface },
})
