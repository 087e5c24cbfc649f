import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TextBase } from '@/ui/kit/texts/TextBase'

/** Stands below a field and says what is wrong with it. */
export const ErrorHelperText = ({ errorMessageKey }: { errorMessageKey: TranslationKey }) => (
  <TextBase variant="bodySmall" style={{ color: appTheme.colors.error30 }}>
    {i18n.t(errorMessageKey)}
  </TextBase>
)
