/*
 * Loads the games that the user played most over the past year and shows them as a step of the
 * onboarding. A spinner stands in until the load ends; then the words below the list depend on
 * whether games were found, none were found, or the load didn't succeed. The last case offers a
 * retry, which runs the same load again. The button ends the onboarding by opening the main
 * screen.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { ButtonVariants, Spinner, TextVariants } from '@/ui/kit'
import { FadeOut } from '@/ui/kit/FadeOut'
import { RetryCard } from '@/ui/kit/RetryCard'
import { Entrance } from '@/ui/onboarding/Entrance'
import { OnboardingPage } from '@/ui/onboarding/OnboardingPage'
import { Confetti } from '@/ui/sheets/Confetti'
import { addYears } from '@/util/dates'
import { ROUTES } from '@/util/navigation/routes'
import { PreviewPlaceholderItem, PreviewScreenListItem } from '../components/gridItems'
import { PreviewList } from '../components/PreviewList'

/** Shows that the app knows what the user plays, before they see what it pays. */
export const GamesPreviewScreen = observer(() => {
  const navigation = useNavigation()
  const [usageStore] = useDependency('VXUsageStore')
  // Starts as true, because the effect runs after the first render. With false, that render would
  // already show the retry card.
  const [isLoading, setIsLoading] = useState(true)
  const { top } = useSafeAreaInsets()
  useScreenLogging(QVEvents.GAMES_PREVIEW_SCREEN_SHOW, isLoading)
  // Serves the first load and the retry card alike. Setting the flag again brings back the spinner
  // during a retry. Without a usage store there is nothing to wait for, and the retry card
  // follows.
  const load = useLatest(async () => {
    setIsLoading(true)
    // The period begins a year before now: on 8 May 2024 it would start on 8 May 2023.
    await usageStore?.loadAllTopApps(addYears(new Date(), -1))
    setIsLoading(false)
  })
  // void drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void load(), [load])

  if (isLoading) {
    return (
      <View style={styles.loading}>
        <Spinner size={48} color={colors.primary} />
      </View>
    )
  }
  // The list gets a plain copy of the store's array. Copying during the render reads its items, so
  // the observer follows later changes to them.
  const games = usageStore?.topUsedGamesForAll.slice() ?? []
  // Tells an empty answer from a missing one: both leave the list empty, but only the first may be
  // called no games.
  const hasLoaded = usageStore?.hasLoaded('allTopGames')
  // Confetti and the words for found games depend on the same count, so they appear together. The
  // button resets the navigation to a single route, so going back from the main screen doesn't
  // lead here again.
  return (
    <OnboardingPage
      header={
        <Entrance style={[styles.games, { paddingTop: top }]}>
          <PreviewList
            data={games}
            ListItem={PreviewScreenListItem}
            PlaceHolderView={PreviewPlaceholderItem}
            placeHolderType="preview"
            isLoading={false}
          />
          <FadeOut style={{ bottom: 0 }} />
          {games.length > 0 && <Confetti />}
        </Entrance>
      }
      footer={
        <ButtonVariants.FilledButton
          text={i18n.t('VANTREL_BUTTON_GOT_IT')}
          textVariant="titleMedium"
          showEvent={QVEvents.GAMES_PREVIEW_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.GAMES_PREVIEW_CONFIRM_BUTTON_CLICK}
          onPress={() => navigation.reset({ routes: [{ name: ROUTES.MAIN }] })}
        />
      }
    >
      <Entrance delay={100} style={styles.words}>
        {games.length > 0 ? <GamesFound /> : hasLoaded ? <NoGamesFound /> : <RetryCard onPress={load} />}
      </Entrance>
    </OnboardingPage>
  )
})

/**
 * Used only when the list above has at least one game.
 */
const GamesFound = () => (
  <>
    <TextVariants.HeadlineSmall text={i18n.t('VANTREL_PREVIEW_TITLE')} style={{ textAlign: 'center' }} />
    <TextVariants.BodyLarge bulletPoint="•" text={i18n.t('VANTREL_PREVIEW_DESC_1')} />
    <TextVariants.BodyLarge bulletPoint="•" text={i18n.t('VANTREL_PREVIEW_DESC_2')} />
    <TextVariants.BodyLarge bulletPoint="•" text={i18n.t('VANTREL_PREVIEW_DESC_3')} />
  </>
)

/**
 * Shown after a load that succeeded with an empty result, so it offers no retry.
 */
const NoGamesFound = () => (
  <>
    <TextVariants.HeadlineSmall text={i18n.t('VANTREL_PREVIEW_NO_GAMES_TITLE')} style={{ textAlign: 'center' }} />
    <TextVariants.BodyLarge text={`• ${i18n.t('VANTREL_PREVIEW_NO_GAMES_DESC')}`} style={{ textAlign: 'center' }} />
  </>
)

/**
 * Has to stay above the style sheet, which reads both values as soon as the module is evaluated.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primarySurface },
  // All the room that the words leave.
  games: { flex: 9, paddingHorizontal: sizes.spacing4 },
  words: { gap: sizes.spacing2 },
})
