import { watchAutofill } from '@platform/input/autofill'
import { injectViewId } from '@platform/react/injectViewId'
import { noFocusRing } from '@vimble/foundation/noFocusRing'
import { webProps } from '@vimble/foundation/webProps'
import { useAnnouncement } from '@vimble/text/useAnnouncement'
import { maxLengthFor } from '@vimble/text-field/maxLengthFor'
import { memo, type ReactNode, type Ref, useEffect, useId, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { FloatingLabel } from './FloatingLabel'
import { InputAccessoryView, type InputAccessoryViewProps } from './InputAccessoryView'
import { useFieldText } from './useFieldText'

export { RightAccessoryType as RIGHT_ACCESSORY_TYPE } from './RightAccessoryType'

/** Value of `error` for an empty field that is required. */
export const EMPTY_ERROR = 'INPUT_EMPTY_ERROR'

export interface InputHandle {
  /** Sets the displayed text without calling `onChangeText`. */
  setValue(text: string): void
  /** Sets a text as if the agent had typed it. */
  onChangeText(text: string): void
  value(): string
  focus(): void
  blur(): void
  isFocused(): boolean
}

/**
 * Props of the field, in addition to those of `TextInput`. `autoComplete` enables autofill, for example with
 * "username", "current-password" or "one-time-code". `inputMode` and `enterKeyHint` select the keyboard.
 */
export interface InputProps extends Omit<TextInputProps, 'contentInset'> {
  id?: string
  label?: string
  /** Makes the field controlled. Without a value, the field keeps the typed text itself. */
  value?: string
  /** Error message. Pass `EMPTY_ERROR` for the message that the field is required. */
  error?: string
  /** Set to false if the parent shows the message itself. */
  showError?: boolean
  infoText?: string
  /** Text shown before the field. */
  leftText?: string
  /** `prefix` and `suffix` are shown around the typed text. */
  prefix?: string
  suffix?: string
  /** Makes the field look editable. Only `editable` decides whether it really is. */
  isEditable?: boolean
  renderRightAccessory?: (isReadOnly: boolean) => ReactNode
  /** Formats the text while the agent is typing. */
  formatText?: (text: string) => string
  /** Colour of the label and the border while the field is focused. */
  tintColor?: string
  labelTextStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
  outerContainerStyle?: StyleProp<ViewStyle>
  errorContainerStyle?: StyleProp<ViewStyle>
  /** Space below the text. */
  contentInset?: { input?: number }
  /** Shows a bar with a button above an iPhone's keyboard. */
  useCustomAccessoryView?: boolean
  inputAccessoryViewRightType?: InputAccessoryViewProps['rightType']
  onInputAccessoryRightPress?: InputAccessoryViewProps['onRightPress']
  ref?: Ref<InputHandle>
}

function InputBase({
  id,
  label,
  value,
  defaultValue,
  error,
  showError = true,
  infoText,
  leftText,
  prefix,
  suffix,
  isEditable = true,
  renderRightAccessory,
  formatText = text => text,
  tintColor,
  labelTextStyle,
  style,
  containerStyle,
  inputContainerStyle,
  outerContainerStyle,
  errorContainerStyle,
  contentInset,
  useCustomAccessoryView = false,
  inputAccessoryViewID,
  inputAccessoryViewRightType,
  onInputAccessoryRightPress,
  placeholder,
  pointerEvents,
  onFocus,
  onBlur,
  onChangeText,
  ref,
  ...rest
}: InputProps) {
  const { input: styles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const field = useRef<TextInput>(null)
  const shown = useFieldText(value, defaultValue)
  const [isFocused, setFocused] = useState(false)
  const [isFilled, setFilled] = useState(false)
  const errorId = useId()

  useEffect(() => watchAutofill(field.current, () => setFilled(true)), [])

  const change = (typed: string) => {
    const text = formatText(typed)
    setFilled(false)
    shown.type(text)
    onChangeText?.(text)
  }
  useImperativeHandle(ref, () => ({
    setValue: shown.override,
    onChangeText: change,
    value: shown.read,
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    isFocused: () => field.current?.isFocused() ?? false
  }))

  const isRaised = isFocused || isFilled || !!leftText || shown.text !== ''
  const tint = error ? colors.error : isFocused ? (tintColor ?? colors.link) : undefined
  const message = error === EMPTY_ERROR ? formatMessage({ id: 'common.required_field' }) : error
  const isMessageShown = showError && !!message
  useAnnouncement([isMessageShown && message])
  const besideStyle = [styles.beside, !label && styles.besideUnlabelled]

  return (
    <View style={[outerContainerStyle, { pointerEvents }]}>
      <View
        style={[
          styles.box,
          !isEditable && styles.readOnlyBox,
          tint && { borderColor: tint, boxShadow: `0 0 0 1px ${tint}` },
          containerStyle
        ]}
      >
        <View style={[styles.row, inputContainerStyle]}>
          {leftText ? <Text style={[besideStyle, styles.leftText]}>{leftText}</Text> : null}
          <View style={styles.column}>
            {label ? (
              <FloatingLabel isRaised={isRaised} style={[styles.label, tint && { color: tint }, labelTextStyle]}>
                {label}
              </FloatingLabel>
            ) : null}
            <View style={styles.line}>
              {prefix && isRaised ? <Text style={besideStyle}>{prefix}</Text> : null}
              <TextInput
                allowFontScaling={false}
                accessibilityLabel={label}
                selectionColor={tintColor ?? colors.link}
                placeholderTextColor={colors.textSecondary}
                {...injectViewId(id)}
                {...(isCredential.test(rest.autoComplete ?? '') && credentialProps)}
                {...webProps({ inert: rest['aria-hidden'] })}
                {...rest}
                {...(isMessageShown && invalid(errorId))}
                ref={field}
                value={shown.text}
                maxLength={maxLengthFor(rest.maxLength, shown.text)}
                placeholder={isRaised || !label ? placeholder : undefined}
                inputAccessoryViewID={inputAccessoryViewID}
                onChangeText={change}
                onFocus={event => {
                  setFocused(true)
                  onFocus?.(event)
                }}
                onBlur={event => {
                  setFocused(false)
                  onBlur?.(event)
                }}
                style={[
                  // No focus ring, because the border already shows the focus.
                  noFocusRing,
                  styles.input,
                  rest.multiline && styles.multilineInput,
                  !label && styles.unlabelledInput,
                  !isEditable && styles.readOnlyInput,
                  contentInset?.input !== undefined && { paddingBottom: contentInset.input },
                  style
                ]}
              />
              {suffix && isRaised ? <Text style={besideStyle}>{suffix}</Text> : null}
            </View>
          </View>
          {renderRightAccessory && <View style={styles.accessory}>{renderRightAccessory(!isEditable)}</View>}
        </View>
        {isMessageShown ? (
          <View style={[styles.errorRow, errorContainerStyle]} role="alert" aria-live="polite" nativeID={errorId}>
            <IconDorvelle name={IconDorvelle.icons.WarningOutlined} style={styles.errorIcon} />
            <Text style={styles.error}>{message}</Text>
          </View>
        ) : null}
        {infoText && !isMessageShown ? <Text style={styles.helper}>{infoText}</Text> : null}
      </View>
      {useCustomAccessoryView ? (
        <InputAccessoryView
          nativeID={inputAccessoryViewID}
          rightType={inputAccessoryViewRightType}
          onRightPress={onInputAccessoryRightPress}
        />
      ) : null}
    </View>
  )
}

const isCredential = /username|password|email|one-time-code|otp/
/** Keyboards mustn't correct credentials, and spell checkers mustn't see them. */
const credentialProps = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false } as const

/** Describes the error to screen readers in browsers. */
const invalid = (errorId: string): object => ({ 'aria-invalid': true, 'aria-describedby': errorId })

/** Text field with a floating label. */
export const Input = memo(InputBase)
