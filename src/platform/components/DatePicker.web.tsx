/*
 * Asks for a day in a modal with the browser's date field. The choice is kept as text, as the
 * field reads and writes it, and becomes a date with each drawing; OK hands that date to the
 * caller.
 */
import { useState } from 'react'
import { Modal } from 'react-native'
import type { DatePickerProps } from './DatePicker'

/** By the phone's calendar, as date fields write it: "1990-05-17". */
const toText = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(part => String(part).padStart(2, '0')).join('-')

/**
 * Takes the parts one by one, since "1990-05-17" parsed whole would be midnight in UTC, which is
 * still the 16th west of it. Months count from 0, so May is 4. An emptied field gives an invalid
 * date.
 */
function toDay(text: string): Date {
  const [year, month, day] = text.split('-').map(Number)
  return new Date(year, month - 1, day)
}

export function DatePicker({ value, earliest, latest, onPick, onCancel }: DatePickerProps) {
  const [text, setText] = useState(toText(value))
  const day = toDay(text)
  // An invalid date compares as false, which keeps OK disabled. The earliest moment is cut to its
  // midnight because the chosen day has no time: if it is 15:00 on the 17th, the 17th can still be
  // picked.
  const actions = [
    { text: 'Cancel', isOffered: true, onPress: onCancel },
    { text: 'OK', isOffered: day >= toDay(toText(earliest)) && day <= latest, onPress: () => onPick(day) },
  ]

  return (
    <Modal transparent onRequestClose={onCancel}>
      <div className="phone-backdrop">
        <div className="phone-dialog" role="alertdialog">
          <input
            type="date"
            className="phone-field"
            aria-label="Date"
            min={toText(earliest)}
            max={toText(latest)}
            value={text}
            onChange={({ target }) => setText(target.value)}
          />
          <div className="phone-actions">
            {actions.map(({ text: label, isOffered, onPress }) => (
              <button key={label} type="button" className="phone-text-button" disabled={!isOffered} onClick={onPress}>
                {label}
              </button>
            ))}
          </div>
        </div>
      </div>
    </Modal>
  )
}
