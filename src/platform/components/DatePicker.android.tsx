import DateTimePicker from '@react-native-community/datetimepicker'
import type { DatePickerProps } from './DatePicker'

export function DatePicker({ value, earliest, latest, onPick, onCancel }: DatePickerProps) {
  return (
    <DateTimePicker
      value={value}
      display="calendar"
      minimumDate={earliest}
      maximumDate={latest}
      onChange={({ type }, day) => (type === 'set' && day ? onPick(day) : onCancel())}
    />
  )
}
