import { View } from 'react-native'
import { Checkbox, type CheckboxProps } from './Checkbox'

/** The tick of a row that takes the presses itself, and says to screen readers whether it is chosen. */
export const CheckMark = (props: Omit<CheckboxProps, 'onPress' | 'disabled' | 'accessibilityLabel'>) => (
  <View aria-hidden style={{ pointerEvents: 'none' }}>
    <Checkbox {...props} disabled />
  </View>
)
