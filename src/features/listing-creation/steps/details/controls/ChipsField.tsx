import { SingleChips } from '@vimble/packages/listing-creation/SingleChips'
import { type Atom, useAtomValue, useSetAtom } from 'jotai'
import type { Option } from '../../../fields/unit-details/options'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import type { FieldProps, SetAtom } from '../../frame/FieldProps'
import { ChoiceFrame, type ChoiceFrameProps } from './ChoiceFrame'

interface ChipsFieldProps extends FieldProps, Omit<ChoiceFrameProps, 'children'> {
  valueAtom: Atom<string | null>
  optionsAtom: Atom<readonly Option[]>
  setAtom: SetAtom<string>
}

/** A question with a single answer, shown as chips. */
export function ChipsField({ valueAtom, optionsAtom, setAtom, ...field }: ChipsFieldProps) {
  const options = useAtomValue(optionsAtom)
  const choose = useSetAtom(setAtom)
  return (
    <ChoiceFrame {...field}>
      <SingleChips
        value={useAtomValue(valueAtom)}
        disabled={!useIsFieldEditable(field)}
        onSelectionChange={({ value }) => value && choose(value)}
      >
        {options.map(({ code, description }) => (
          <SingleChips.View key={code} value={code} testID={`${field.id}-chip-${code}`}>
            <SingleChips.View.Label>{description}</SingleChips.View.Label>
          </SingleChips.View>
        ))}
      </SingleChips>
    </ChoiceFrame>
  )
}
