import type { Step } from '../../flow/steps'
import { nextActionAtom, nextActionResultAtom } from '../../gallery/nextActionAtom'
import { Gallery } from './Gallery'

export const galleryStep: Step = {
  screen: 'Gallery',
  title: 'gallery',
  component: Gallery,
  validateAction: nextActionAtom,
  validationResult: nextActionResultAtom
}
