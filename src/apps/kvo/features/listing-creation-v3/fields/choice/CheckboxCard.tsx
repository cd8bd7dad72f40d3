import { injectViewId } from '@platform/react/injectViewId'
import { Surface } from '@vimble/packages/listing-creation'
import { Checkbox } from '@vimble/packages/listing-creation/Checkbox'
import type { FieldProps } from '../../tables/FieldConfig'
import { FieldFrame } from '../FieldFrame'
import { useField } from '../useField'

/** A checkbox with an explanation. */
export function CheckboxCard({ data }: FieldProps) {
  const field = useField<boolean>(data)
  return (
    <FieldFrame field={field} hasOwnLabel>
      <Surface borderWidth={1} borderRadius="medium">
        <Checkbox
          {...injectViewId(data.dataAutomationId)}
          checked={field.value === true}
          disabled={data.isDisabled}
          onCheckedChange={isChecked => field.change(!isChecked)}
        >
          <Checkbox.Label>{data.label}</Checkbox.Label>
          {data.placeholder && <Checkbox.SecondaryText>{data.placeholder}</Checkbox.SecondaryText>}
        </Checkbox>
      </Surface>
    </FieldFrame>
  )
}
