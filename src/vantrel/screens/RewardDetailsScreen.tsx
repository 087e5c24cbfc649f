/*
 * Shows one reward with its description and conditions, and a button that cashes it out. The hook
 * supplies the reward and the two press handlers, while the wallet decides whether the button can
 * be used. The payout store holds whether a payout is running and whether the PayPal login is
 * open, so the screen follows it as an observer. After a login, the chosen option goes to the
 * PayPal store.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { AppBarVariants, ButtonVariants, CoinCounterVariants, Spinner, TextVariants } from '@/ui/kit'
import type { DrawingProps } from '@/ui/kit/AppIcons'
import { PayoutPaypalLoginDialog } from '@/ui/payout/PayoutPaypalLoginDialog'
import { ROUTES } from '@/util/navigation/routes'
import { RewardTicket } from '../components/rewards/RewardTicket'
import { useReward } from './useReward'

/** One reward, and the button that pays it out. */
export const RewardDetailsScreen = observer(() => {
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const { corePayoutStore, paypalStore, walletStore } = useDependencies()
  // beginPress is tied to the finger going down and cashOut to the finished press, so the first
  // runs before the second.
  const { category, option, beginPress, cashOut } = useReward()
  // An unknown balance counts as enough, so the button doesn't claim a lack of coins before the
  // wallet is loaded. Once it is known, an equal amount suffices: 2400 coins pay for 2400 units
  // but not for 3000.
  const isAffordable = !walletStore.isBalanceKnown || walletStore.balance >= (option?.units ?? 0)
  useScreenLogging(QVEvents.PAYOUT_PAYPAL_SCREEN_SHOW)

  // The ticket and the button share isAffordable, so they can't disagree. The button stays outside
  // the scroll view and adds the safe area's inset to its padding. The login dialog remains
  // mounted, and the store alone opens and closes it.
  return (
    <View style={styles.screen}>
      <AppBarVariants.SecondaryWithWallet
        titleText={category.provider}
        backgroundColor={colors.primarySurface}
        coinCounterComponent={<CoinCounterVariants.Filled onPress={() => navigation.navigate(ROUTES.WALLET)} />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <RewardTicket option={option} category={category} isAffordable={isAffordable} />
        <Paragraph title={i18n.t('VANTREL_REWARD_DESCRIPTION')} text={category.description} />
        {Boolean(option.conditions) && <Paragraph title={i18n.t('VANTREL_REWARD_TOS')} text={option.conditions} />}
      </ScrollView>
      <View style={[styles.button, { paddingBottom: bottom + sizes.spacing2 }]}>
        <ButtonVariants.FilledButton
          text={i18n.t(isAffordable ? 'VANTREL_REWARD_BUTTON_CASH_OUT' : 'VANTREL_REWARD_BUTTON_INSUFFICIENT')}
          textVariant="titleMedium"
          disabled={!isAffordable}
          image={corePayoutStore.isPayoutRunning ? Waiting : undefined}
          showEvent={QVEvents.PAYOUT_PAYPAL_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.PAYOUT_PAYPAL_CONFIRM_BUTTON_CLICK}
          onPressIn={beginPress}
          onPress={cashOut}
        />
      </View>
      <PayoutPaypalLoginDialog
        useBottomSheet
        visible={corePayoutStore.payPalLoginDialogVisible}
        setVisible={corePayoutStore.setPayoutPayPalLoginDialogVisible}
        headers={corePayoutStore.headers}
        category={category}
        onSuccess={() => paypalStore.onPaypalLoginSuccess(option)}
      />
    </View>
  )
})

/**
 * Without a text the title still shows. Boolean() matters for an empty string, which && would
 * otherwise leave as a bare string inside a View, where React Native expects text to sit in a
 * Text.
 */
const Paragraph = ({ title, text }: { title: string; text?: string }) => (
  <View style={styles.paragraph}>
    <TextVariants.TitleMedium role="heading" text={title} style={{ textAlign: 'left' }} />
    {Boolean(text) && <TextVariants.BodyMedium text={text} style={{ color: 'tertiary-90' }} />}
  </View>
)

/**
 * Takes the place of the button's picture during a payout, in the size and colour that a picture
 * would get. Defined outside the screen, it stays the same component between renders, so the
 * spinner isn't mounted anew each time.
 */
const Waiting = ({ width, color }: DrawingProps) => <Spinner size={width} color={color} />

/**
 * Read by the style sheet right below, so the order of the two matters; the components above use
 * it later, when they render.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: sizes.spacing6, padding: sizes.spacing4, paddingTop: sizes.spacing2 },
  paragraph: { gap: 6 },
  button: { paddingTop: sizes.spacing3, paddingHorizontal: sizes.spacing4 },
})
