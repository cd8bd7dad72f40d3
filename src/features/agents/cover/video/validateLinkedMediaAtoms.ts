import { createActionAtoms } from '@core/results/createActionAtoms'
import { ValidateLinkedMediaUseCase } from '../saving/coverUseCases'

/** Checks with the service whether a linked video can be played, and where its player is. */
export const validateLinkedMediaAtoms = createActionAtoms((invoke, _get, html: string) =>
  invoke(ValidateLinkedMediaUseCase, html)
)
