import { DateTimePicker } from '@platform/DateTimePicker'
import type { DateTimePickerProps } from '@platform/DateTimePickerProps'
import { injectViewId } from '@platform/injectViewId'
import { useClosing } from '@vimble/front/closing'
import { useColorScheme } from 'react-native'
import { Platform } from '../theme'
import { CancelButton } from './CancelButton'
import { ConfirmButton } from './ConfirmButton'

type DatetimePickerProps = Omit<DateTimePickerProps, 'isDarkModeEnabled' | 'CancelButton' | 'ConfirmButton' | 'testID'>

/** Asks for a day, a time or both. It follows the phone's light or dark look, as the phone's own pickers do. */
export function DatetimePicker(props: DatetimePickerProps) {
  const isDarkModeEnabled = useColorScheme() === 'dark'
  useClosing(props.isVisible)
  return (
    <DateTimePicker
      {...props}
      titleStyle={[{ fontFamily: Platform.button3.fontFamily }, props.titleStyle]}
      {...injectViewId('date-picker-modal')}
      isDarkModeEnabled={isDarkModeEnabled}
      CancelButton={CancelButton}
      ConfirmButton={ConfirmButton}
    />
  )
}
