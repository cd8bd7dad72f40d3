import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { SingleCheckBox } from '../../../kit/form/SingleCheckBox'

interface CheckBoxComponentProps {
  /** The checkbox's test ID is this plus "-option". */
  testId: string
  label: string
  checked: boolean
  disabled?: boolean
  onChangeValue: () => void
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** An option of a filter. */
export const CheckBoxComponent = ({ testId, label, labelStyle, ...rest }: CheckBoxComponentProps) => (
  <SingleCheckBox {...rest} testID={`${testId}-option`} title={label} titleStyle={labelStyle} />
)
