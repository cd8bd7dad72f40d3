import { useAtomValue } from 'jotai'
import { descriptionMember } from '../../fields/description/descriptionUIAtom'
import { AiGeneration } from './AiGeneration'
import { DescriptionInput } from './DescriptionInput'
import { HeadlineInput } from './HeadlineInput'
import { PrimaryDescription } from './PrimaryDescription'
import { ReferenceNote } from './ReferenceNote'

const PrimaryHeadline = () => <HeadlineInput />

const SecondaryHeadline = () =>
  useAtomValue(descriptionMember('isSecondaryHeadlineVisible')) && <HeadlineInput isPrimary={false} />

const SecondaryDescription = () =>
  useAtomValue(descriptionMember('isSecondaryDescriptionVisible')) && <DescriptionInput isPrimary={false} />

export const views = {
  ReferenceNote,
  AiGeneration,
  PrimaryHeadline,
  PrimaryDescription,
  SecondaryHeadline,
  SecondaryDescription
}
