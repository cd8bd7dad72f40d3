import { Calendar } from '@vimble/packages/core/Calendar'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ErrorLine } from './ErrorLine'

interface CalendarPickerProps {
  title: string
  mandatory?: boolean
  /** The chosen day. */
  currentDate?: Date | null
  onDateSelected: (date: Date) => void
  /** There is a clear button only with it. */
  onPressClearIcon?: () => void
  minDate?: Date
  maxDate?: Date
  errorMessage?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** A field for a day, which opens a calendar below itself. */
export const CalendarPicker = ({
  title,
  mandatory = false,
  currentDate,
  onDateSelected,
  onPressClearIcon,
  errorMessage,
  disabled,
  style,
  ...limits
}: CalendarPickerProps) => (
  <View style={[{ zIndex: 1 }, style]}>
    <Calendar
      {...limits}
      inputTitle={mandatory ? `${title}*` : title}
      inputDisabled={disabled}
      selectedDates={currentDate ? [currentDate] : []}
      hasError={!!errorMessage}
      isClearable={!!onPressClearIcon}
      onClear={onPressClearIcon}
      onDatesChange={([date]) => date && onDateSelected(date)}
    />
    {errorMessage ? <ErrorLine message={errorMessage} /> : null}
  </View>
)
