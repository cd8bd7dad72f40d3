import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { EMPTY_ERROR, Input } from './Input'

interface NumericTextInputStepperProps {
  id?: string
  value: number
  /** Typed numbers can be outside `min` and `max`. Use `errorText` to say so. */
  onValueChange?: (value: number) => void
  min?: number
  max?: number
  disabled?: boolean
  error?: boolean
  errorText?: string
  rightStyle?: StyleProp<ViewStyle>
}

const cleanNumber = (typed: string) => typed.replace(/\D/g, '').replace(/^0+/, '')

/** Field for a number of days, with buttons to count up and down. */
export function NumericTextInputStepper({
  id,
  value,
  onValueChange,
  min = 0,
  max = 10,
  disabled = false,
  error = false,
  errorText,
  rightStyle
}: NumericTextInputStepperProps) {
  const { numericTextInputStepper: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const days = formatMessage({ id: 'numeric_stepper.days' })
  // An empty field counts as 0, and stays empty.
  const [text, setText] = useState(String(value))
  const change = (shown: string) => {
    setText(shown)
    onValueChange?.(Number(shown))
  }

  const button = (name: 'minus' | 'plus', icon: GlyphName, next: number, isAtEnd: boolean) => (
    <Touchable
      id={id && `${id}-${name}`}
      accessibilityLabel={`${formatMessage({ id: `common.${name}` })} ${days}`}
      activeOpacity={0.7}
      disabled={disabled || isAtEnd}
      style={styles.button}
      onPress={() => change(String(next))}
    >
      <IconDorvelle name={icon} style={[styles.icon, (disabled || isAtEnd) && styles.iconDisabled]} />
    </Touchable>
  )
  return (
    <View>
      <View style={[styles.container, rightStyle]}>
        {button('minus', IconDorvelle.icons.MinusCircled, value - 1, value <= min)}
        <Input
          id="Days"
          label={days}
          inputMode="numeric"
          contextMenuHidden
          editable={!disabled}
          isEditable={!disabled}
          value={Number(text) === value ? text : String(value)}
          error={error ? EMPTY_ERROR : undefined}
          showError={false}
          outerContainerStyle={styles.input}
          formatText={cleanNumber}
          onChangeText={change}
        />
        {button('plus', IconDorvelle.icons.OutlinePlus, value + 1, value >= max)}
      </View>
      {error && errorText ? (
        <Text id="input-error" role="alert" type={Text.types.Button2} style={styles.error}>
          {errorText}
        </Text>
      ) : null}
    </View>
  )
}
