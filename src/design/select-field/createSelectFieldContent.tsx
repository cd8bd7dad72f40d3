import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { FieldContext } from '../text-field/FieldContext'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'

export interface SelectFieldContentProps extends Omit<ViewProps, 'style'> {
  /** Text of the selected option. */
  value?: string
  placeholder?: string
  style?: StyleProp<TextStyle>
}

const text = themedStyle(
  ({ spacing }: Vimble): TextStyle => ({
    flexShrink: 1,
    paddingHorizontal: spacing('x2'),
    marginVertical: spacing('x4')
  })
)

function textColor({ error, disabled }: FieldContext, hasValue: boolean): ColorToken {
  if (error === true) return 'text/error/primary'
  if (disabled === true) return 'text/inactive/primary'
  return hasValue ? 'text/active/primary' : 'text/active/secondary'
}

/** Creates the text with the selected option, on one line. */
export function createSelectFieldContent({ useVimble, Text }: Foundation, useTextField: () => FieldContext) {
  const SelectFieldContent = ({ value, placeholder, style, ...rest }: SelectFieldContentProps) => {
    const field = useTextField()
    const displayedText = value || placeholder || 'Select an option'
    return (
      <View {...rest} style={styles.row}>
        <Text
          nativeID={field.valueID}
          accessibilityLabel={field.title && `${field.title}: ${displayedText}`}
          typography="caption/xs"
          color={textColor(field, Boolean(value))}
          numberOfLines={1}
          style={[text(useVimble()), style]}
        >
          {displayedText}
        </Text>
      </View>
    )
  }
  SelectFieldContent.displayName = 'SelectField.InputLayout.Content'
  return SelectFieldContent
}

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row' } })
