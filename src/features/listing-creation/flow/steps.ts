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
  /** Whether this agent has the step. If missing, all agents do. */
  isAvailableAtom?: Atom<boolean>
}

/** The steps of this visit, in order. */
export const allStepsAtom = atom<readonly Step[]>([])

export const shownStepsAtom = atom(get =>
  get(allStepsAtom).filter(({ isAvailableAtom }) => !isAvailableAtom || get(isAvailableAtom))
)
