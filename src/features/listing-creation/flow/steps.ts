import { type Atom, atom, type WritableAtom } from 'jotai'
import type { ComponentType } from 'react'
import type { TextKey } from '../texts/useTexts'
import type { Screen } from './Screen'

export interface Step {
  screen: Exclude<Screen, 'SaveListing'>
  /** Names the step. */
  title: TextKey
  component: ComponentType
  /** Its Next, which checks the step and then calls what it is given. A silent check shows no errors. */
  validateAction?: WritableAtom<null, [proceed?: () => void, isSilent?: boolean], unknown>
  /** Whether the step is in error. */
  validationResult?: Atom<boolean | undefined>
  /** Whether this agent has the step. */
  isThereAtom?: Atom<boolean>
}

/** The steps of this opening in their order. */
export const allStepsAtom = atom<readonly Step[]>([])

export const shownStepsAtom = atom(get =>
  get(allStepsAtom).filter(({ isThereAtom }) => !isThereAtom || get(isThereAtom))
)
