import { isActiveListingAtom } from '../../flow/listingAtoms'
import { bindCheckOf } from '../bindCheck'
import { bindField } from '../bindField'
import { bindNext } from '../bindNext'
import { SetDescriptionUseCase, SetHeadlineUseCase, SetReferenceNoteUseCase } from './setUseCases'
import { ValidateDescriptionUseCase } from './ValidateDescriptionUseCase'
import { ValidateHeadlineUseCase } from './ValidateHeadlineUseCase'
import { ValidateReferenceNoteUseCase } from './ValidateReferenceNoteUseCase'

const debounceTime = 300

export const [validatePrimaryHeadlineAction, validatePrimaryHeadlineResultAtom] = bindCheckOf((invoke, id) =>
  invoke(ValidateHeadlineUseCase, { id })
)
export const [setPrimaryHeadlineActionAtom, setPrimaryHeadlineResultAtom] = bindField({
  set: SetHeadlineUseCase,
  input: (id, headline: string) => ({ id, headline }),
  debounceTime,
  checks: [validatePrimaryHeadlineAction]
})

export const [validateSecondaryHeadlineAction, validateSecondaryHeadlineResultAtom] = bindCheckOf((invoke, id) =>
  invoke(ValidateHeadlineUseCase, { id, isPrimary: false })
)
export const [setSecondaryHeadlineActionAtom, setSecondaryHeadlineResultAtom] = bindField({
  set: SetHeadlineUseCase,
  input: (id, headline: string) => ({ id, headline, isPrimary: false }),
  debounceTime,
  checks: [validateSecondaryHeadlineAction]
})

export const [validatePrimaryDescriptionAction, validatePrimaryDescriptionResultAtom] = bindCheckOf((invoke, id) =>
  invoke(ValidateDescriptionUseCase, { id })
)
export const [setPrimaryDescriptionActionAtom, setPrimaryDescriptionResultAtom] = bindField({
  set: SetDescriptionUseCase,
  input: (id, description: string) => ({ id, description }),
  debounceTime,
  checks: [validatePrimaryDescriptionAction]
})

export const [validateSecondaryDescriptionAction, validateSecondaryDescriptionResultAtom] = bindCheckOf((invoke, id) =>
  invoke(ValidateDescriptionUseCase, { id, isPrimary: false })
)
export const [setSecondaryDescriptionActionAtom, setSecondaryDescriptionResultAtom] = bindField({
  set: SetDescriptionUseCase,
  input: (id, description: string) => ({ id, description, isPrimary: false }),
  debounceTime,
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
 * If the check for racist words is unavailable, the agent can continue, because posting repeats the check and waits for
 * it. Changes to a live listing have to wait here, because buyers see them as soon as they are saved.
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
