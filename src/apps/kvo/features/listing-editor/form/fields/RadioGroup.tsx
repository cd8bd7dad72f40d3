import { useImperativeHandle } from 'react'
import { Keyboard } from 'react-native'
import { RadioButtonGroup } from '../../../../kit/choice/RadioButtonGroup'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { isSame } from '../../rules/validation/values'
import type { FieldProps } from '../FieldProps'

/** One answer out of several, each in a row of its own. */
export function RadioGroup({
  id,
  errorFieldID,
  field,
  data = [],
  value,
  error,
  infoText,
  showTitle = true,
  withBottomMargin = true,
  onValueChange,
  ref
}: FieldProps) {
  useImperativeHandle(ref, () => ({ focus: Keyboard.dismiss }))
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : ''}
      subTitle={infoText}
      infoText={field.infoText}
      error={error}
      withBottomMargin={withBottomMargin}
    >
      <RadioButtonGroup
        id={id}
        accessibilityLabel={field.label}
        options={data}
        value={data.find(({ code }) => isSame(code, value || field.defaultValue))?.code}
        onValueChange={onValueChange}
      />
    </FieldLayout>
  )
}
