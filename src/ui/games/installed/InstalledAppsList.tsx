/*
 * Lists the installed games under a title and gives each the card that fits its campaign type. The
 * games come from `installedAppsStore`, so the list redraws when the store replaces or removes
 * one. A press is passed up together with its game, and the screen decides what to do with it. A
 * type without a card is reported and shows nothing.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { FlatList, type FlatListProps, StyleSheet } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import {
  CAMPAIGN_TYPE_ADVANCE,
  CAMPAIGN_TYPE_ADVANCE_PLUS,
  CAMPAIGN_TYPE_PLAYTIME,
  type PartnerApp,
} from '@/core/partnerApp'
import { reportError } from '@/core/reportError'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { MainTitle } from '@/ui/kit'
import { InstalledAdvancePlusAppCard } from './InstalledAdvancePlusAppCard'
import { InstalledAppCard } from './InstalledAppCard'

/**
 * The screen owns the pull to refresh; the list only passes it on.
 */
interface Props extends Pick<FlatListProps<PartnerApp>, 'refreshControl'> {
  onInstalledAppPress: (app: PartnerApp) => void
}

/** The partner games on the phone. Without any, its screen shows `NoInstalledApps` or `AppTeaser`. */
export const InstalledAppsList = observer(({ onInstalledAppPress, refreshControl }: Props) => {
  const { installedAppsStore } = useDependencies()
  // Package names serve as keys, so each may occur only once in the store's list. `windowSize` is
  // counted in screen heights: 7 keeps the visible part and about three screens on either side of
  // it.
  return (
    <FlatList
      data={installedAppsStore.installedApps}
      keyExtractor={({ packageName }) => packageName}
      renderItem={({ item }) => <InstalledGame app={item} onPress={() => onInstalledAppPress(item)} />}
      ListHeaderComponent={<MainTitle title={i18n.t('NAVIGATION_INSTALLED_APPS')} />}
      refreshControl={refreshControl}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.rows}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      windowSize={7}
      removeClippedSubviews
    />
  )
})

interface GameProps {
  app: PartnerApp
  onPress: () => void
}

/**
 * Advance and playtime games share a card, which tells the two apart itself. A new campaign type
 * needs a case here, or its games end up as unknown.
 */
function InstalledGame({ app, onPress }: GameProps) {
  switch (app.campaignType) {
    case CAMPAIGN_TYPE_ADVANCE_PLUS:
      return <InstalledAdvancePlusAppCard partnerApp={app} onInformationClick={onPress} />
    case CAMPAIGN_TYPE_ADVANCE:
    case CAMPAIGN_TYPE_PLAYTIME:
      return <InstalledAppCard partnerApp={app} onPress={onPress} />
    default:
      return <UnknownGame campaignType={app.campaignType} />
  }
}

function UnknownGame({ campaignType }: Pick<PartnerApp, 'campaignType'>) {
  // Reported from an effect, because a render has to stay free of side effects.
  useEffect(() => reportError(`Unknown campaign type in InstalledList: ${campaignType}`))
  return null
}

const { sizes } = appTheme

const styles = StyleSheet.create({
  rows: { gap: sizes.spacing5, marginHorizontal: sizes.spacing4, paddingBottom: sizes.spacing5 },
})
