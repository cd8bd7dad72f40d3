import { type Atom, atom, useAtomValue, useSetAtom } from 'jotai'
import { StepperAction } from '../../../fields/StepperAction'
import type { Option } from '../../../fields/unit-details/options'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { fieldVisibiltyFamily } from '../../../flow/visibilityAtoms'
import { type TextKey, useTexts } from '../../../texts/useTexts'
import { FieldBox } from '../../frame/FieldBox'
import { FieldLabel } from '../../frame/FieldLabel'
import type { FieldProps, SetAtom } from '../../frame/FieldProps'
import { CounterRow } from './CounterRow'

interface CounterFieldProps extends FieldProps {
  valueAtom: Atom<number | null>
  setAtom: SetAtom<StepperAction>
  min: number
  max: number
  /** Texts to show instead of the numbers. */
  namesAtom?: Atom<readonly Option<number>[]>
  /** What the error message "… is required" calls this answer. Defaults to the label. */
  answerName?: TextKey
}

const noNamesAtom = atom<undefined>(undefined)

/** A counter for a required or an optional answer. Shows an error message if a required answer is missing. */
export function CounterField({ valueAtom, setAtom, min, max, namesAtom, answerName, ...field }: CounterFieldProps) {
  const t = useTexts()
  const { id, label, isOptional, check } = field
  const value = useAtomValue(valueAtom)
  const names: readonly Option<number>[] | undefined = useAtomValue(namesAtom ?? noNamesAtom)
  const press = useSetAtom(setAtom)
  const isEditable = useIsFieldEditable(field)
  const name = t(label)
  if (!useAtomValue(fieldVisibiltyFamily(field.fieldName))) return null
  const count = names ? names.find(({ code }) => code === value)?.description : value?.toString()
  return (
    <FieldBox
      check={check}
      errorText={t('empty_error', { type: answerName ? t(answerName) : name })}
      errorTestID={`${id}-stepper-error-message`}
    >
      <CounterRow
        name={name}
        label={
          <FieldLabel testID={`${id}-stepper-label`} isOptional={isOptional} optionalTestID={`${id}-stepper-optional`}>
            {name}
          </FieldLabel>
        }
        text={value === null ? t('select') : count}
        canMinus={isEditable && value !== null && (value > min || isOptional === true)}
        canPlus={isEditable && (value === null || value < max)}
        onMinus={() => press(value === min ? StepperAction.Clear : StepperAction.Minus)}
        onPlus={() => press(StepperAction.Add)}
        testID={`${id}-stepper`}
        minusTestID={`${id}-stepper-minus-button`}
        plusTestID={`${id}-stepper-plus-button`}
      />
    </FieldBox>
  )
}
