/*
 * Frames the tab with an app bar, whose coin counter leads to the wallet, and puts the given
 * content below it. Without content, blocks for the filter chips, a title and three rows shimmer
 * in its place. `LoadingRows` is exported, so a section can show the same rows by itself.
 */
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { AppBarVariants, CardShimmerView, CoinCounterVariants } from '@/ui/kit'
import { ROUTES } from '@/util/navigation/routes'

/** The "Games" tab. Without content, which may come later than the tab, it shows blocks of the coming shape. */
export function DashboardPage({ children = <Placeholders /> }: { children?: ReactNode }) {
  // The default content stands in only for undefined. A caller that passes null gets an empty page
  // below the bar.
  const navigation = useNavigation()
  return (
    <View style={styles.screen}>
      <AppBarVariants.MainTitle
        titleText={i18n.t('VANTREL_GAMES')}
        backgroundColor={appTheme.colors.primarySurface}
        coinCounterComponent={<CoinCounterVariants.Filled onPress={() => navigation.navigate(ROUTES.WALLET)} />}
      />
      {children}
    </View>
  )
}

const Placeholders = () => (
  <View style={styles.placeholders}>
    <CardShimmerView isLoading style={styles.chips} />
    <CardShimmerView isLoading style={styles.title} />
    <LoadingRows />
  </View>
)

/** Stand for the games of a section. */
export const LoadingRows = () => (
  <View style={styles.rows}>
    {[0, 1, 2].map(index => (
      <CardShimmerView key={index} isLoading style={styles.row} />
    ))}
  </View>
)

/**
 * Needed by `styles` as soon as the module loads. The components above read `styles` only when
 * they render, so they may come first.
 */
const { sizes } = appTheme

const styles = StyleSheet.create({
  screen: { flex: 1 },
  placeholders: { paddingTop: sizes.spacing1, paddingHorizontal: sizes.spacing4 },
  chips: { height: 40, borderRadius: sizes.radius5 },
  title: { width: 140, height: 28, marginTop: sizes.spacing5, marginBottom: sizes.spacing3 },
  rows: { gap: sizes.spacing4 },
  row: { height: 80, borderRadius: sizes.radius3 },
})
