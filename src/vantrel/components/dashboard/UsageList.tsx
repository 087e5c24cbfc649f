/*
 * Flattens all sections into one array of keyed elements, titles included, and gives it to a
 * single LongList, so that header, titles and games scroll together. A section contributes its
 * title and then either loading rows, a NoUsage card or its games. While the list is covered, memo
 * holds back every redraw; otherwise it draws at each render of its parent.
 */
import { memo, type ReactElement, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { LongList, type LongListHandle } from '@/ui/kit/LongList'
import type { DashboardEntry } from '../../domain/rules/dashboardEntries'
import { LoadingRows } from './DashboardPage'
import { NoUsage } from './NoUsage'
import { UsageListItem } from './UsageListItem'

export interface UsageListSection {
  /**
   * Part of the row keys, so two sections need different titles.
   */
  title: string
  data: readonly DashboardEntry[]
}

interface Props {
  sections: readonly UsageListSection[]
  /**
   * Counts as true when it is left out.
   */
  loading?: boolean
  /** Asks again for games that couldn't be loaded. */
  retry?: () => void
  onPress: (entry: DashboardEntry) => void
  /** The border of the game's bonus has drawn the user's eye. */
  onBonusAnimationEnd: (entry: DashboardEntry) => void
  /** Scrolls with the games. */
  header?: ReactElement
  /** Nobody sees the list then: what other pages load needn't draw it anew. */
  isCovered?: boolean
  ref?: Ref<LongListHandle>
}

/** Games below the titles of their sections. */
export const UsageList = memo(
  ({ sections, loading = true, retry, header, ref, ...row }: Props) => {
    const describe = ({ title, data }: UsageListSection) => {
      // Comes before the check for no games, so data that is still empty during a load isn't
      // reported as no usage.
      if (loading) return <LoadingRows key={`${title} loading`} />
      if (data.length === 0) return <NoUsage key={`${title} empty`} retry={retry} />
      // The list tells its rows apart by packageId, so a game may appear in one section but not in
      // two.
      return data.map(entry => <UsageListItem key={entry.packageId} item={entry} {...row} />)
    }
    return (
      <LongList
        ref={ref}
        data={sections.flatMap(section =>
          [<Title key={section.title} text={section.title} />].concat(describe(section)),
        )}
        keyExtractor={({ key }) => String(key)}
        renderItem={({ item }) => <View style={styles.row}>{item}</View>}
        ListHeaderComponent={header}
        contentContainerStyle={styles.content}
      />
    )
  },
  (_, { isCovered }) => isCovered === true,
)

const Title = ({ text }: { text: string }) => (
  <View style={styles.title}>
    <TextVariants.TitleLarge role="heading" text={text} style={{ textAlign: 'left' }} />
  </View>
)

const { sizes } = appTheme

/**
 * Each row brings the gap below itself. A title takes a little of it back with its negative
 * margin, to stand closer to its games.
 */
const styles = StyleSheet.create({
  content: { paddingTop: sizes.spacing4, paddingHorizontal: sizes.spacing4 },
  title: { marginTop: sizes.spacing1, marginBottom: -sizes.spacing1 },
  row: { paddingBottom: sizes.spacing4 },
})
