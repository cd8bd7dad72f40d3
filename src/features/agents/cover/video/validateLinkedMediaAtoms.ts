import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { ValidateLinkedMediaUseCase } from '../saving/coverUseCases'

/** Checks with the service whether a linked video can be played, and where its player is. */
export const validateLinkedMediaAtoms = atomsOnRequest((invoke, _get, html: string) =>
  invoke(ValidateLinkedMediaUseCase, html)
)
