/*
 * Supplies the icon buttons of the main bar: level, streak and booster. Each picks a picture and a
 * text and hands them to `TopBarIconButtonBase`, which sets the size and can lay a lock over the
 * button. As `ButtonBase` draws no text for icons, the text serves as the name for screen readers.
 * The caller's props come last and can replace either.
 */
import fire from '@iconify-icons/ph/fire-fill'
import lightning from '@iconify-icons/ph/lightning-fill'
import lock from '@iconify-icons/ph/lock-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { AccountLevelValue } from '@/core/walletEntries'
import { getLevelIconColorText } from '@/util/payout/accountLevels'
import { Icon } from '../Icon'
import { AnimatedStreakIcon } from './AnimatedStreakIcon'
import { ButtonBase, type ButtonProps } from './ButtonBase'

interface Props extends ButtonProps {
  /** Changes only the look: the press may tell how to unlock it. */
  locked?: boolean
}

function TopBarIconButtonBase({ locked = false, ...button }: Props) {
  // The lock lies beside the dimmed view, not in it, and so keeps its full strength. It takes no
  // touches, which lets a press reach the button beneath.
  return (
    <View style={styles.container}>
      <View style={locked && styles.locked}>
        <ButtonBase variant="icon" iconSize={36} {...button} />
      </View>
      {locked && (
        <View style={styles.lock}>
          <Icon image={lock} color="#FFFFFF" />
        </View>
      )}
    </View>
  )
}

/** Below silver, and without a level, it is the bronze badge. */
function LevelIconButton({ accountLevel, ...props }: Props & { accountLevel?: AccountLevelValue }) {
  // Anything else, undefined included, is turned into bronze on the next line, so the lookup gets
  // one of three levels.
  const isHigher = accountLevel === AccountLevelValue.Gold || accountLevel === AccountLevelValue.Silver
  const { icon, label } = getLevelIconColorText(isHigher ? accountLevel : AccountLevelValue.Bronze)
  return <TopBarIconButtonBase image={icon} text={label} {...props} />
}

function StreakIconButton({ animated = false, ...props }: Props & { animated?: boolean }) {
  // `image` takes a component as well as icon data, so the moving flame needs no button of its
  // own.
  return <TopBarIconButtonBase image={animated ? AnimatedStreakIcon : fire} text={i18n.t('DAILY_STREAKS')} {...props} />
}

function BoosterIconButton(props: Props) {
  return <TopBarIconButtonBase image={lightning} text={i18n.t('MEGA_BOOST_TITLE')} {...props} />
}

export const MainAppBarButtonVariants = { LevelIconButton, StreakIconButton, BoosterIconButton }

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  locked: { opacity: 0.7 },
  lock: { position: 'absolute', pointerEvents: 'none' },
})
