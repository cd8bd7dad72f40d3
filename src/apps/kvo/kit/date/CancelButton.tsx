import type { PickerButtonProps } from '@platform/DateTimePickerProps'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTheme } from '../theme'
import { PickerButton } from './PickerButton'

export function CancelButton(props: PickerButtonProps) {
  const { datetimePicker: look } = useTheme()
  const { bottom } = useSafeAreaInsets()
  return (
    <PickerButton
      {...props}
      text="datepicker.cancel"
      textStyle={look.cancelButtonText}
      style={[
        look.cancelButtonContainer,
        props.isDarkModeEnabled && look.cancelButtonDarkContainer,
        { marginBottom: bottom }
      ]}
    />
  )
}
