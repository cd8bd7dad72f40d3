import { View } from 'react-native'
import { Checkbox, type CheckboxProps } from './Checkbox'

/** Checkmark in a row that handles presses and accessibility itself. */
export const CheckMark = (props: Omit<CheckboxProps, 'onPress' | 'disabled' | 'accessibilityLabel'>) => (
  <View aria-hidden style={{ pointerEvents: 'none' }}>
    <Checkbox {...props} disabled />
  </View>
)
