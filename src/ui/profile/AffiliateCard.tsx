/*
 * Draws a pressable profile card whose banner text names the coins for an invited friend, between
 * a star and a coin. It reports that it was shown through its layout handler, unless the caller
 * brings a handler of its own.
 */
import star from '@iconify-icons/ph/star-fill'
import { type PressableProps, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { AppIcons, Icon, TextVariants } from '@/ui/kit'
import { ProfileCard } from './ProfileCard'
import { ProfileCardContent } from './ProfileCardContent'

interface Props extends Pick<PressableProps, 'onPress' | 'onLayout'> {
  coins: number
  /**
   * Gives the text the `on-secondary-surface` colour; when false, the colour is left to the text
   * variant.
   */
  showTextStyle?: boolean
  starIconColor?: string
}

/** Says what a friend who joins is worth. */
export function AffiliateCard({
  coins,
  onPress,
  onLayout,
  showTextStyle = false,
  starIconColor = appTheme.colors.onSecondarySurface,
}: Props) {
  const { loggingStore } = useDependencies()
  // Made on every render because it is a hook, but used only when no `onLayout` is passed. A
  // caller that passes one takes over the reporting too.
  const logShow = useOnLayout(() => loggingStore.logInAppEvent(QVEvents.PROFILE_AFFILIATE_CARD_SHOW))
  return (
    <ProfileCard onPress={onPress} onLayout={onLayout ?? logShow}>
      <ProfileCardContent>
        <Icon image={star} color={starIconColor} />
        <View style={{ flexShrink: 1 }}>
          <TextVariants.TitleSmall
            text={i18n.t('TQ_PROFILE_SCREEN_AFFILIATE_BANNER', { coins })}
            numberOfLines={2}
            style={{ textAlign: 'left', color: showTextStyle ? 'on-secondary-surface' : undefined }}
          />
        </View>
        <Icon image={AppIcons.coinIconSvg} size={20} />
      </ProfileCardContent>
    </ProfileCard>
  )
}
