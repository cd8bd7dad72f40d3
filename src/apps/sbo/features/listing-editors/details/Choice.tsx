/*
 * Wraps `DropDown` so that an answer can be taken back: an extra first row, shown once there is an
 * answer, reports null to the caller.
 */
import { translate } from '../../../base/texts/translate'
import { DropDown } from '../../../kit/form/DropDown'

interface ChoiceProps {
  label: string
  options?: readonly { code: number; description: string }[]
  value: number | null | readonly number[]
  /** Nothing where the agent takes the answer back. */
  onChange: (code: number | null) => void
}

const NOTHING = ''

/** A field that may stay without an answer. */
export function Choice({ label, options = [], value, onChange }: ChoiceProps) {
  // An empty array counts as unanswered, just like null, but the code 0 counts as an answer.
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
