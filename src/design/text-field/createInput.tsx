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
  /**
   * Replaces the field's own ref to the input. A press on the row next to the input then no longer focuses the input.
   */
  ref?: Ref<TextInput>
  /** Whether the caller itself removes everything but digits. */
  isFiltered?: boolean
}

// On phones, inputs already have some space below the text.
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
      // The row around the input shows the focus.
      ...noFocusRing,
      ...webProps({
        // Only needed in browsers, whose default font for inputs differs from other texts.
        fontFamily,
        caretColor: color('fill/active/primary'),
        // Browsers give autofilled inputs a background, which would look like a box in the row. An endless transition
        // hides it.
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
          // If the input is hidden, the control around it gets the focus instead.
          inert: rest['aria-hidden'],
          // Don't call the row's press handler when the input itself is pressed. Phones don't call it, either.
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
