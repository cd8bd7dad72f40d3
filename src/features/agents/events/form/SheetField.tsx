import { useVimble } from '@vimble/packages/agent-profile'
import { SelectField } from '@vimble/packages/agent-profile/SelectField'
import type { StyleProp, ViewStyle } from 'react-native'

interface SheetFieldProps {
  title: string
  value: string
  placeholder: string
  disabled?: boolean
  onPress: () => void
  testID: string
  style?: StyleProp<ViewStyle>
}

/** Field whose value is selected in a bottom sheet or on another screen. */
export function SheetField({ title, value, placeholder, disabled, onPress, testID, style }: SheetFieldProps) {
  const { spacing } = useVimble()
  return (
    <SelectField disabled={disabled} style={style}>
      <SelectField.TitleLayout.Title style={{ marginBottom: spacing('x2') }}>{title}</SelectField.TitleLayout.Title>
      <SelectField.InputLayout testID={testID} onPressExpanded={onPress}>
        <SelectField.InputLayout.Content value={value} placeholder={placeholder} />
        <SelectField.InputLayout.IconArrow />
      </SelectField.InputLayout>
    </SelectField>
  )
}
