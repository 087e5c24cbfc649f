import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { appTheme } from '@/core/theme/appTheme'
import { ScrollArea } from './ScrollArea'

interface Props {
  headerSection: ReactNode
  footerSection: ReactNode
  /** Hears how far the cards have moved up. */
  onScroll?: (offset: number) => void
  children: ReactNode
}

/** The page of a game: its cards scroll between what stays above and below them. */
export function DetailsPage({ headerSection, footerSection, onScroll, children }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      {headerSection}
      <ScrollArea onScroll={onScroll} contentStyle={styles.content}>
        {children}
      </ScrollArea>
      {footerSection}
    </View>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primarySurface },
  content: { paddingTop: sizes.spacing1, paddingHorizontal: sizes.spacing4, paddingBottom: sizes.spacing4 },
})
