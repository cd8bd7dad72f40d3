import { RadioButtonGroup } from '../../../../kit/choice/RadioButtonGroup'
import { isSame } from '../../rules/validation/values'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'

/** Radio buttons in a column. */
export function RadioGroup(props: FieldProps) {
  const { id, field, data = [], value, infoText, onValueChange } = props
  return (
    <FieldFrame fieldProps={props} isTitled subTitle={infoText} infoText={field.infoText}>
      <RadioButtonGroup
        id={id}
        accessibilityLabel={field.label}
        options={data}
        value={data.find(({ code }) => isSame(code, value || field.defaultValue))?.code}
        onValueChange={onValueChange}
      />
    </FieldFrame>
  )
}
