import { Platform, type StyleProp, type TextStyle } from 'react-native'
import { type GlyphName, IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { Input } from '../../../../kit/input/Input'
import { Touchable } from '../../../../kit/press/Touchable'
import { useTheme } from '../../../../kit/theme'
import type { FieldProps } from '../FieldProps'

interface PressableInputProps {
  /** Props of the field component that renders this input. */
  fieldProps: FieldProps
  /** The current value, as shown to the agent. */
  text: string
  icon?: GlyphName
  multiline?: boolean
  disabled?: boolean
  inputStyle?: StyleProp<TextStyle>
  onPress: () => void
}

// Keep the cursor at the start. Otherwise, Android shows the end of a long text that is set after the first render.
const selection = Platform.OS === 'android' ? { start: 0, end: 0 } : undefined

/** Looks like an input, but opens a bottom sheet or a screen to edit the value. */
export function PressableInput({
  fieldProps: { id, field, error, isEditable, inputContainerStyle, ...otherProps },
  text,
  icon,
  multiline,
  disabled = !isEditable,
  inputStyle = otherProps.inputStyle,
  onPress
}: PressableInputProps) {
  const { dropdown: styles } = useTheme()
  return (
    <Touchable
      id={id}
      accessibilityLabel={[field.label, text].filter(Boolean).join(': ')}
      disabled={disabled}
      onPress={onPress}
    >
      <Input
        id={`${id}-input`}
        label={field.label || ' '}
        value={text}
        error={error}
        showError={false}
        isEditable={!disabled}
        editable={false}
        aria-hidden
        tabIndex={-1}
        pointerEvents="none"
        multiline={multiline}
        selection={selection}
        style={inputStyle}
        inputContainerStyle={inputContainerStyle}
        renderRightAccessory={icon && (() => <IconDorvelle name={icon} style={styles.icon} />)}
      />
    </Touchable>
  )
}
