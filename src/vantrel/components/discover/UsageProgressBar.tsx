/*
 * Turns coin amounts into the percentages and labels that ProgressBarComponent draws. The claim
 * props pass straight through, and the loading state comes from useIsClaiming. With isDisabled the
 * main fill drops to 0, while the inactive share is still computed.
 */
import { observer } from 'mobx-react-lite'
import { QVEvents } from '@/core/analytics/QVEvents'
import { appTheme } from '@/core/theme/appTheme'
import { type ClaimProps, ProgressBarComponent } from './ProgressBarComponent'
import { useIsClaiming } from './useIsClaiming'

interface Props extends ClaimProps {
  /** All in coins. */
  progress: number
  /**
   * Passed on as text; it doesn't shift the scale, which starts at zero.
   */
  minValue: number
  maxValue: number
  /** What has already been paid; it shows as stripes. */
  inactiveProgress?: number
}

const { customBlue, secondary } = appTheme.colors

/** The coins of a day's play in the user's own games. */
export const UsageProgressBar = observer(
  ({ progress, minValue, maxValue, inactiveProgress = 0, isDisabled = false, ...claim }: Props) => {
    const isClaiming = useIsClaiming()
    // 90 of 240 coins gives 37.5. A maxValue of 0 gives 0 instead of dividing by zero. Nothing is
    // clamped here: 300 of 240 gives 125.
    const toPercent = (coins: number) => (maxValue ? (coins / maxValue) * 100 : 0)
    return (
      <ProgressBarComponent
        {...claim}
        minValue={String(minValue)}
        maxValue={String(maxValue)}
        progressPercentage={isDisabled ? 0 : toPercent(progress)}
        inactivePercentage={toPercent(inactiveProgress)}
        isDisabled={isDisabled}
        isLoading={isClaiming}
        backgroundColor={customBlue}
        progressColor={secondary}
        buttonShowEvent={QVEvents.GENERAL_COINS_CLAIM_BUTTON_SHOW}
        buttonClickEvent={QVEvents.GENERAL_COINS_CLAIM_BUTTON_CLICK}
      />
    )
  },
)
