/*
 * Provides the two lower halves a game card can have. They take the same props, so the list item
 * can swap one for the other. Both show the name, the details handed in by the caller, and a way
 * to play and to read more; they differ in which of the two buttons stands out. The first logs
 * fixed play events, the second derives its events from the game's campaign type.
 */
import arrowRight from '@iconify-icons/ph/arrow-right-bold'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { ButtonVariants, TextVariants } from '@/ui/kit'
import {
  getConfirmButtonEventFromCampaignType,
  getNavigateButtonEventFromCampaignType,
} from '@/util/analytics/campaignEvents'

interface Props {
  /**
   * Just its name and its campaign type are read here. What it pays comes in ready-made through
   * the details.
   */
  app: PartnerApp
  /** What the game pays. */
  details: ReactNode
  /**
   * The list item passes the function that it also gives to the card, so the button and the
   * picture do the same.
   */
  onPressCard: () => void
  /**
   * The buttons lie inside the pressable card, yet a press on this one must not start the game
   * too.
   */
  onPressDetails: () => void
}

/**
 * The details button carries empty events, as the game list logs that press in its own handler. A
 * real click event here would count it a second time.
 */
export const CardBottomView = ({ app, details, onPressCard, onPressDetails }: Props) => (
  <View style={styles.content}>
    <View style={styles.row}>
      <Name app={app} />
      <ButtonVariants.NarrowTextButton
        text={i18n.t('DEATILS')}
        image={arrowRight}
        isImageLeft={false}
        showEvent={QVEvents.NO_OP}
        clickEvent={QVEvents.NO_OP}
        onPress={onPressDetails}
      />
    </View>
    <View style={styles.details}>{details}</View>
    <ButtonVariants.FilledButton
      text={i18n.t('APP_CARD_PLAY_BUTTON')}
      style={styles.button}
      showEvent={QVEvents.PLAY_APP_OFFER_WALL_CONFIRM_BUTTON_SHOW}
      clickEvent={QVEvents.PLAY_APP_OFFER_WALL_CONFIRM_BUTTON_CLICK}
      onPress={onPressCard}
    />
  </View>
)

/** For games with time multipliers: what they pay needs an explanation, so the details have a real button. */
export const UnifiedCardBottomView = ({ app, details, onPressCard, onPressDetails }: Props) => (
  <View style={styles.content}>
    <View style={styles.row}>
      <Name app={app} />
    </View>
    <View style={styles.details}>{details}</View>
    <View style={styles.row}>
      <View style={styles.half}>
        <ButtonVariants.OutlinedButton
          text={i18n.t('APP_CARD_PLAY_BUTTON')}
          style={styles.button}
          showEvent={getConfirmButtonEventFromCampaignType(app.campaignType, true, 'show')}
          clickEvent={getConfirmButtonEventFromCampaignType(app.campaignType, true, 'click')}
          onPress={onPressCard}
        />
      </View>
      <View style={styles.half}>
        <ButtonVariants.FilledButton
          text={i18n.t('UNIFIED_PLAYTIME_REWARD_DETAILS')}
          style={styles.button}
          showEvent={getNavigateButtonEventFromCampaignType(app.campaignType, true, 'show')}
          clickEvent={getNavigateButtonEventFromCampaignType(app.campaignType, true, 'click')}
          onPress={onPressDetails}
        />
      </View>
    </View>
  </View>
)

/**
 * Takes the width that the button beside it leaves over. A long name is cut off after one line
 * instead of pushing the button out.
 */
const Name = ({ app }: Pick<Props, 'app'>) => (
  <View style={styles.name}>
    <TextVariants.TitleMedium
      text={app.name}
      numberOfLines={1}
      style={{ color: 'on-secondary-surface', textAlign: 'left' }}
    />
  </View>
)

const { sizes } = appTheme

/**
 * The halves grow equally, so both buttons are equally wide whatever their texts. The fixed height
 * keeps the filled and the outlined one level.
 */
const styles = StyleSheet.create({
  content: { padding: sizes.spacing3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  name: { flex: 1 },
  details: { marginTop: sizes.spacing2, marginBottom: sizes.spacing3, marginHorizontal: sizes.spacing3 },
  half: { flex: 1 },
  button: { height: 44, paddingHorizontal: sizes.spacing2 },
})
