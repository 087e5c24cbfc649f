/*
 * Puts two sheets between the survey card and the surveys, both built by one function from a step
 * name, a picture, a label and a way onward. Continuing on the first swaps in the second, and
 * continuing there closes the sheet and asks for the surveys. The other button on either one
 * closes the sheet and scrolls the list of games to the top. Control passes only through the
 * stores, so the sheets know nothing of the screen beneath.
 */
import gameController from '@iconify-icons/ph/game-controller-fill'
import shieldWarning from '@iconify-icons/ph/shield-warning-fill'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { type Dependencies, useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { SheetMessage } from '@/ui/sheets/SheetMessage'
import { SheetSymbol } from '@/ui/sheets/SheetSymbol'
import { sheetContent } from '@/ui/sheets/sheetContent'

/**
 * What differs between the two sheets. A further step would also need five events and two texts
 * whose names contain its step.
 */
interface Disclaimer {
  /** How the names of its events end. */
  step: 'FIRST' | 'SECOND'
  picture: Picture
  /**
   * The label of the button that turns back; the one that continues reads the same on both sheets.
   */
  backToGames: TranslationKey
  /**
   * Gets the stores handed in, because the sheets are defined when the module loads, where no hook
   * can be called.
   */
  goOn: (stores: Dependencies) => void
}

/** One step on the way to the surveys. The large button turns back to the games. */
const disclaimer = ({ step, picture, backToGames, goOn }: Disclaimer) =>
  sheetContent(() => {
    // Read while rendering, as hooks must be, and kept for the press handlers.
    const stores = useDependencies()
    return (
      <BottomSheetVariants.InfoSmall
        showEvent={QVEvents[`SURVEY_DISCLAIMER_${step}_BOTTOMSHEET_SHOW`]}
        backDropColor={appTheme.colors.primary}
        iconComponent={<SheetSymbol image={picture} />}
        contentComponent={
          <SheetMessage title={i18n.t(`SURVEY_BS_TITLE_${step}`)} text={i18n.t(`SURVEY_BS_DESC_${step}`)} />
        }
        buttonComponent={
          <>
            <ButtonVariants.FilledButton
              text={i18n.t(backToGames)}
              textVariant="titleMedium"
              showEvent={QVEvents[`SURVEY_DISCLAIMER_${step}_REJECT_BUTTON_SHOW`]}
              clickEvent={QVEvents[`SURVEY_DISCLAIMER_${step}_REJECT_BUTTON_CLICK`]}
              onPress={() => showList(stores)}
            />
            <ButtonVariants.TextButton
              text={i18n.t('BUTTON_CONTINUE')}
              showEvent={QVEvents[`SURVEY_DISCLAIMER_${step}_CONFIRM_BUTTON_SHOW`]}
              clickEvent={QVEvents[`SURVEY_DISCLAIMER_${step}_CONFIRM_BUTTON_CLICK`]}
              onPress={() => goOn(stores)}
            />
          </>
        }
      />
    )
  })

/**
 * Ends either sheet. It leaves the survey flag alone, so turning back never asks for the surveys.
 */
function showList({ bottomSheetStore, offerWallStore }: Dependencies) {
  bottomSheetStore.collapse()
  offerWallStore.setScrollToTop(true)
}

/** Warns of what surveys do with the user's answers. */
export const SurveyFirst = disclaimer({
  step: 'FIRST',
  picture: shieldWarning,
  backToGames: 'SURVEY_EARN_MORE',
  // Replaces the content without collapsing, so the sheet stays open for the second step.
  goOn: ({ bottomSheetStore }) => bottomSheetStore.setBottomSheetContent(BottomSheetContentState.SURVEY_SECOND),
})

/** Says that games pay more. */
export const SurveySecond = disclaimer({
  step: 'SECOND',
  picture: gameController,
  backToGames: 'SURVEY_SHOW_ME',
  // Accepting also closes the sheet and scrolls up, just as turning back does; the flag is the
  // only difference.
  goOn: stores => {
    showList(stores)
    stores.offerWallStore.setShowBitlabSurvey(true)
  },
})
