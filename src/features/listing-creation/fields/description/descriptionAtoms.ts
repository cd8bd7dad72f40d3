import { isActiveListingAtom } from '../../flow/listingAtoms'
import { bindCheckOf } from '../bindCheck'
import { bindField } from '../bindField'
import { bindNext } from '../bindNext'
import { SetDescriptionUseCase, SetHeadlineUseCase, SetReferenceNoteUseCase } from './setUseCases'
import { ValidateDescriptionUseCase } from './ValidateDescriptionUseCase'
import { ValidateHeadlineUseCase } from './ValidateHeadlineUseCase'
import { ValidateReferenceNoteUseCase } from './ValidateReferenceNoteUseCase'

const quiet = 300

export const [validatePrimaryHeadlineAction, validatePrimaryHeadlineResultAtom] = bindCheckOf((invoke, id) =>
  invoke(ValidateHeadlineUseCase, { id })
)
export const [setPrimaryHeadlineActionAtom, setPrimaryHeadlineResultAtom] = bindField({
  set: SetHeadlineUseCase,
  input: (id, headline: string) => ({ id, headline }),
  quiet,
  checks: [validatePrimaryHeadlineAction]
})

export const [validateSecondaryHeadlineAction, validateSecondaryHeadlineResultAtom] = bindCheckOf((invoke, id) =>
  invoke(ValidateHeadlineUseCase, { id, isPrimary: false })
)
export const [setSecondaryHeadlineActionAtom, setSecondaryHeadlineResultAtom] = bindField({
  set: SetHeadlineUseCase,
  input: (id, headline: string) => ({ id, headline, isPrimary: false }),
  quiet,
  checks: [validateSecondaryHeadlineAction]
})

export const [validatePrimaryDescriptionAction, validatePrimaryDescriptionResultAtom] = bindCheckOf((invoke, id) =>
  invoke(ValidateDescriptionUseCase, { id })
)
export const [setPrimaryDescriptionActionAtom, setPrimaryDescriptionResultAtom] = bindField({
  set: SetDescriptionUseCase,
  input: (id, description: string) => ({ id, description }),
  quiet,
  checks: [validatePrimaryDescriptionAction]
})

export const [validateSecondaryDescriptionAction, validateSecondaryDescriptionResultAtom] = bindCheckOf((invoke, id) =>
  invoke(ValidateDescriptionUseCase, { id, isPrimary: false })
)
export const [setSecondaryDescriptionActionAtom, setSecondaryDescriptionResultAtom] = bindField({
  set: SetDescriptionUseCase,
  input: (id, description: string) => ({ id, description, isPrimary: false }),
  quiet,
  checks: [validateSecondaryDescriptionAction]
})

export const [
  setReferenceNoteActionAtom,
  setReferenceNoteResultAtom,
  validateReferenceNoteAction,
  validateReferenceNoteResultAtom
] = bindField({
  set: SetReferenceNoteUseCase,
  input: (id, note: string) => ({ id, note }),
  validate: ValidateReferenceNoteUseCase
})

/**
 * While the service that knows bad words is down, the agent goes on: posting checks again, and waits for it. What is
 * saved of a live listing is seen at once.
 */
export const [nextActionAtom, nextActionResultAtom] = bindNext(
  [
    validateReferenceNoteAction,
    validatePrimaryHeadlineAction,
    validatePrimaryDescriptionAction,
    validateSecondaryHeadlineAction,
    validateSecondaryDescriptionAction
  ],
  get => !get(isActiveListingAtom)
)
