import { View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'

/** What a sheet says, in large letters, and what follows from it. */
export const SheetMessage = ({ title, text }: { title: string; text?: string }) => (
  <>
    <TextVariants.HeadlineLarge text={title} style={{ textAlign: 'center' }} />
    {text && (
      <View style={{ marginTop: appTheme.sizes.spacing1 }}>
        <TextVariants.BodyMedium text={text} style={{ textAlign: 'center' }} />
      </View>
    )}
  </>
)
