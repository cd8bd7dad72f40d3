import { noFocusRing } from '@vimble/foundation/noFocusRing'
import { webProps } from '@vimble/foundation/webProps'
import { maxLengthFor } from '@vimble/text-field/maxLengthFor'
import type { Ref } from 'react'
import { type TextInputProps as PlatformProps, TextInput as PlatformTextInput, StyleSheet } from 'react-native'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'

export interface TextInputProps extends PlatformProps {
  ref?: Ref<PlatformTextInput>
}

/** The plain input, for search bars and the like. Forms use `TextField`. */
export const TextInput = ({ style, ...rest }: TextInputProps) => (
  <PlatformTextInput
    allowFontScaling={false}
    placeholderTextColor={Colors.placeholder}
    selectionColor={Colors.primaryBrandingColor}
    underlineColorAndroid="transparent"
    // Stop the click here. Otherwise `KeyboardAwareScrollView` would close the keyboard.
    {...webProps({ onClick: (event: MouseEvent) => event.stopPropagation() })}
    {...rest}
    maxLength={maxLengthFor(rest.maxLength, rest.value ?? '')}
    style={[styles.input, noFocusRing, style]}
  />
)

const styles = StyleSheet.create({
  input: { ...Fonts.weight300_16, minWidth: 0, padding: 0, color: Colors.text }
})
