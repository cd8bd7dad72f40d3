import { nextActionAtom, nextActionResultAtom } from '../../fields/location/nextAtoms'
import type { Step } from '../../flow/steps'
import { Location } from './Location'

export const locationStep: Step = {
  screen: 'Location',
  title: 'location',
  component: Location,
  validateAction: nextActionAtom,
  validationResult: nextActionResultAtom
}
