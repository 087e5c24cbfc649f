/*
 * Shows one payout amount as a card whose button asks a provider's store to pay it. The exported
 * cards each bind a provider's two events and its store call to the caller's texts, and one shared
 * card does the drawing, the logging and the check for an option. A press on the card goes to the
 * caller's `onPress`, while the button goes to the provider.
 */
import { StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import type { PayoutOption } from '@/core/payoutCatalogue'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { AppIcons, ButtonVariants, Icon, TextVariants, Touchable } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  onPress: () => void
  headerTitle: string
  bodyTitle: string
  bodyDesc: string
  /**
   * Dims the header and turns the filled button into a disabled text button. The card's own
   * `onPress` stays in place.
   */
  buttonDisabled?: boolean
  /**
   * What the button pays out. Without it the card is still drawn, but its button does nothing.
   */
  option?: PayoutOption
}

/**
 * What sets one provider's card apart from another's. A new provider needs these three and a small
 * wrapper like the two below.
 */
interface Provider {
  showEvent: InAppEvent
  clickEvent: InAppEvent
  /**
   * Gets the option from the button's press, so it is never called without one.
   */
  pay: (option: PayoutOption) => void
}

/**
 * The store call is wrapped in an arrow function so that the method keeps its store as `this`.
 */
export function PayoutOptionCardCoinBase(props: Props) {
  const { coinbasePayoutStore } = useDependencies()
  return (
    <PayoutOptionCard
      {...props}
      showEvent={QVEvents.PAYOUT_SELECT_COINBASE_CARD_SHOW}
      clickEvent={QVEvents.PAYOUT_SELECT_COINBASE_CARD_CLICK}
      pay={option => coinbasePayoutStore.performCoinbasePayout(option)}
    />
  )
}

export function PayoutOptionCardRevolut(props: Props) {
  const { revolutPayoutStore } = useDependencies()
  return (
    <PayoutOptionCard
      {...props}
      showEvent={QVEvents.PAYOUT_SELECT_REVOLUT_CARD_SHOW}
      clickEvent={QVEvents.PAYOUT_SELECT_REVOLUT_CARD_CLICK}
      pay={option => revolutPayoutStore.performRevolutPayout(option)}
    />
  )
}

/** One amount that the user can have, half as wide as the row. */
function PayoutOptionCard({
  onPress,
  headerTitle,
  bodyTitle,
  bodyDesc,
  buttonDisabled = false,
  option,
  showEvent,
  clickEvent,
  pay,
}: Props & Provider) {
  const { loggingStore } = useDependencies()
  // Tied to the layout of the card, not to its render, so the event tells of a card that has got a
  // place on the screen.
  const onLayout = useOnLayout(() => loggingStore.logInAppEvent(showEvent))
  // Both variants take the same props, so the button below is written once and only its look
  // depends on the state.
  const Button = buttonDisabled ? ButtonVariants.TextButton : ButtonVariants.FilledButton
  return (
    // It holds a button, and isn't one itself.
    <Touchable role="group" onPress={onPress} onLayout={onLayout} style={styles.card}>
      <View style={[styles.header, buttonDisabled && styles.dimmed]}>
        <TextVariants.HeadlineSmall
          text={headerTitle}
          style={{ color: buttonDisabled ? 'on-secondary-container' : 'on-primary', textAlign: 'center' }}
        />
      </View>
      <View style={styles.body}>
        <View style={styles.price}>
          <View style={styles.text}>
            <TextVariants.TitleLarge text={bodyTitle} numberOfLines={1} />
          </View>
          <Icon image={AppIcons.coinIconSvg} size={22} />
        </View>
        <TextVariants.BodySmall text={bodyDesc} numberOfLines={2} style={{ textAlign: 'center' }} />
        <Button
          text={i18n.t('CAROUSEL_BUTTON')}
          disabled={buttonDisabled}
          style={styles.button}
          showEvent={QVEvents.PAYOUT_SELECT_OPTION_BUTTON_SHOW}
          clickEvent={QVEvents.PAYOUT_SELECT_OPTION_BUTTON_CLICK}
          onPress={() => {
            // Comes before the logging, so the provider's click event stands only for presses that
            // lead to a payout request. The button's own click event is handed to the button and
            // doesn't depend on this check.
            if (!option) return
            loggingStore.logInAppEvent(clickEvent)
            pay(option)
          }}
        />
      </View>
    </Touchable>
  )
}

/**
 * The header's colour must not spill over the rounded corners, hence the hidden overflow. In the
 * price row only the text can shrink, so a long amount is cut off before it pushes the coin out.
 */
const styles = StyleSheet.create({
  card: {
    width: '50%',
    minHeight: 158,
    overflow: 'hidden',
    borderRadius: sizes.radius2,
    backgroundColor: colors.secondarySurface,
    elevation: 4,
  },
  header: { padding: sizes.spacing2, backgroundColor: colors.primary },
  dimmed: { opacity: 0.5, backgroundColor: colors.secondaryContainer },
  body: { flexGrow: 1, justifyContent: 'space-between', gap: sizes.spacing2, padding: sizes.spacing3 },
  price: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: sizes.spacing1 },
  text: { flexShrink: 1 },
  button: { height: 40 },
})
