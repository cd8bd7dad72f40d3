import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { SingleCheckBox } from '../../../kit/form/SingleCheckBox'

interface CheckBoxComponentProps {
  /** The box is found by it and "-option". */
  testId: string
  label: string
  checked: boolean
  disabled?: boolean
  onChangeValue: () => void
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** One choice of a filter. */
export const CheckBoxComponent = ({ testId, label, labelStyle, ...rest }: CheckBoxComponentProps) => (
  <SingleCheckBox {...rest} testID={`${testId}-option`} title={label} titleStyle={labelStyle} />
)
