import { type Atom, useAtomValue, useSetAtom } from 'jotai'
import { StepperAction } from '../../../fields/StepperAction'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { fieldVisibiltyFamily } from '../../../flow/visibilityAtoms'
import { useTexts } from '../../../texts/useTexts'
import type { FieldProps, SetAtom } from '../../frame/FieldProps'
import { Shown } from './Shown'
import { StepperCounter } from './StepperCounter'

interface CountFieldProps extends Pick<FieldProps, 'id' | 'label' | 'fieldName' | 'fieldKey'> {
  valueAtom: Atom<number | null>
  setAtom: SetAtom<StepperAction>
  max: number
  description?: string
}

/** A counter without validation. */
export function CountField({ id, label, valueAtom, setAtom, max, description, ...field }: CountFieldProps) {
  const press = useSetAtom(setAtom)
  return (
    <Shown when={fieldVisibiltyFamily(field.fieldName)}>
      <StepperCounter
        label={useTexts()(label)}
        value={useAtomValue(valueAtom)}
        description={description}
        max={max}
        disabled={!useIsFieldEditable(field)}
        onMinus={() => press(StepperAction.Minus)}
        onClear={() => press(StepperAction.Clear)}
        onPlus={() => press(StepperAction.Add)}
        testIDPrefix={id}
      />
    </Shown>
  )
}
