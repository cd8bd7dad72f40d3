import { nextActionAtom, nextActionResultAtom } from '../../fields/unit-details/nextAtoms'
import type { Step } from '../../flow/steps'
import { Details } from './Details'

export const detailsStep: Step = {
  screen: 'Details',
  title: 'unit_details',
  component: Details,
  validateAction: nextActionAtom,
  validationResult: nextActionResultAtom
}
