import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { ErrorLine } from '../../../../kit/form/ErrorLine'
import { Label } from '../../../../kit/form/Label'
import { Colors } from '../../../../kit/styles/Colors'
import { Selector, type SelectorProps } from './Selector'

interface SearchInputProps extends Omit<SelectorProps, 'onPress' | 'error'> {
  labelStyle?: StyleProp<TextStyle>
  mandatory?: boolean
  onPressSelector: () => void
  errorMessage?: string
  /** Whether `displayText` is only a placeholder. */
  isEmpty?: boolean
  /** Shows the label only to screen readers. */
  hideLabel?: boolean
  style?: StyleProp<ViewStyle>
}

/** Field for a place, which is selected on its own search screen. */
export const SearchInput = ({
  labelStyle,
  mandatory = false,
  onPressSelector,
  errorMessage,
  isEmpty = false,
  hideLabel = false,
  displayTextStyle,
  style,
  ...selector
}: SearchInputProps) => (
  <View style={[styles.field, style]}>
    {selector.label && !hideLabel ? (
      <Label text={selector.label} textStyle={labelStyle} mandatory={mandatory} disabled={selector.disabled} />
    ) : null}
    <Selector
      {...selector}
      error={Boolean(errorMessage)}
      displayTextStyle={[(selector.disabled || isEmpty) && styles.grey, displayTextStyle]}
      onPress={onPressSelector}
    />
    {errorMessage ? <ErrorLine message={errorMessage} /> : null}
  </View>
)

const styles = StyleSheet.create({ field: { gap: 8 }, grey: { color: Colors.placeholder } })
