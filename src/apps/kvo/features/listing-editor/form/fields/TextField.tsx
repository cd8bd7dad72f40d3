import { useImperativeHandle, useRef } from 'react'
import { Input, type InputHandle } from '../../../../kit/input/Input'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { FieldTypes } from '../../rules/FieldTypes'
import type { FieldProps } from '../FieldProps'

const numeric = new Set<string>([FieldTypes.NumberTextField, FieldTypes.DecimalText])

export function TextField({
  id,
  errorFieldID,
  field,
  value,
  error,
  infoText,
  isEditable,
  disabled = false,
  showTitle = true,
  withBottomMargin = true,
  inputStyle,
  inputContainerStyle,
  onValueChange,
  onSubmitEditing,
  ref
}: FieldProps) {
  const input = useRef<InputHandle>(null)
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }))
  const canType = isEditable && !disabled
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : ''}
      infoText={infoText ?? field.infoText}
      error={error}
      withBottomMargin={withBottomMargin}
    >
      <Input
        ref={input}
        id={`${id}-input`}
        accessibilityLabel={field.label}
        placeholder={field.placeHolderText}
        value={value === undefined || value === null ? '' : String(value)}
        error={error}
        showError={false}
        isEditable={canType}
        editable={canType}
        inputMode={numeric.has(field.type) ? 'decimal' : undefined}
        style={inputStyle}
        inputContainerStyle={inputContainerStyle}
        onChangeText={onValueChange}
        onSubmitEditing={onSubmitEditing}
      />
    </FieldLayout>
  )
}
