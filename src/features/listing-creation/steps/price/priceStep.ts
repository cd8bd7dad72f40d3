import { nextActionAtom, nextActionResultAtom } from '../../fields/price/priceAtoms'
import type { Step } from '../../flow/steps'
import { Price } from './Price'

export const priceStep: Step = {
  screen: 'Price',
  title: 'price',
  component: Price,
  validateAction: nextActionAtom,
  validationResult: nextActionResultAtom
}
