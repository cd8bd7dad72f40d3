import { RadioButton } from '../../../../kit/choice/RadioButton'
import { TypeOfAttributes } from '../../rules/kinds'
import { isSame } from '../../rules/validation/values'
import { attributeOf } from '../attributeOf'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'

/** Radio buttons in a row, for a few options. */
export function Radio(props: FieldProps) {
  const { id, field, data = [], attributes, value, isEditable, withBottomMargin = true, onValueChange } = props
  const disabledCode = attributeOf(attributes, TypeOfAttributes.Disabled)
  const shown = value || field.defaultValue || value
  return (
    <FieldFrame
      fieldProps={props}
      isTitled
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
    </FieldFrame>
  )
}
