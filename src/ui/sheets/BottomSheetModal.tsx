/*
 * Dresses the base modal as a white sheet with rounded upper corners and passes it a small centred
 * bar as its handle. A caller's `style` comes after the sheet's own and so wins over it, and a 40
 * point strip closes the sheet below the children.
 */
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { BaseBottomSheetModal, type BottomSheetModalProps } from './BaseBottomSheetModal'

/** The same in white, with a bar to pull at. */
export const BottomSheetModal = ({ children, style, ...sheet }: BottomSheetModalProps) => (
  <BaseBottomSheetModal handle={<View style={styles.handle} />} style={[styles.sheet, style]} {...sheet}>
    {children}
    <View style={styles.below} />
  </BaseBottomSheetModal>
)

const { sizes } = appTheme

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: sizes.radius8,
    borderTopRightRadius: sizes.radius8,
    backgroundColor: '#FFFFFF',
  },
  handle: {
    alignSelf: 'center',
    width: 61,
    height: 5,
    marginVertical: sizes.spacing2,
    borderRadius: sizes.radius2,
    backgroundColor: '#555555',
  },
  below: { height: 40 },
})
