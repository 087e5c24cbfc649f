import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { CardShimmerView, Touchable } from '@/ui/kit'
import { getCardShowEventFromCampaignType } from '@/util/analytics/campaignEvents'
import { isUnifiedApp } from '@/util/games/multiplierEvents'

interface Props {
  app: PartnerApp
  /** Lies over the picture, as does the secondary badge. */
  badge: ReactNode
  secondaryBadge?: ReactNode
  /** Stands below the picture. */
  bottomView: ReactNode
  onPressCard: () => void
  isLoading: boolean
}

/** The frame of a partner game in a list. */
export function AppCard({ app, badge, secondaryBadge, bottomView, onPressCard, isLoading }: Props) {
  const { loggingStore } = useDependencies()
  // A card that comes back into the list counts as seen again.
  const logCard = useOnLayout(() =>
    loggingStore.logInAppEvent(getCardShowEventFromCampaignType(app.campaignType, isUnifiedApp(app))),
  )
  if (isLoading) return <CardShimmerView isLoading style={styles.placeholder} />

  return (
    // Screen readers can't tell buttons inside a button.
    <Touchable role="none" style={styles.card} onPress={onPressCard}>
      <View onLayout={logCard}>
        <Image source={{ uri: app.landscapeImageUrl }} style={styles.picture} />
        <View style={styles.badges}>
          {badge}
          {secondaryBadge}
        </View>
      </View>
      {bottomView}
    </Touchable>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  placeholder: { height: 290, marginHorizontal: sizes.spacing4, borderRadius: sizes.radius3 },
  card: { marginHorizontal: sizes.spacing4, borderRadius: sizes.radius3, backgroundColor: colors.secondarySurface },
  picture: {
    height: 180,
    borderTopLeftRadius: sizes.radius3,
    borderTopRightRadius: sizes.radius3,
    backgroundColor: colors.tertiarySurface,
  },
  badges: {
    position: 'absolute',
    top: sizes.spacing3,
    left: sizes.spacing3,
    right: sizes.spacing3,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: sizes.spacing2,
  },
})
