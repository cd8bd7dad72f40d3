import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useRef } from 'react'
import type { DateTimePickerProps } from './DateTimePickerProps'
import { clampToLimits } from './dateTimeField'

/** Opens Android's native dialogs. The `datetime` mode shows the date dialog first, then the time dialog. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { isVisible, mode = 'date' } = props
  const latestProps = useRef(props)
  latestProps.current = props

  useEffect(() => {
    if (!isVisible) return
    let isActive = true
    let dialog: 'date' | 'time' = mode === 'time' ? 'time' : 'date'
    const openDialog = (value: Date) => {
      const { title, minimumDate, maximumDate } = latestProps.current
      DateTimePickerAndroid.open({
        value,
        mode: dialog,
        title,
        minimumDate,
        maximumDate,
        onDismiss: () => isActive && latestProps.current.onCancel(),
        onValueChange: (_event, selected) => {
          if (!isActive) return
          if (mode === 'datetime' && dialog === 'date') {
            dialog = 'time'
            openDialog(selected)
          } else latestProps.current.onConfirm(clampToLimits(selected, minimumDate, maximumDate))
        }
      })
    }
    openDialog(latestProps.current.date ?? new Date())
    return () => {
      isActive = false
      DateTimePickerAndroid.dismiss(dialog).catch(() => undefined)
    }
  }, [isVisible, mode])

  return null
}
