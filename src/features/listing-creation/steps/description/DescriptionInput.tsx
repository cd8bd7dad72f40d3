import { FieldName } from '@core/database/FieldName'
import { useAtomValue } from 'jotai'
import * as atoms from '../../fields/description/descriptionAtoms'
import { descriptionMember } from '../../fields/description/descriptionUIAtom'
import { MAX_DESCRIPTION_LENGTH } from '../../fields/description/ValidateDescriptionUseCase'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { useTexts } from '../../texts/useTexts'
import { LongTextField } from './LongTextField'
import { Tooltips } from './Tooltips'
import { WordCount } from './WordCount'

const primary = {
  id: 'test-description-primary-description',
  fieldName: FieldName.PrimaryDescriptionText,
  scrollKey: 'primaryDescription',
  valueAtom: draftFieldFamily('primaryDescriptionText'),
  setAtom: atoms.setPrimaryDescriptionActionAtom,
  validationResultAtom: atoms.validatePrimaryDescriptionResultAtom
}

const secondary = {
  id: 'test-description-secondary-description',
  fieldName: FieldName.SecondaryDescriptionText,
  scrollKey: 'secondaryDescription',
  valueAtom: draftFieldFamily('secondaryDescriptionText'),
  setAtom: atoms.setSecondaryDescriptionActionAtom,
  validationResultAtom: atoms.validateSecondaryDescriptionResultAtom
}

/** Input for a description. Only Thai listings have a second one: the first is in Thai, the second in English. */
export function DescriptionInput({ isPrimary = true }: { isPrimary?: boolean }) {
  const t = useTexts()
  const hasTwo = useAtomValue(descriptionMember('isSecondaryDescriptionVisible'))
  const field = isPrimary ? primary : secondary
  return (
    <LongTextField
      {...field}
      title={t(hasTwo ? (isPrimary ? 'thai_description' : 'english_description') : 'description')}
      isOptional={!isPrimary}
      info={<Tooltips testID={`${field.id}-tooltip`} isHeadline={false} />}
      limit={MAX_DESCRIPTION_LENGTH}
      lines={8}
      hint={text => <WordCount text={text} testID={`${field.id}-words`} />}
    />
  )
}
