import { TextField as VimbleTextField } from '@vimble/packages/shared-features/TextField'
import type { Ref } from 'react'
import { type StyleProp, StyleSheet, type TextInput, type TextInputProps, type ViewStyle } from 'react-native'
import { translate } from '../../base/texts/translate'
import type { GlyphName } from '../icons/GlyphName'
import { Icon } from '../icons/Icon'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { ErrorLine } from './ErrorLine'
import { labelStyles } from './Label'

interface TextFieldProps extends Omit<TextInputProps, 'style' | 'readOnly' | 'editable'> {
  label?: string
  mandatory?: boolean
  value: string
  /** Shows an error when the text reaches `maxLength`. */
  enableMaxLengthErrorMessage?: boolean
  showRemainingCharacterCount?: boolean
  errorMessage?: string
  /** Marks the field as invalid without a message. */
  errorBorder?: boolean
  disabled?: boolean
  /** Turns off the field's own digit filter, for callers that already remove everything but digits. */
  isFiltered?: boolean
  /** Icon before the text. */
  icon?: GlyphName
  style?: StyleProp<ViewStyle>
  ref?: Ref<TextInput>
}

/** A form field with a label above and an error message below. */
export function TextField({
  label,
  mandatory = false,
  value,
  maxLength,
  enableMaxLengthErrorMessage = false,
  showRemainingCharacterCount = false,
  errorMessage,
  errorBorder = false,
  disabled = false,
  icon,
  style,
  ...input
}: TextFieldProps) {
  const isFull = enableMaxLengthErrorMessage && maxLength !== undefined && value.length >= maxLength
  const error = errorMessage || (isFull ? translate('error_max_length', { count: maxLength }) : undefined)
  const { TitleLayout, InputLayout, HelperLayout } = VimbleTextField
  return (
    <VimbleTextField error={!!error || errorBorder} disabled={disabled} maxLength={maxLength} style={style}>
      {label ? (
        <TitleLayout.Title allowFontScaling={false} style={[labelStyles.standard, disabled && labelStyles.disabled]}>
          {label}
          {mandatory ? <Text style={{ color: Colors.error }}>*</Text> : null}
        </TitleLayout.Title>
      ) : null}
      <InputLayout borderRadius="xsmall">
        {icon ? <Icon iconName={icon} style={styles.icon} /> : null}
        <InputLayout.Input {...input} value={value} maxLength={maxLength} style={Fonts.weight300_16} />
      </InputLayout>
      {error ? <ErrorLine message={error} /> : null}
      {showRemainingCharacterCount && maxLength !== undefined ? (
        <HelperLayout.HelpText>
          {translate('characters_left', { count: Math.max(maxLength - value.length, 0) })}
        </HelperLayout.HelpText>
      ) : null}
    </VimbleTextField>
  )
}

const styles = StyleSheet.create({ icon: { alignSelf: 'center', fontSize: 20, color: Colors.badgeGray } })
