import { SingleChips } from '@vimble/packages/listing-creation/SingleChips'
import { type Atom, useAtomValue, useSetAtom } from 'jotai'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { useTexts } from '../../../texts/useTexts'
import type { FieldProps, SetAtom } from '../../frame/FieldProps'
import { ChoiceFrame, type ChoiceFrameProps } from './ChoiceFrame'

export interface YesNoFieldProps extends FieldProps, Omit<ChoiceFrameProps, 'children'> {
  valueAtom: Atom<boolean | null>
  setAtom: SetAtom<boolean>
}

/** A yes/no question about the terms of a tenancy, shown as chips. */
export function YesNoChipsField({ valueAtom, setAtom, ...field }: YesNoFieldProps) {
  const t = useTexts()
  const answer = useSetAtom(setAtom)
  return (
    <ChoiceFrame {...field}>
      <SingleChips
        value={useAtomValue(valueAtom)}
        disabled={!useIsFieldEditable(field)}
        onSelectionChange={({ value }) => answer(value === true)}
      >
        <SingleChips.View value={true} testID={`${field.id}-chip-yes`}>
          <SingleChips.View.Label>{t('yes')}</SingleChips.View.Label>
        </SingleChips.View>
        <SingleChips.View value={false} testID={`${field.id}-chip-no`}>
          <SingleChips.View.Label>{t('no')}</SingleChips.View.Label>
        </SingleChips.View>
      </SingleChips>
    </ChoiceFrame>
  )
}
