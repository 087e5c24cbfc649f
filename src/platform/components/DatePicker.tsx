import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'

export interface DatePickerProps {
  value: Date
  earliest: Date
  latest: Date
  onPick: (day: Date) => void
  onCancel: () => void
}

/** Asks for a day as long as it is drawn, in the phone's own dialog. */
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
