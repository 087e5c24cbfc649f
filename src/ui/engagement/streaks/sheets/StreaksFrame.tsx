/*
 * Gives the sheets for unlocked streaks their common shell: a fire symbol, the caller's content,
 * highlighted closing lines and a button to the streaks. It asks for the offerwall games when it
 * mounts and derives the recommended ones from the stores at each render. That one array goes to
 * both children and buttonText, which are functions for this reason. As an observer it draws again
 * when the games arrive.
 */
import fire from '@iconify-icons/ph/fire-fill'
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { ButtonVariants, Spacer, TextVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { SheetSymbol } from '@/ui/sheets/SheetSymbol'
import { splitHighlightTranslation } from '@/util/texts'

interface Props {
  /**
   * Tells the sheets apart in analytics: the button's own two events are fixed below and shared by
   * them.
   */
  showEvent: InAppEvent
  /** What streaks can pay, in two lines. */
  closingLines: string[]
  /**
   * Called during render, so the label can follow the list, as when it changes once no recommended
   * game is left.
   */
  buttonText: (recommended: PartnerApp[]) => string
  /** Gets the games that fill the list up. */
  children: (recommended: PartnerApp[]) => ReactNode
}

const { customYellow } = appTheme.colors

/** What the sheets of unlocked streaks have in common. */
export const StreaksFrame = observer(({ showEvent, closingLines, buttonText, children }: Props) => {
  const { streakStore, offerWallStore, bottomSheetStore } = useDependencies()
  const { openStreaks } = useStreaks()
  const navigation = useNavigation()
  // Derived at each render and not kept in state, so it can't lag behind the streaks or the games.
  const recommended = streakStore.getRecommendedAppsToShow(offerWallStore.allApps)

  // Runs after the first render, so the sheet appears at once with the games already in the store.
  // The store is the only dependency, so later renders don't fetch again.
  useEffect(() => {
    offerWallStore.fetchOfferwallApps()
  }, [offerWallStore])

  return (
    <BottomSheetVariants.InfoSmall
      showEvent={showEvent}
      backDropColor={customYellow}
      iconComponent={<SheetSymbol image={fire} color={customYellow} />}
      contentComponent={
        <View style={styles.content}>
          {children(recommended)}
          <Spacer size={appTheme.sizes.spacing4} />
          {closingLines.map(line => {
            // Each line is also its own React key, so the closing lines must differ from one
            // another.
            const [textBefore, text, textAfter] = splitHighlightTranslation(line)
            return (
              <TextVariants.BodyMedium
                key={line}
                {...{ textBefore, text, textAfter }}
                style={{ textAlign: 'center' }}
                highlightStyle={{ color: 'promo4Container' }}
              />
            )
          })}
        </View>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={buttonText(recommended)}
          textVariant="titleMedium"
          color={customYellow}
          showEvent={QVEvents.NO_STREAKS_BOTTOMSHEET_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.NO_STREAKS_BOTTOMSHEET_CONFIRM_BUTTON_CLICK}
          onPress={() => {
            // The button leads to the streaks whatever its label says, even where that is only a
            // word of praise.
            openStreaks(navigation)
            bottomSheetStore.collapse()
          }}
        />
      }
    />
  )
})

const styles = StyleSheet.create({
  content: { width: '100%', alignItems: 'center' },
})
