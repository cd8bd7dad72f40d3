import { useNumberEntry } from '@vimble/number-entry/useNumberEntry'
import type { Area } from '../../store/ListingData'
import type { FieldProps } from '../../tables/FieldConfig'
import { useField } from '../useField'
import { useOnFocus } from '../useOnFocus'
import { sanitiseInput } from './sanitiseInput'
import { TextEntry } from './TextEntry'
import { useTypedNumber } from './useTypedNumber'

/** Singapore's listings are measured in square feet. */
const DEFAULT_UNIT = 'sqft'

/** An area with its unit. Clearing the number removes the area from the listing. */
export function InputWithValueAndUnit({ data }: FieldProps) {
  const field = useField<Area>(data, area => area?.value ?? null)
  const { value: area, change, rules } = field
  const unit = area?.unit || DEFAULT_UNIT
  const [typed, enter] = useTypedNumber(area?.value ?? null, value => change(value === null ? null : { value, unit }))
  const entry = useNumberEntry({
    typed,
    onEnter: digits => enter(sanitiseInput(digits, rules.type)),
    maxLength: 11,
    hasFraction: rules.type !== 'integer'
  })
  return <TextEntry {...entry} field={field} focus={useOnFocus()} isFiltered suffix={unit} />
}
