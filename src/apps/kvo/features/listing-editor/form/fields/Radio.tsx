import { useImperativeHandle } from 'react'
import { Keyboard } from 'react-native'
import { RadioButton } from '../../../../kit/choice/RadioButton'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { TypeOfAttributes } from '../../rules/kinds'
import { isSame } from '../../rules/validation/values'
import { attributeOf } from '../attributeOf'
import type { FieldProps } from '../FieldProps'

/** One answer out of a few that stand side by side. */
export function Radio({
  id,
  errorFieldID,
  field,
  data = [],
  attributes,
  value,
  error,
  isEditable,
  showTitle = true,
  withBottomMargin = true,
  onValueChange,
  ref
}: FieldProps) {
  useImperativeHandle(ref, () => ({ focus: Keyboard.dismiss }))
  const disabledCode = attributeOf(attributes, TypeOfAttributes.Disabled)
  const shown = value || field.defaultValue || value
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : ''}
      infoText={field.infoText}
      error={error}
      style={{ marginBottom: withBottomMargin ? 24 : attributes.optional ? 14 : 0 }}
    >
      <RadioButton
        id={id}
        accessibilityLabel={field.label}
        options={data.map(option => (option.code === disabledCode ? { ...option, isDisabled: true } : option))}
        value={data.find(({ code }) => isSame(code, shown))?.code}
        isEditable={isEditable}
        onValueChange={onValueChange}
      />
    </FieldLayout>
  )
}
