/*
 * Shows the most played games of the user, or a placeholder list when there are none. Each refresh
 * first asks the offerwall store to check the usage permission and then, if it is granted, has the
 * usage store load the top six. A refresh runs on mount, when the access flag changes and when the
 * app comes to the foreground. The observer redraws the card as the stores change.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { reportError } from '@/core/reportError'
import { appTheme } from '@/core/theme/appTheme'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependency } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { Spinner, TextVariants } from '@/ui/kit'
import { DiscoverPlaceholderItem, DiscoverScreenListItem } from '../gridItems'
import { PreviewList } from '../PreviewList'

/** The user's own games, the six that they played most. */
export const ActiveGames = observer(() => {
  // Either store may still be undefined, hence the fallbacks below: no access, no games, and a
  // spinner for as long as the usage store is missing.
  const [offerwallStore] = useDependency('OfferwallStore')
  const [usageStore] = useDependency('VXUsageStore')
  const hasAccess = offerwallStore?.usagePermissionAccepted ?? false
  const games = usageStore?.topSixUsedGames ?? []

  const refresh = useLatest(async () => {
    try {
      await offerwallStore?.checkUsagePermissionAccepted()
      // Reads the flag from the store again, because the check just awaited may have changed it;
      // hasAccess still holds the value of the render. Without access nothing is loaded.
      if (offerwallStore?.usagePermissionAccepted) await usageStore?.loadTopXApps(6)
    } catch (error) {
      // A failure is reported and goes no further, so neither the effect nor the foreground
      // handler has to catch it.
      reportError('Failed to load data for ActiveGames', error)
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a user who has just granted the access wants to see their games
  useEffect(() => {
    refresh()
  }, [refresh, hasAccess])
  // Access can be granted in the system settings, outside the app, so coming back is a moment to
  // check again.
  useAppState({ onForeground: refresh })

  return (
    <View style={styles.card}>
      {(usageStore?.isLoading ?? true) ? (
        <View style={styles.loading}>
          <Spinner size={48} color={colors.primary} />
        </View>
      ) : (
        <>
          {hasAccess && games.length > 0 && (
            <>
              <TextVariants.TitleMedium text={i18n.t('VANTREL_DISCOVER_GAMES_TITLE')} />
              <TextVariants.BodyMedium text={i18n.t('VANTREL_DISCOVER_GAMES_DESC')} style={{ textAlign: 'center' }} />
            </>
          )}
          <PreviewList
            data={games}
            ListItem={DiscoverScreenListItem}
            PlaceHolderView={DiscoverPlaceholderItem}
            placeHolderType="discover"
            isLoading={false}
          />
        </>
      )}
    </View>
  )
})

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    width: '100%',
    gap: sizes.spacing1,
    padding: sizes.spacing4,
    borderTopLeftRadius: sizes.radius7,
    borderTopRightRadius: sizes.radius7,
    backgroundColor: colors.primarySurface,
  },
  loading: { alignItems: 'center', padding: sizes.spacing5 },
})
