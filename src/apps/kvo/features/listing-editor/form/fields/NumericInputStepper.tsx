import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useImperativeHandle } from 'react'
import { Keyboard } from 'react-native'
import { NumericStepper } from '../../../../kit/input/NumericStepper'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { TypeOfAttributes } from '../../rules/kinds'
import { attributeOf } from '../attributeOf'
import type { FieldProps } from '../FieldProps'

/** The kit's, where the rules set none. */
const LAST_INDEX = 10

/** A place on a scale, a step at a time. */
export function NumericInputStepper({
  id,
  errorFieldID,
  field,
  data = [],
  attributes,
  value,
  error,
  infoText,
  isEditable,
  showTitle = false,
  withBottomMargin = true,
  onValueChange,
  ref
}: FieldProps) {
  useImperativeHandle(ref, () => ({ focus: Keyboard.dismiss }))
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
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : ''}
      infoText={field.infoText}
      footerInfoText={field.footerInfoText}
      error={error}
      withBottomMargin={withBottomMargin}
    >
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
    </FieldLayout>
  )
}
