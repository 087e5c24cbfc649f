/*
 * Puts together the part of the details that is the same for all games: the description, cut to
 * four lines, and three steps from the store to the reward. Below them it may say how long the
 * game still pays. That needs an installed game whose campaign hasn't expired, and leftDays
 * outside the warning window, so the same news isn't told twice.
 */
import joystick from '@iconify-icons/ph/game-controller-fill'
import store from '@iconify-icons/ph/google-play-logo-fill'
import coins from '@iconify-icons/ph/hand-coins-fill'
import { View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon } from '@/ui/kit'
import { getAppCurrency } from '@/util/currency'
import { isInPostbackWarningWindow } from '@/util/games/postback'
import { capitalizeFirstLetter } from '@/util/texts'
import { PostbackInfo } from '../installed/PostbackInfo'
import { DetailsSection } from './DetailsSection'
import type { GameState } from './gameState'
import { SectionItem } from './SectionItem'
import { DetailDescription } from './unifiedPlaytime/DetailDescription'

/**
 * Takes the fields of GameState as props of its own, so a caller can spread the state into it.
 * Setting showPostback to false hides the notice whatever the state says.
 */
interface Props extends GameState {
  /** Says for how long the game pays, unless a warning does. */
  showPostback?: boolean
}

const { colors, sizes } = appTheme

/** What a game is about, and how it pays. */
export const StaticDetails = ({ app, isInstalled, isExpired, leftDays, showPostback = true }: Props) => (
  <>
    <DetailDescription app={app} numberOfLines={4} />
    <DetailsSection title={i18n.t('APP_DETAILS_HOW_IT_WORKS')}>
      <SectionItem icon={<Icon image={store} color={colors.primary} />}>
        {i18n.t('APP_DETAILS_SECTION_CLICK')}
      </SectionItem>
      <SectionItem icon={<Icon image={joystick} color={colors.primary} />}>
        {i18n.t('APP_DETAILS_SECTION_LAUNCH')}
      </SectionItem>
      <SectionItem icon={<Icon image={coins} color={colors.primary} />}>
        {i18n.t('APP_DETAILS_SECTION_GAIN', { currency: capitalizeFirstLetter(getAppCurrency()) })}
      </SectionItem>
    </DetailsSection>
    {showPostback && isInstalled && !isExpired && !isInPostbackWarningWindow(leftDays) && (
      <View style={{ marginTop: sizes.spacing4 }}>
        <PostbackInfo isExpired={false} leftDays={leftDays} />
      </View>
    )}
  </>
)
