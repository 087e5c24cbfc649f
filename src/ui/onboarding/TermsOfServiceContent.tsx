/*
 * Lays out the terms of service as a sheet's content: a heading, the text, and the buttons to
 * accept or decline. Only the text scrolls, so the buttons stay in view however long the
 * translation is. The component decides nothing itself; every press, on a button or on a link in
 * the text, goes to one of the four callbacks.
 */
import fileText from '@iconify-icons/ph/file-text-fill'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { brandAppConfig } from '@/core/brandAppConfig'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { ScrollViewWithIndicator } from '@/ui/kit/ScrollViewWithIndicator'
import { SheetSymbol } from '@/ui/sheets/SheetSymbol'
import { getAppName } from '@/util/brand'
import { withOpacity } from '@/util/colors'
import { TermsButtons } from './TermsButtons'

interface Props {
  onAccept: () => void
  /**
   * Handed to the buttons as their onReject.
   */
  onDecline: () => void
  /**
   * The link's address is only passed to the translated text; a press on it calls this, and
   * opening the policy is left to the caller.
   */
  onShowPrivacyPolicy: () => void
  onShowWithdrawalForm: () => void
}

/** All that the user agrees to. */
export function TermsOfServiceContent({ onAccept, onDecline, onShowPrivacyPolicy, onShowWithdrawalForm }: Props) {
  const { bottom } = useSafeAreaInsets()
  // Filled into the texts as a parameter, so that one translation serves every app name.
  const app = getAppName()
  // The source picks the analytics events of the buttons: accepting, for instance, reports
  // TOS_DETAILS_ACCEPT_BUTTON_CLICK. The bottom inset is added below the buttons and not to the
  // text, since they are the lowest part.
  return (
    <View style={styles.content}>
      <View style={styles.title}>
        <SheetSymbol image={fileText} />
        <TextVariants.TitleMedium role="heading" text={i18n.t('AGBS_SUBHEADER')} />
      </View>
      <ScrollViewWithIndicator
        flexibleIndicator={false}
        indicatorHeight={80}
        shouldIndicatorHide={false}
        scrollEventThrottle={100}
        style={styles.text}
        contentContainerStyle={styles.paragraphs}
        scrollIndicatorContainerStyle={styles.track}
        scrollIndicatorStyle={styles.indicator}
      >
        <TextVariants.TitleSmall text={i18n.t('REGISTER_AGBS_DATA_USAGE')} style={LEFT} />
        <TextVariants.BodySmall text={i18n.t('AGBS_DESCRIPTION', { app })} />
        <TextVariants.BodySmallWithHighlight
          textBefore="-"
          textHighlight={i18n.t('AGBS_DATA_USER_HEADER')}
          textAfter={i18n.t('AGBS_DATA_USER_DESCRIPTION')}
        />
        <TextVariants.BodySmallWithHighlight
          textBefore="-"
          textHighlight={i18n.t('AGBS_DATA_APPS_HEADER')}
          textAfter={i18n.t('AGBS_DATA_APPS_DESCRIPTION')}
        />
        <TextVariants.TitleSmall text={i18n.t('AGBS_ADJOE')} style={LEFT} />
        <TextVariants.TitleSmall text={i18n.t('AGBS_SUBHEADER')} style={LEFT} />
        <TextVariants.BodySmallWithLink
          textBefore={i18n.t('AGBS_HINT_TEXT_0', { app })}
          textHighlight={i18n.t('AGBS_HINT_TEXT_1', { link: brandAppConfig.privacyLink })}
          textAfter={i18n.t('AGBS_HINT_TEXT_2', { app })}
          onPressLink={onShowPrivacyPolicy}
        />
        <TextVariants.BodySmallWithLink
          textBefore={i18n.t('AGBS_CANCELLATION_TEXT_0')}
          textHighlight={i18n.t('AGBS_CANCELLATION_TEXT_1')}
          textAfter={i18n.t('AGBS_CANCELLATION_TEXT_2')}
          onPressLink={onShowWithdrawalForm}
        />
      </ScrollViewWithIndicator>
      <View style={{ paddingBottom: bottom }}>
        <TermsButtons source="TOS_DETAILS" onAccept={onAccept} onReject={onDecline} />
      </View>
    </View>
  )
}

const { colors, sizes } = appTheme
/**
 * `as const` keeps 'left' a literal type; as a plain string it wouldn't fit textAlign.
 */
const LEFT = { textAlign: 'left' } as const

/**
 * The text's flex of 1 gives it the height that title and buttons leave over. The track is the
 * indicator's own colour at a fifth of its opacity, so the two stay matched if the theme changes.
 * The paragraphs' end padding follows the reading direction.
 */
const styles = StyleSheet.create({
  // As high as the sheet: only the text scrolls.
  content: { flexGrow: 1, flexBasis: 0, gap: sizes.spacing5, paddingHorizontal: sizes.spacing6 },
  title: { alignItems: 'center', gap: sizes.spacing3, paddingTop: sizes.spacing3 },
  text: { flex: 1 },
  paragraphs: { gap: sizes.spacing3, paddingEnd: sizes.spacing4 },
  track: { width: 4, backgroundColor: withOpacity(colors.onPrimarySurface, 0.2) },
  indicator: { width: 4, backgroundColor: colors.onPrimarySurface },
})
