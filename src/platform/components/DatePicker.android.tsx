import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'
import type { DatePickerProps } from './DatePicker'

export function DatePicker({ value, earliest, latest, onPick, onCancel }: DatePickerProps) {
  const pick = useEffectEvent(onPick)
  const cancel = useEffectEvent(onCancel)
  // Only once: opened again with every drawing, the dialog would forget what the user has chosen in it.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      value,
      minimumDate: earliest,
      maximumDate: latest,
      onValueChange: (_, day) => pick(day),
      onDismiss: () => cancel(),
    }),
  )
  useEffect(() => {
    open()
    return () => void DateTimePickerAndroid.dismiss('date')
  }, [])
  return null
}
