import { createActionAtoms } from '@core/results/createActionAtoms'
import { ValidateLinkedMediaUseCase } from '../saving/coverUseCases'

/** Checks whether a linked video can be played, and loads the URL of its player. */
export const validateLinkedMediaAtoms = createActionAtoms((invoke, _get, html: string) =>
  invoke(ValidateLinkedMediaUseCase, html)
)
