/*
 * Decides which form of the welcome gift to show, if any, and draws it. WelcomeGift reads the
 * stores and picks between nothing, a shimmering placeholder, a direct claim and a teaser that
 * opens a bottom sheet. The visible forms share the private Gift layout, so the placeholder takes
 * its shape from the same markup as the real card. The order of the early returns matters: a
 * received bonus is ruled out before loading is considered.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, Mark, Pictures, ShimmerView } from '@/ui/kit'
import { groupDigits } from '@/util/numbers'
import { useWelcomeCoins } from '../useWelcomeCoins'
import { PromptRow } from './PromptRow'
import { useIsOfferwallLoading } from './useIsOfferwallLoading'

interface GiftProps {
  coins: number
  /**
   * Matters to the direct claim; the teaser leaves it out because it merely opens a sheet.
   */
  disabled?: boolean
  onPress: () => void
}

/** The welcome bonus, until the user has it: whoever plays a partner game can claim it. */
export const WelcomeGift = observer(() => {
  const { bottomSheetStore, installedAppsStore, offerWallStore } = useDependencies()
  const [configStore] = useDependency('VXConfigStore')
  const isLoading = useIsOfferwallLoading()
  const coins = useWelcomeCoins()
  // Comes before the loading check, so a user who has the bonus sees no placeholder during a
  // reload.
  if (offerWallStore.isWelcomeBonusReceived) return null
  // Nothing is promised before it is known, but it has its place: what follows would jump.
  if (coins === 0 ? isLoading || configStore?.isLoading : isLoading && !offerWallStore.loadedWelcomeBonus) {
    // With 0 coins this is reached while the offerwall or the config loads. With 500 coins it is
    // reached while the offerwall loads and loadedWelcomeBonus is still falsy; once that is set, a
    // reload leaves the gift in place.
    return <GiftPlaceholder />
  }
  // Loading is over here, so 0 means there is no amount to offer and the space is given up.
  if (coins === 0) return null
  // One installed partner app is enough for the direct request, which disables its button while it
  // runs. With an empty list the press opens the sheet that explains the claim.
  return installedAppsStore.installedApps.length > 0 ? (
    <WelcomeGiftComponent
      coins={coins}
      disabled={offerWallStore.isRequestingWelcomeBonus}
      onPress={() => offerWallStore.requestWelcomeBonus()}
    />
  ) : (
    <ClaimGiftComponent
      coins={coins}
      onPress={() => bottomSheetStore.setBottomSheetContent(BottomSheetContentState.CLAIM_WELCOME_GIFT)}
    />
  )
})

/**
 * Takes plain props and reads no store, so it can be rendered on its own with any amount.
 */
export function WelcomeGiftComponent({ coins, disabled, onPress }: GiftProps) {
  return (
    <Gift
      title={i18n.t('VANTREL_DISCOVER_WELCOME_GIFT_TITLE')}
      text={i18n.t('VANTREL_DISCOVER_WELCOME_GIFT_SUBTITLE', { coins: groupDigits(coins) })}
      button={i18n.t('VANTREL_DISCOVER_WELCOME_GIFT_BUTTON')}
      showEvent={QVEvents.WELCOME_BONUS_CLAIM_BUTTON_SHOW}
      clickEvent={QVEvents.WELCOME_BONUS_CLAIM_BUTTON_CLICK}
      disabled={disabled}
      onPress={onPress}
    />
  )
}

/**
 * Differs from the direct claim in its texts and in its events, which keep teaser presses apart
 * from claims in analytics.
 */
export function ClaimGiftComponent({ coins, onPress }: GiftProps) {
  return (
    <Gift
      title={i18n.t('VANTREL_DISCOVER_CLAIM_GIFT_TITLE')}
      text={i18n.t('VANTREL_DISCOVER_CLAIM_GIFT_SUBTITLE', { coins: groupDigits(coins) })}
      button={i18n.t('VANTREL_DISCOVER_CLAIM_GIFT_BUTTON')}
      showEvent={QVEvents.WELCOME_BONUS_TEASER_CONFIRM_BUTTON_SHOW}
      clickEvent={QVEvents.WELCOME_BONUS_TEASER_CONFIRM_BUTTON_CLICK}
      onPress={onPress}
    />
  )
}

/**
 * The 100 coins are filler that gives the text a realistic length. NO_OP events keep the
 * placeholder from being counted as a teaser, and there is no onPress to run.
 */
const GiftPlaceholder = () => (
  <ShimmerView isLoading>
    <View>
      <Gift
        title={i18n.t('VANTREL_DISCOVER_CLAIM_GIFT_TITLE')}
        text={i18n.t('VANTREL_DISCOVER_CLAIM_GIFT_SUBTITLE', { coins: 100 })}
        button={i18n.t('VANTREL_DISCOVER_CLAIM_GIFT_BUTTON')}
        showEvent={QVEvents.NO_OP}
        clickEvent={QVEvents.NO_OP}
      />
    </View>
  </ShimmerView>
)

/**
 * Derived from the button itself, so a change to its props shows up here as a type error.
 */
type ButtonProps = Parameters<typeof ButtonVariants.FilledButton>[0]

/**
 * Everything besides the three texts is collected in action and spread onto the button first; the
 * text, variant and style set after it win. The leaf is rendered before the row, so it lies behind
 * the words.
 */
function Gift({
  title,
  text,
  button,
  ...action
}: { title: string; text: string; button: string } & Pick<
  ButtonProps,
  'showEvent' | 'clickEvent' | 'disabled' | 'onPress'
>) {
  return (
    <View style={styles.card}>
      <View aria-hidden style={styles.leaf}>
        <Icon image={Mark} size={136} color={colors.primary20} />
      </View>
      <PromptRow
        picture={Pictures.gift}
        pictureSize={52}
        title={title}
        text={text}
        button={
          <ButtonVariants.FilledButton {...action} text={button} textVariant="titleMedium" style={styles.button} />
        }
      />
    </View>
  )
}

/**
 * Declared below the components that use it, which works because they read it while rendering and
 * not while the module loads.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    padding: sizes.spacing3,
    paddingStart: 14,
    borderRadius: sizes.radius4,
    backgroundColor: colors.primary0,
    overflow: 'hidden',
  },
  leaf: { position: 'absolute', left: -46, top: -30 },
  button: { height: 48, paddingHorizontal: sizes.spacing5 },
})
