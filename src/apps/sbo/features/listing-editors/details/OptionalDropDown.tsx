/*
 * Offers a choice of codes that can be undone. The caller's options follow a clearing row, which
 * exists only while something is selected.
 */
import { translate } from '../../../base/texts/translate'
import { DropDown } from '../../../kit/form/DropDown'

interface OptionalDropDownProps {
  label: string
  options?: readonly { code: number; description: string }[]
  value: number | null | readonly number[]
  /** Receives null if the agent clears the selection. */
  onChange: (code: number | null) => void
}

/**
 * Marks the clearing row. `onSelectItem` compares with it before converting to a number, so that
 * row yields null and the others yield their numeric code.
 */
const NOTHING = ''

/** Dropdown with an additional option that clears the selection. */
export function OptionalDropDown({ label, options = [], value, onChange }: OptionalDropDownProps) {
  const isAnswered = Array.isArray(value) ? value.length > 0 : value !== null
  return (
    <DropDown
      idIsCode
      label={label}
      placeholder={translate('please_select')}
      values={[...(isAnswered ? [{ code: NOTHING, description: translate('not_stated') }] : []), ...options]}
      selectedValue={value}
      onSelectItem={code => onChange(code === NOTHING ? null : Number(code))}
    />
  )
}
