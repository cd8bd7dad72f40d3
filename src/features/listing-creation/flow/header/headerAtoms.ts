import { atom } from 'jotai'
import type { NextOutcome } from '../../fields/bindNext'
import { settleEditsAtom } from '../../fields/edits'
import { draftFieldFamily } from '../draftAtoms'
import { Screen } from '../Screen'
import { isSaveEnabledAtom } from '../savedAtoms'
import { type Step, shownStepsAtom } from '../steps'

const order = Object.values(Screen)
const placeOf = (screen: string) => order.indexOf(screen as Screen)

/** What lies on top of the stack. */
export const currentScreenAtom = atom<string>('')

export const headerUIAtom = atom(get => ({
  screens: get(shownStepsAtom).map(({ screen }) => screen),
  projectName: get(draftFieldFamily('projectName')),
  isSaveEnabled: get(isSaveEnabledAtom),
  statusCode: get(draftFieldFamily('statusCode'))
}))

/** How much of the progress bar was full on the last screen that was a step, from 0 to 1. */
export const lastValidProgressWidthAtom = atom(0)

/** The furthest step that counts as visited, by its place among the screens. */
const furthestAtom = atom(-1)

/** Takes the stack's screens. Whoever has reached a step knows those before it, and a saved listing has them all. */
export const getSetVisitedScreenAtom = atom(
  null,
  (get, set, screens: readonly string[], isSaveEnabled: boolean, statusCode: string | null) => {
    const places = screens.filter(screen => screen !== Screen.SaveListing).map(placeOf)
    const saved = isSaveEnabled && statusCode ? placeOf(Screen.Gallery) : -1
    set(furthestAtom, Math.max(get(furthestAtom), saved, ...places))
  }
)

const isUnknown = (isInError: boolean | undefined) => isInError === undefined

export interface StepState extends Pick<Step, 'screen' | 'title'> {
  isVisited: boolean
  isCurrent: boolean
  hasError: boolean
  /** The agent may go there without passing the steps between. */
  isWithinReach: boolean
}

/** What the progress panel lists. */
export const stepsAtom = atom((get): StepState[] => {
  const { statusCode, isSaveEnabled } = get(headerUIAtom)
  return get(shownStepsAtom).map(({ screen, title, validationResult }) => {
    const isVisited = placeOf(screen) <= get(furthestAtom)
    return {
      screen,
      title,
      isVisited,
      isCurrent: screen === get(currentScreenAtom),
      hasError: isVisited && validationResult !== undefined && get(validationResult) === true,
      isWithinReach: isVisited || (isSaveEnabled && statusCode !== null)
    }
  })
})

/** The first step that the agent has to mend, as far as they have been checked. */
export const firstStepInErrorAtom = atom(get => get(stepsAtom).find(({ hasError }) => hasError))

const checkAtom = atom(null, async (get, set, isDue: (result: boolean | undefined) => boolean) => {
  const current = get(currentScreenAtom)
  const isChecked = ({ screen, validationResult }: Step) => {
    const result = validationResult && get(validationResult)
    // A step that is being filled in shows no errors before its first Next.
    return placeOf(screen) <= get(furthestAtom) && isDue(result) && !(screen === current && isUnknown(result))
  }
  const due = get(shownStepsAtom).filter(isChecked)
  const outcomes = await Promise.all(due.map(({ validateAction }) => validateAction && set(validateAction)))
  return { isUnchecked: outcomes.includes('unchecked' satisfies NextOutcome) }
})

/** Checks the steps that have been visited but never checked. */
export const triggerInitialValidationAtom = atom(null, (_get, set) => set(checkAtom, isUnknown))

/**
 * Checks every visited step anew. Only when it has ended do the steps' results hold. Gives whether a check's service was
 * out of reach.
 */
export const validationActionsAtom = atom(null, async (_get, set) => {
  await set(settleEditsAtom)
  return set(checkAtom, () => true)
})

export const progressPanelVisibilityAtom = atom(false)
export const isProgressPanelHidingAtom = atom(false)
