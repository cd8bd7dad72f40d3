import { BuildProfile } from '@platform/build/BuildProfile'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { type Atom, atom } from 'jotai'
import { ELIGIBLE_PROPERTY_SUB_TYPES_FOR_AI_VIDEO } from '../../draft/media/mediaConstants'
import { buildProfileAtom, currentUserAtom } from '../../flow/accountAtoms'
import { listingAtom } from '../../flow/draftAtoms'
import { secondaryTextsActionAtom } from '../../flow/saving/secondaryTexts'
import { fieldsVisibilityAtom } from '../../flow/visibilityAtoms'
import { propertyAtom } from '../useAtomProperty'
import { generateDescriptionResultAtom } from './generationAtoms'
import { MIN_DESCRIPTION_WORDS } from './ValidateDescriptionUseCase'

/** Data that the description step shows. Components subscribe to single properties with `descriptionMember`. */
export const descriptionUIAtom = atom(get => {
  const draft = get(listingAtom)
  const buildProfile = get(buildProfileAtom)
  const isThailand = buildProfile === BuildProfile.Thailand
  const attempts = draft?.remainingAttempts ?? undefined
  const user = get(currentUserAtom)
  const isVideoOffered = user?.accountType !== 'CORPORATE' && draft?.statusCode !== ListingStatus.Active
  return {
    buildProfile,
    attempts,
    totalAttempts: draft?.totalAttempts ?? undefined,
    isAiGenerationVisible: get(fieldsVisibilityAtom).isPrimaryDescriptionTextVisible,
    /** Whether the agent can't generate texts now. The number of texts per month is limited, except in Thailand. */
    isAutoFillDisabled:
      get(generateDescriptionResultAtom)?.status === 'loading' ||
      (!isThailand && attempts !== undefined && attempts <= 0),
    isAiVideoNoteVisible:
      isVideoOffered && ELIGIBLE_PROPERTY_SUB_TYPES_FOR_AI_VIDEO.includes(draft?.propertySubType ?? ''),
    descriptionMinWordCount: MIN_DESCRIPTION_WORDS,
    /** The disclaimer says that the next save generates new texts for the other marketplace. */
    isDisclaimerVisible: get(secondaryTextsActionAtom) === 'rewrite',
    referenceNote: draft?.referenceNote ?? null,
    isReferenceNoteVisible: get(fieldsVisibilityAtom).isReferenceNoteVisible,
    isSecondaryHeadlineVisible: isThailand,
    isSecondaryDescriptionVisible: isThailand
  }
})

type DescriptionUI = typeof descriptionUIAtom extends Atom<infer R> ? R : never

export const descriptionMember = <M extends keyof DescriptionUI>(name: M): Atom<DescriptionUI[M]> =>
  propertyAtom(descriptionUIAtom, name)
