import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { SingleCheckBox } from '../../../kit/form/SingleCheckBox'

interface CheckBoxComponentProps {
  /** Prefix of the checkbox's test ID. The suffix is "-option". */
  testId: string
  label: string
  checked: boolean
  disabled?: boolean
  onChangeValue: () => void
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** Checkbox for an option of a filter. */
export const CheckBoxComponent = ({ testId, label, labelStyle, ...rest }: CheckBoxComponentProps) => (
  <SingleCheckBox {...rest} testID={`${testId}-option`} title={label} titleStyle={labelStyle} />
)
