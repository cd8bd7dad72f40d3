import { type Atom, atom, type WritableAtom } from 'jotai'
import type { ComponentType } from 'react'
import type { TextKey } from '../texts/useTexts'
import type { Screen } from './Screen'

export interface Step {
  screen: Exclude<Screen, 'SaveListing'>
  title: TextKey
  component: ComponentType
  /**
   * The action of the step's Next button: checks the step, and then calls `proceed`. A silent check shows no errors.
   */
  validateAction?: WritableAtom<null, [proceed?: () => void, isSilent?: boolean], unknown>
  /** Whether the step has errors. Undefined until it has been checked. */
  validationResult?: Atom<boolean | undefined>
  /** Whether the step is available to this agent. If missing, the step is available to all agents. */
  isAvailableAtom?: Atom<boolean>
}

/** All steps of the editor, in order, including those that aren't available to this agent. */
export const allStepsAtom = atom<readonly Step[]>([])

export const shownStepsAtom = atom(get =>
  get(allStepsAtom).filter(({ isAvailableAtom }) => !isAvailableAtom || get(isAvailableAtom))
)
