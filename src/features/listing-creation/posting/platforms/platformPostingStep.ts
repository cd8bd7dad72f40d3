import type { Step } from '../../flow/steps'
import { PlatformPosting } from './PlatformPosting'
import { shouldShowPlatformPostingAtom } from './productAtoms'
import { nextActionAtom, nextActionResultAtom } from './selectionAtoms'

export const platformPostingStep: Step = {
  screen: 'PlatformPosting',
  title: 'platform_posting',
  component: PlatformPosting,
  validateAction: nextActionAtom,
  validationResult: nextActionResultAtom,
  isAvailableAtom: shouldShowPlatformPostingAtom
}
