import type { PickerButtonProps } from '@platform/input/DateTimePickerProps'
import { useTheme } from '../theme'
import { PickerButton } from './PickerButton'

export function ConfirmButton(props: PickerButtonProps) {
  const { datetimePicker: styles } = useTheme()
  return (
    <PickerButton
      {...props}
      text="datepicker.confirm"
      textStyle={styles.confirmButtonText}
      style={styles.confirmButtonContainer}
    />
  )
}
