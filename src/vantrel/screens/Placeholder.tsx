import { View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'

/** Stands for a screen that is still to come. */
export const Placeholder = ({ name }: { name: string }) => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: appTheme.sizes.spacing6 }}>
    <TextVariants.HeadlineSmall text={name} />
  </View>
)
