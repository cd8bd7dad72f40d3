import { FieldName } from '@core/database/FieldName'
import { useAtomValue } from 'jotai'
import * as atoms from '../../fields/description/descriptionAtoms'
import { descriptionMember } from '../../fields/description/descriptionUIAtom'
import { MAX_HEADLINE_LENGTH } from '../../fields/description/ValidateHeadlineUseCase'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { useTexts } from '../../texts/useTexts'
import { LongTextField } from './LongTextField'
import { Tooltips } from './Tooltips'

const primary = {
  id: 'test-description-primary-headline',
  fieldName: FieldName.PrimaryDescriptionText,
  scrollKey: 'primaryHeadline',
  valueAtom: draftFieldFamily('primaryHeadlineText'),
  setAtom: atoms.setPrimaryHeadlineActionAtom,
  validationResultAtom: atoms.validatePrimaryHeadlineResultAtom
}

const secondary = {
  id: 'test-description-secondary-headline',
  fieldName: FieldName.SecondaryDescriptionText,
  scrollKey: 'secondaryHeadline',
  valueAtom: draftFieldFamily('secondaryHeadlineText'),
  setAtom: atoms.setSecondaryHeadlineActionAtom,
  validationResultAtom: atoms.validateSecondaryHeadlineResultAtom
}

/** Input for a headline. Only Thai listings have a second one: the first is in Thai, the second in English. */
export function HeadlineInput({ isPrimary = true }: { isPrimary?: boolean }) {
  const t = useTexts()
  const hasTwo = useAtomValue(descriptionMember('isSecondaryHeadlineVisible'))
  const field = isPrimary ? primary : secondary
  return (
    <LongTextField
      {...field}
      title={t(hasTwo ? (isPrimary ? 'thai_headline' : 'english_headline') : 'headline')}
      isOptional={!isPrimary}
      info={<Tooltips testID={`${field.id}-tooltip`} />}
      limit={MAX_HEADLINE_LENGTH}
      lines={3}
    />
  )
}
