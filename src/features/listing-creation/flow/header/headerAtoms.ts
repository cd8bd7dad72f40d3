import { atom } from 'jotai'
import type { NextOutcome } from '../../fields/bindNext'
import { flushEditsAtom } from '../../fields/edits'
import { draftFieldFamily } from '../draftAtoms'
import { Screen } from '../Screen'
import { isSaveEnabledAtom } from '../savedAtoms'
import { type Step, shownStepsAtom } from '../steps'

const order = Object.values(Screen)
const indexOfScreen = (screen: string) => order.indexOf(screen as Screen)

/** Name of the topmost screen in the stack. */
export const currentScreenAtom = atom<string>('')

export const headerUIAtom = atom(get => ({
  screens: get(shownStepsAtom).map(({ screen }) => screen),
  projectName: get(draftFieldFamily('projectName')),
  isSaveEnabled: get(isSaveEnabledAtom),
  statusCode: get(draftFieldFamily('statusCode'))
}))

/** Value of the progress bar, from 0 to 1. Stays the same while a screen is open that isn't a step. */
export const lastValidProgressWidthAtom = atom(0)

/** Index of the furthest step that counts as visited. */
const furthestAtom = atom(-1)

/**
 * Marks the given screens and all steps before them as visited. In a saved listing, all steps up to the gallery count
 * as visited.
 */
export const getSetVisitedScreenAtom = atom(
  null,
  (get, set, screens: readonly string[], isSaveEnabled: boolean, statusCode: string | null) => {
    const indices = screens.filter(screen => screen !== Screen.SaveListing).map(indexOfScreen)
    const saved = isSaveEnabled && statusCode ? indexOfScreen(Screen.Gallery) : -1
    set(furthestAtom, Math.max(get(furthestAtom), saved, ...indices))
  }
)

const isUnknown = (isInError: boolean | undefined) => isInError === undefined

export interface StepState extends Pick<Step, 'screen' | 'title'> {
  isVisited: boolean
  isCurrent: boolean
  hasError: boolean
  /** Whether the agent can open the step from the progress panel. */
  isWithinReach: boolean
}

/** The steps in the progress panel. */
export const stepsAtom = atom((get): StepState[] => {
  const { statusCode, isSaveEnabled } = get(headerUIAtom)
  return get(shownStepsAtom).map(({ screen, title, validationResult }) => {
    const isVisited = indexOfScreen(screen) <= get(furthestAtom)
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

/** The first step with errors, among those that have been checked. */
export const firstStepInErrorAtom = atom(get => get(stepsAtom).find(({ hasError }) => hasError))

type Outcomes = readonly { step: Step; outcome: NextOutcome }[]

const checkAtom = atom(null, (get, set, isDue: (result: boolean | undefined) => boolean): Promise<Outcomes> => {
  const current = get(currentScreenAtom)
  const check = async (step: Step) => {
    const { screen, validateAction, validationResult } = step
    const result = validationResult && get(validationResult)
    if (!validateAction || indexOfScreen(screen) > get(furthestAtom) || !isDue(result)) return []
    // Don't show errors in the current step before the agent has pressed Next there.
    const isSilent = screen === current && isUnknown(result)
    return { step, outcome: (await set(validateAction, undefined, isSilent)) as NextOutcome }
  }
  return Promise.all(get(shownStepsAtom).map(check)).then(outcomes => outcomes.flat())
})

/** Errors that each step had at its first check. */
const firstErrorsAtom = atom(() => new Map<Step['screen'], NextOutcome>())

/** Checks the visited steps that have never been checked. */
export const triggerInitialValidationAtom = atom(null, async (get, set) => {
  const first = get(firstErrorsAtom)
  for (const { step, outcome } of await set(checkAtom, isUnknown)) {
    if (!first.has(step.screen)) first.set(step.screen, outcome)
  }
})

/**
 * Checks all visited steps again. Await this before reading their results. `isUnchecked` is true if a check failed for
 * a technical reason, such as a timeout. `stepWithNewErrors` is the first step with an error that it didn't have when
 * it was first checked.
 */
export const validationActionsAtom = atom(null, async (get, set) => {
  await set(flushEditsAtom)
  const outcomes = await set(checkAtom, () => true)
  const first = get(firstErrorsAtom)
  const hasNewErrors = ({ step, outcome }: Outcomes[number]) =>
    Array.isArray(outcome) && outcome.some(error => !first.get(step.screen)?.includes(error))
  return {
    isUnchecked: outcomes.some(({ outcome }) => outcome === 'unchecked'),
    stepWithNewErrors: outcomes.find(hasNewErrors)?.step
  }
})

export const progressPanelVisibilityAtom = atom(false)
export const isProgressPanelHidingAtom = atom(false)
