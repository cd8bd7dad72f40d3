import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { FieldProps } from '../../tables/FieldConfig'
import { FieldFrame } from '../FieldFrame'
import { useField } from '../useField'
import { BaseStepper } from './BaseStepper'

interface Limits {
  min?: number
  max?: number
  /** Text shown for 0, such as "Studio". */
  zero?: string
}

export function Stepper({ data }: FieldProps) {
  const { formatMessage } = useLocalize()
  const field = useField<number>(data)
  const { min = 0, max = 10, zero = '0' } = (data.children?.[0]?.props ?? {}) as Limits
  return (
    <FieldFrame field={field} hasOwnLabel>
      <BaseStepper
        title={data.label ?? ''}
        value={field.value ?? min - 1}
        min={min}
        max={max}
        text={field.value === 0 ? zero : String(field.value)}
        placeholder={data.placeholder ?? formatMessage({ id: 'listing_fields.stepper.select' })}
        disabled={data.isDisabled}
        onPress={field.change}
        onClear={() => field.change(null)}
        dataAutomationId={data.dataAutomationId}
      />
    </FieldFrame>
  )
}
