import { View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { isInPostbackWarningWindow } from '@/util/games/postback'
import { PostbackInfo } from '../installed/PostbackInfo'
import type { GameState } from './gameState'

/** Says that a game will soon pay no more, or that it doesn't any longer. */
export const PostbackWarning = ({ isExpired, leftDays }: Pick<GameState, 'isExpired' | 'leftDays'>) =>
  (isExpired || isInPostbackWarningWindow(leftDays)) && (
    <View style={{ marginTop: appTheme.sizes.spacing4 }}>
      <PostbackInfo isExpired={isExpired} leftDays={leftDays} showWarningDescription />
    </View>
  )
