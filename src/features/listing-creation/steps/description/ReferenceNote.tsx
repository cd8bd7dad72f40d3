import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useAtomValue } from 'jotai'
import { setReferenceNoteActionAtom, validateReferenceNoteResultAtom } from '../../fields/description/descriptionAtoms'
import { descriptionMember } from '../../fields/description/descriptionUIAtom'
import { useTexts } from '../../texts/useTexts'
import { LongTextField } from './LongTextField'
import { Tooltips } from './Tooltips'

export function ReferenceNote() {
  const t = useTexts()
  if (!useAtomValue(descriptionMember('isReferenceNoteVisible'))) return null
  const id = 'test-description-reference-note'
  return (
    <LongTextField
      id={id}
      title={t('reference_note')}
      info={<Tooltips testID={`${id}-tooltip`} text={t('reference_note_tooltip_description')} />}
      fieldName={FieldName.ReferenceNote}
      fieldKey={ListingEditPermissionsKey.ReferenceNote}
      scrollKey="referenceNote"
      valueAtom={descriptionMember('referenceNote')}
      setAtom={setReferenceNoteActionAtom}
      validationResultAtom={validateReferenceNoteResultAtom}
      limit={240}
      hasHardLimit
      lines={3}
    />
  )
}
