import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { ValidateLinkedMediaUseCase } from '../saving/coverUseCases'

/** Asks the service whether a linked film can be shown, and where its player is. */
export const validateLinkedMediaAtoms = atomsOnRequest((invoke, _get, html: string) =>
  invoke(ValidateLinkedMediaUseCase, html)
)
