import { DateTimePicker } from '@platform/DateTimePicker'
import type { DateTimePickerProps } from '@platform/DateTimePickerProps'
import { injectViewId } from '@platform/injectViewId'
import { useColorScheme } from 'react-native'
import { Platform } from '../theme'
import { CancelButton } from './CancelButton'
import { ConfirmButton } from './ConfirmButton'

type DatetimePickerProps = Omit<DateTimePickerProps, 'isDarkModeEnabled' | 'CancelButton' | 'ConfirmButton' | 'testID'>

/** Asks for a day, a time or both. It follows the phone's light or dark look, as the phone's own pickers do. */
export const DatetimePicker = (props: DatetimePickerProps) => (
  <DateTimePicker
    {...props}
    titleStyle={[{ fontFamily: Platform.button3.fontFamily }, props.titleStyle]}
    {...injectViewId('date-picker-modal')}
    isDarkModeEnabled={useColorScheme() === 'dark'}
    CancelButton={CancelButton}
    ConfirmButton={ConfirmButton}
  />
)
