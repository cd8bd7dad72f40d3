import { type Ref, useLayoutEffect } from 'react'
import { Platform, TextInput, type TextInputProps, type TextStyle } from 'react-native'
import { noFocusRing } from '../foundation/noFocusRing'
import { webProps } from '../foundation/webProps'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import { inputTextColor } from './colorRules'
import type { FieldBase } from './createFieldBase'
import { takesDigits } from './digits'
import { useDigits } from './useDigits'

export interface FieldInputProps extends TextInputProps {
  /** Replaces the field's own ref, so that a press next to the input doesn't focus it. */
  ref?: Ref<TextInput>
  /** Whether the caller itself removes everything but digits. */
  isFiltered?: boolean
}

// On phones, inputs have their own space below the text.
const platformPadding = Platform.OS === 'web' ? 0 : 8

const inputStyle = themedStyle(
  ({ typography, spacing, color }: Vimble, textColor: ColorToken, centred: boolean): TextStyle => {
    const { fontFamily, ...type } = typography('body/xs')
    const alignment: TextStyle = centred
      ? { alignSelf: 'center', includeFontPadding: false, paddingBottom: spacing('x3') }
      : { textAlignVertical: 'top', marginVertical: 2, paddingBottom: spacing('x3', platformPadding) }
    return {
      ...type,
      flex: 1,
      minWidth: 0,
      paddingTop: spacing('x3'),
      ...alignment,
      color: color(textColor),
      // The row shows the focus.
      ...noFocusRing,
      ...webProps({
        // Phones have their own font for inputs. The browsers' default doesn't match the rest.
        fontFamily,
        caretColor: color('fill/active/primary'),
        // Delays the background of autofilled inputs, which would look like a box in the row.
        transitionProperty: 'background-color',
        transitionDuration: '99999s'
      })
    }
  }
)

/** Returns a colour with an opacity of 30%. */
const translucent = (color: string) => `${color}4D`

export function createInput({ useVimble, useTextField, centred = false }: FieldBase) {
  function TextFieldInputLayoutInput({
    ref,
    numberOfLines,
    onPress,
    value,
    defaultValue,
    onChangeText,
    onFocus,
    onBlur,
    isFiltered = false,
    style,
    ...rest
  }: FieldInputProps) {
    const vimble = useVimble()
    const { input, setFocused, setMultiline, disabled, error, maxLength, titleID, title, helpID } = useTextField()
    const accent = vimble.color('fill/active/primary')
    const hasLabel = rest['aria-label'] ?? rest.accessibilityLabel
    const text = useDigits(
      { value, defaultValue, maxLength: rest.maxLength ?? maxLength, onChangeText, onFocus },
      !isFiltered && takesDigits(rest)
    )

    useLayoutEffect(() => setMultiline?.(rest.multiline), [setMultiline, rest.multiline])

    return (
      <TextInput
        ref={ref ?? input}
        numberOfLines={numberOfLines || undefined}
        placeholderTextColor={vimble.color('text/inactive/primary')}
        readOnly={disabled === true || undefined}
        cursorColor={accent}
        selectionColor={translucent(accent)}
        selectionHandleColor={accent}
        underlineColorAndroid="transparent"
        aria-labelledby={hasLabel ? undefined : titleID}
        accessibilityLabel={Platform.OS === 'ios' ? title : undefined}
        {...webProps({
          'aria-invalid': error === true,
          'aria-describedby': helpID,
          // If the input is hidden, the control around it represents it.
          inert: rest['aria-hidden'],
          // Like on phones, the row isn't notified when the input itself is pressed.
          onClick:
            onPress &&
            ((event: MouseEvent) => {
              event.stopPropagation()
              onPress(event as never)
            })
        })}
        {...rest}
        {...text}
        onPress={onPress}
        onFocus={event => {
          setFocused(true)
          text.onFocus?.(event)
        }}
        onBlur={event => {
          setFocused(false)
          onBlur?.(event)
        }}
        style={[inputStyle(vimble, inputTextColor({ error, disabled }), centred), style]}
      />
    )
  }
  TextFieldInputLayoutInput.displayName = 'TextField.InputLayout.Input'
  return TextFieldInputLayoutInput
}
