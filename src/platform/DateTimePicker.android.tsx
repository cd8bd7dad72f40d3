import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useRef } from 'react'
import type { DateTimePickerProps } from './DateTimePickerProps'
import { clampToLimits } from './dateTimeField'

/** Opens Android's native dialogs. The `datetime` mode shows the date dialog first, then the time dialog. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { isVisible, mode = 'date' } = props
  const newest = useRef(props)
  newest.current = props

  useEffect(() => {
    if (!isVisible) return
    let isWanted = true
    let shown: 'date' | 'time' = mode === 'time' ? 'time' : 'date'
    const ask = (value: Date) => {
      const { title, minimumDate, maximumDate } = newest.current
      DateTimePickerAndroid.open({
        value,
        mode: shown,
        title,
        minimumDate,
        maximumDate,
        onDismiss: () => isWanted && newest.current.onCancel(),
        onValueChange: (_event, chosen) => {
          if (!isWanted) return
          if (mode === 'datetime' && shown === 'date') {
            shown = 'time'
            ask(chosen)
          } else newest.current.onConfirm(clampToLimits(chosen, minimumDate, maximumDate))
        }
      })
    }
    ask(newest.current.date ?? new Date())
    return () => {
      isWanted = false
      DateTimePickerAndroid.dismiss(shown).catch(() => undefined)
    }
  }, [isVisible, mode])

  return null
}
