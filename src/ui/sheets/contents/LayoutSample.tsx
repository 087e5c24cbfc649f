/*
 * Makes three sheets whose content is a plain red block of a given height, with NO_OP events and a
 * button that does nothing.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { appTheme } from '@/core/theme/appTheme'
import { ButtonVariants } from '@/ui/kit'
import { BottomSheetVariants } from '../BottomSheetVariants'

/** Nobody asks for these: they show how the sheet takes a content of that height. */
const sample = (height: number) => () => (
  <BottomSheetVariants.InfoSmall
    backDropColor={appTheme.colors.primary}
    showEvent={QVEvents.NO_OP}
    contentComponent={<View style={{ width: 10, height, backgroundColor: 'red' }} />}
    buttonComponent={
      <ButtonVariants.FilledButton
        text="Button text"
        showEvent={QVEvents.NO_OP}
        clickEvent={QVEvents.NO_OP}
        onPress={() => {}}
      />
    }
  />
)

/**
 * The heights go from almost nothing to 800, which is more than a small phone's screen has, so the
 * last one shows how content that doesn't fit is handled.
 */
export const InfoSmall = sample(10)
export const InfoMedium = sample(300)
export const InfoLarge = sample(800)
