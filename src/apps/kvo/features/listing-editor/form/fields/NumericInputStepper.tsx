import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect } from 'react'
import { NumericStepper } from '../../../../kit/input/NumericStepper'
import { TypeOfAttributes } from '../../rules/kinds'
import { attributeOf } from '../attributeOf'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'

/** Index of the last option that can be selected, unless the rules set a maximum. */
const LAST_INDEX = 10

/** Selects an option with a plus and a minus button. */
export function NumericInputStepper(props: FieldProps) {
  const { id, field, data = [], attributes, value, infoText, isEditable, onValueChange } = props
  const limitOf = (kind: TypeOfAttributes) => {
    const place = Number.parseInt(attributeOf(attributes, kind) ?? '', 10)
    return place > 0 ? place - 1 : undefined
  }
  const last = limitOf(TypeOfAttributes.StepMax)
  const max = last === undefined ? LAST_INDEX : Math.min(last, data.length - 1)
  const index = Math.max(
    0,
    data.findIndex(({ code }) => code === String(value ?? 0))
  )

  const first = data[0]?.code
  const isNew = value === undefined && first !== undefined
  const begin = useEffectEvent(() => {
    if (isNew) onValueChange(first)
  })
  useEffect(() => begin(), [])

  const textOf = () => {
    const option = data[index]
    if (field.customDescription || !option) return field.customDescription ?? ''
    if (index === 0) return `${option.description} (${option.code})`
    return (last !== undefined && index === max && option.description.split(' ')[0]) || option.code
  }
  return (
    <FieldFrame fieldProps={props} infoText={field.infoText} footerInfoText={field.footerInfoText}>
      <NumericStepper
        id={id}
        title={field.placeHolderText}
        subTitle={infoText}
        description={textOf()}
        value={index}
        min={limitOf(TypeOfAttributes.StepMin)}
        max={max}
        disabled={!isEditable}
        onValueChange={next => {
          const code = data[next]?.code
          if (code) onValueChange(code)
        }}
      />
    </FieldFrame>
  )
}
