/*
 * Shows the button variants in typical states, grouped under titles: main and small actions,
 * pictures, and labels too long for one line. All of them share the same events and an empty press
 * handler, so the examples differ only in look.
 */
import caretLeft from '@iconify-icons/ph/caret-left-bold'
import lightning from '@iconify-icons/ph/lightning-fill'
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { AppIcons } from '../AppIcons'
import { ButtonVariants as Button } from './ButtonVariants'

/**
 * Spread into each button because `ButtonProps` requires both events. Which events they are
 * doesn't matter here.
 */
const events = {
  showEvent: QVEvents.NAVIGATE_BACK_BUTTON_SHOW,
  clickEvent: QVEvents.NAVIGATE_BACK_BUTTON_CLICK,
  // Not to be left out: without a handler `ButtonBase` falls back to one that reports an error on
  // each press.
  onPress: () => {},
}

const column = { gap: 12 }
/**
 * `as const` keeps 'row' and 'wrap' as literal types; widened to `string` they would not fit the
 * style of a `View`.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const

/**
 * The values are functions, so nothing is drawn until one is called. The claim button stands on a
 * coloured ground because it is meant for such bars. The long German labels show what `ButtonBase`
 * does with its fixed height: at most two lines, at a font size that ignores the phone's setting.
 */
export const examples = {
  'Main actions': () => (
    <View style={column}>
      <Button.FilledButton text="Play now" textVariant="titleMedium" {...events} />
      <Button.FilledButton text="Insufficient Coins" textVariant="titleMedium" disabled {...events} />
      <Button.FilledErrorButton text="Ok" textVariant="titleMedium" {...events} />
      <Button.FilledYellowButton text="Get my cashback" textVariant="titleMedium" {...events} />
      <Button.FilledGreenButton text="Activate" image={lightning} textVariant="titleMedium" {...events} />
      <Button.OutlinedButton text="Not now" {...events} />
      <Button.OutlinedButton text="Not now" disabled {...events} />
      <Button.TextButton text="Why did this happen?" {...events} />
      <Button.TextButton text="Why did this happen?" disabled {...events} />
    </View>
  ),
  'Small actions': () => (
    <View style={row}>
      <Button.FilledPrimaryButtonWithShadow text="Grant" {...events} />
      <Button.FilledSecondaryButton text="Activate" {...events} />
      <View style={{ padding: 4, borderRadius: 24, backgroundColor: '#CEAAFF' }}>
        <Button.FilledPrimaryContainerButton text="Claim" style={{ height: 40 }} {...events} />
      </View>
      <Button.FilledPrimaryContainerButton text="Claim" style={{ height: 40 }} disabled {...events} />
      <Button.NarrowTextButton text="Show less" {...events} />
      <Button.UnderlinedTextButton text="Skip" textColor="#fff" {...events} />
      <Button.IconButton text="Back" image={caretLeft} {...events} />
      <Button.FabButton text="Boost" image={lightning} {...events} />
    </View>
  ),
  'With pictures': () => (
    <View style={column}>
      <Button.FilledButtonWithImage text="Collect" image={AppIcons.coinIconSvg} isImageLeft={false} {...events} />
      <Button.OutlinedButtonWithImage text="Collect" image={AppIcons.coinIconSvg} {...events} />
    </View>
  ),
  'Long words': () => (
    <View style={column}>
      <Button.FilledButton
        text="Nutzungsdatenzugriff in den Einstellungen erlauben"
        textVariant="titleMedium"
        {...events}
      />
      <Button.OutlinedButton text="Nutzungsdatenzugriff in den Einstellungen später erlauben" {...events} />
    </View>
  ),
}
