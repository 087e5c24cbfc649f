/*
 * Draws the menu items as one card, with a divider between neighbours. The fields of an item go to
 * its row, except `screenName`, which is held back to serve as the key and to tell `onItemClick`
 * which page was chosen.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LegalPages } from '@/core/LegalPages'
import { appTheme } from '@/core/theme/appTheme'
import { Divider } from '@/ui/kit'
import type { getProfileSectionItems } from '@/util/account/profileMenu'
import { ProfileSectionItem } from './ProfileSectionItem'

interface Props {
  /**
   * No two items may have the same `screenName`, since React tells the rows apart by it.
   */
  items: ReturnType<typeof getProfileSectionItems>
  onItemClick: (title: string, page: LegalPages) => void
  arrowColor?: string
}

/** The pages about the app and the user's rights. */
export const ProfileSectionList = ({ items, onItemClick, arrowColor }: Props) => (
  <View style={styles.card}>
    {items.map(({ screenName, ...item }, index) => (
      <Fragment key={screenName}>
        {index > 0 && <Divider margin={0} style={styles.divider} />}
        <ProfileSectionItem {...item} arrowColor={arrowColor} onClick={() => onItemClick(item.title, screenName)} />
      </Fragment>
    ))}
  </View>
)

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: { paddingHorizontal: sizes.spacing4, borderRadius: sizes.radius4, backgroundColor: colors.tertiarySurface },
  divider: { opacity: 0.1 },
})
