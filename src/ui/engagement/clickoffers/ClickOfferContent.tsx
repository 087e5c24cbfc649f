/*
 * Draws the body of an offer: cover picture, reward line and the long description as HTML. The
 * coin amount, the cash text and the decorated description come from the conversion helpers, so
 * this component only lays them out. The description is the part that scrolls; picture and reward
 * stay in place above it.
 */
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { type ClickOffer, ClickOfferStatus } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, Divider, Icon, ImageViewWithLoader, Spacer, TextVariants } from '@/ui/kit'
import { ScrollViewWithIndicator } from '@/ui/kit/ScrollViewWithIndicator'
import { getHeightForAspectRatio } from '@/util/layout'
import { HtmlView } from './HtmlView'
import { formatRewardCoins, useCoinsToRewardConversion } from './useCoinsToRewardConversion'

interface Props {
  clickOffer?: ClickOffer | null
  style?: StyleProp<ViewStyle>
}

const { colors, sizes } = appTheme

/** What an offer is about, and what it pays. */
export const ClickOfferContent = observer(({ clickOffer, style }: Props) => {
  const { formattedRewardAmount, decorateText } = useCoinsToRewardConversion()
  const width = useWindowDimensions().width - 2 * sizes.spacing4
  // Stands below the hooks because React needs the same hooks in the same order at every render,
  // also when an offer arrives or becomes DONE while this is mounted.
  if (!clickOffer || clickOffer.status === ClickOfferStatus.DONE) return null
  // If this is empty, the !!cash below yields false, which draws nothing; a bare empty string
  // inside a View can make React Native fail.
  const cash = formattedRewardAmount(clickOffer)

  return (
    <View style={[styles.area, style]}>
      <ImageViewWithLoader
        url={clickOffer.campaignCoverImage}
        width={width}
        height={getHeightForAspectRatio(width, 2.2, 1)}
        resizeMode="cover"
        borderRadius={sizes.radius3}
      />
      <View style={styles.reward}>
        <TextVariants.TitleMedium text={formatRewardCoins(clickOffer)} style={{ color: 'on-primary-surface' }} />
        <Icon image={AppIcons.coinIconSvg} size={16} />
        {!!cash && (
          <TextVariants.BodyMedium
            text={i18n.t('CLICK_OFFER_DIALOG_REWARD', { cash })}
            style={{ color: 'on-primary-surface' }}
          />
        )}
      </View>
      <Divider margin={0} />
      <Spacer size={sizes.spacing4} />
      <ScrollViewWithIndicator
        style={styles.description}
        shouldIndicatorHide={false}
        scrollIndicatorStyle={{ backgroundColor: colors.onPrimarySurface }}
      >
        <HtmlView html={decorateText(clickOffer.translation?.descriptionLong, clickOffer)} />
      </ScrollViewWithIndicator>
    </View>
  )
})

/**
 * The area may shrink to the room it gets, and the description takes with flex: 1 what picture and
 * reward leave.
 */
const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    flexShrink: 1,
    width: '100%',
    alignItems: 'center',
    padding: sizes.spacing6,
    backgroundColor: colors.primarySurface,
  },
  reward: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: sizes.spacing1,
    marginVertical: sizes.spacing3,
  },
  description: { width: '100%', flex: 1 },
})
