import type { PickerButtonProps } from '@platform/DateTimePickerProps'
import { useTheme } from '../theme'
import { PickerButton } from './PickerButton'

export function ConfirmButton(props: PickerButtonProps) {
  const { datetimePicker: look } = useTheme()
  return (
    <PickerButton
      {...props}
      text="datepicker.confirm"
      textStyle={look.confirmButtonText}
      style={look.confirmButtonContainer}
    />
  )
}
