import { DateTimePicker } from '@platform/input/DateTimePicker'
import type { DateTimePickerProps } from '@platform/input/DateTimePickerProps'
import { injectViewId } from '@platform/react/injectViewId'
import { useCloseGuard } from '@vimble/front/closeGuard'
import { useColorScheme } from 'react-native'
import { Platform } from '../theme'
import { CancelButton } from './CancelButton'
import { ConfirmButton } from './ConfirmButton'

type DatetimePickerProps = Omit<DateTimePickerProps, 'isDarkModeEnabled' | 'CancelButton' | 'ConfirmButton' | 'testID'>

/** Picks a date, a time or both. Follows the phone's dark mode, like the phone's own pickers. */
export function DatetimePicker(props: DatetimePickerProps) {
  const isDarkModeEnabled = useColorScheme() === 'dark'
  useCloseGuard(props.isVisible)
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
