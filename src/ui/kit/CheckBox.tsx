/*
 * Draws a box with its text beside it and leaves the state to the parent. A press hands the
 * opposite of isChecked to onChange, and the tick changes once the parent passes the new value
 * back.
 */
import check from '@iconify-icons/ph/check-bold'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon } from './Icon'
import { Touchable } from './Touchable'
import { TextVariants } from './texts/TextVariants'

const { colors, sizes } = appTheme

interface Props {
  text: string
  isChecked: boolean
  onChange: (isChecked: boolean) => void
  color?: string
}

/** Only the box itself is pressed: nobody agrees to something by touching its text. */
export function CheckBox({ text, isChecked, onChange, color = colors.primary }: Props) {
  // The visible text lies outside the pressable box, so the box repeats it as its label for screen
  // readers. hitSlop widens the area that takes the press beyond the 24 points drawn.
  return (
    <View style={styles.row}>
      <Touchable
        role="checkbox"
        aria-checked={isChecked}
        aria-label={text}
        hitSlop={sizes.spacing3}
        onPress={() => onChange(!isChecked)}
        style={[styles.box, isChecked && { borderColor: color, backgroundColor: color }]}
      >
        {isChecked && <Icon image={check} size={16} color={colors.onPrimary} />}
      </Touchable>
      <View style={styles.text}>
        <TextVariants.BodySmall text={text} />
      </View>
    </View>
  )
}

/**
 * Inside its two borders the box has 24 - 2 × 2 = 20 points, enough for the tick of 16.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3 },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: sizes.radius2,
    borderColor: colors.onPrimarySurface,
  },
  text: { flex: 1 },
})
