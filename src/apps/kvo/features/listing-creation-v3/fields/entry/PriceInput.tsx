import { useNumberEntry } from '@vimble/number-entry/useNumberEntry'
import { getCountryCurrency } from '../../../../base/constants/countries'
import type { FieldProps } from '../../tables/FieldConfig'
import { useField } from '../useField'
import { useOnFocus } from '../useOnFocus'
import { currencyToNumber, numberToCurrency } from './currency'
import { TextEntry } from './TextEntry'

export function PriceInput({ data }: FieldProps) {
  const field = useField<number>(data)
  const { value, change } = field
  const entry = useNumberEntry({
    typed: value === null ? '' : numberToCurrency(value).replaceAll(',', ''),
    onEnter: digits => change(digits ? currencyToNumber(digits) : null),
    maxLength: 14
  })
  return <TextEntry {...entry} field={field} focus={useOnFocus()} isFiltered prefix={getCountryCurrency()} />
}
