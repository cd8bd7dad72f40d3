import { Platform, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { type GlyphName, IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { Input } from '../../../../kit/input/Input'
import { Touchable } from '../../../../kit/press/Touchable'
import { useTheme } from '../../../../kit/theme'

interface OpeningInputProps {
  id: string
  label?: string
  /** What is chosen or written. */
  text: string
  error: string
  icon?: GlyphName
  multiline?: boolean
  disabled: boolean
  onPress: () => void
  inputStyle?: StyleProp<TextStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
}

// An Android phone shows the end of a text that it has not begun with.
const selection = Platform.OS === 'android' ? { start: 0, end: 0 } : undefined

/** Looks like an input, and opens what its value is chosen or written in. */
export function OpeningInput({
  id,
  label,
  text,
  error,
  icon,
  multiline,
  disabled,
  onPress,
  inputStyle,
  inputContainerStyle
}: OpeningInputProps) {
  const { dropdown: look } = useTheme()
  return (
    <Touchable
      id={id}
      accessibilityLabel={[label, text].filter(Boolean).join(': ')}
      disabled={disabled}
      onPress={onPress}
    >
      <Input
        id={`${id}-input`}
        label={label || ' '}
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
        renderRightAccessory={icon && (() => <IconDorvelle name={icon} style={look.icon} />)}
      />
    </Touchable>
  )
}
