import type { PickerButtonProps } from '@platform/input/DateTimePickerProps'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTheme } from '../theme'
import { PickerButton } from './PickerButton'

export function CancelButton(props: PickerButtonProps) {
  const { datetimePicker: styles } = useTheme()
  const { bottom } = useSafeAreaInsets()
  return (
    <PickerButton
      {...props}
      text="datepicker.cancel"
      textStyle={styles.cancelButtonText}
      style={[
        styles.cancelButtonContainer,
        props.isDarkModeEnabled && styles.cancelButtonDarkContainer,
        { marginBottom: bottom }
      ]}
    />
  )
}
