/*
 * Gives the kit's text field fixed outline and placeholder colours and passes edits on to the
 * caller, who holds the value.
 */
import { appTheme } from '@/core/theme/appTheme'
import { TextField } from '@/ui/kit'

const { colors } = appTheme

interface Props {
  label: string
  /**
   * The label stands in when this is left out; an empty string is kept.
   */
  placeholder?: string
  value?: string
  editable?: boolean
  onInputChange?: (text: string) => void
}

export const ProfileUserInfoField = ({
  label,
  placeholder = label,
  value = '',
  editable = true,
  onInputChange,
}: Props) => (
  <TextField
    label={label}
    placeholder={placeholder}
    placeholderTextColor={colors.tertiary70}
    outlineColor={colors.outline}
    value={value}
    editable={editable}
    onChangeText={onInputChange}
  />
)
