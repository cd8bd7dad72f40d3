import { nextActionAtom, nextActionResultAtom } from '../../fields/description/descriptionAtoms'
import type { Step } from '../../flow/steps'
import { Description } from './Description'

export const descriptionStep: Step = {
  screen: 'Description',
  title: 'description',
  component: Description,
  validateAction: nextActionAtom,
  validationResult: nextActionResultAtom
}
