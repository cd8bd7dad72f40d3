/*
 * Holds the progress of the tour and the actions that change it. startTourAtom picks the steps for
 * the current language, nextStepAtom moves forward, and completeTourAtom ends the tour and
 * remembers that on the phone. Each UnifiedLPICoachmark compares its own number with the shared
 * state to find out whether it has to show its bubble.
 */
import { atom } from 'jotai'
import { SupportedLocales } from '../enums'
import { configAtom } from '../state/configAtom'
import { COACHMARK_COMPLETED_KEY, unifiedLPIStorage } from '../state/unifiedLPIStorage'
import type { TextKey } from '../texts/useTexts'

export interface CoachmarkStep {
  titleKey: TextKey
  actionTextKey: TextKey
}

/**
 * The order must match the step numbers on the screen: the view with step 3 gets the entry at
 * index 2.
 */
const steps: CoachmarkStep[] = [
  { titleKey: 'unifiedLPI.coachmark.cards', actionTextKey: 'unifiedLPI.coachmark.next' },
  { titleKey: 'unifiedLPI.coachmark.period', actionTextKey: 'unifiedLPI.coachmark.next' },
  { titleKey: 'unifiedLPI.coachmark.graph', actionTextKey: 'unifiedLPI.coachmark.next' },
  { titleKey: 'unifiedLPI.coachmark.breakdown', actionTextKey: 'unifiedLPI.coachmark.done' }
]

/** Steps of the tour by language. Other languages have no tour. */
const COACHMARK_STEPS_CONFIG: Record<string, CoachmarkStep[] | undefined> = {
  [SupportedLocales.En]: steps,
  [SupportedLocales.Th]: steps
}

/**
 * Without steps, no bubble is shown. That is the state before the tour starts, and in languages
 * without a tour.
 */
export const coachmarkStateAtom = atom({
  steps: [] as CoachmarkStep[],
  currentStepIndex: 0,
  isCompleted: false
})

/** Starts the tour, unless it is running or has been completed on this phone. */
export const startTourAtom = atom(null, (get, set) => {
  const state = get(coachmarkStateAtom)
  if (unifiedLPIStorage.isSet(COACHMARK_COMPLETED_KEY)) {
    set(coachmarkStateAtom, { ...state, isCompleted: true })
    return
  }
  const steps = COACHMARK_STEPS_CONFIG[get(configAtom).locale] ?? []
  // Clearing the steps also lets the tour start from the first step if the agent returns to a
  // language that has one. A tour that is already running keeps its place.
  if (steps.length === 0) set(coachmarkStateAtom, { ...state, steps, currentStepIndex: 0 })
  else if (state.isCompleted || state.steps.length === 0) {
    set(coachmarkStateAtom, { steps, currentStepIndex: 0, isCompleted: false })
  }
})

/**
 * Stops at the last step: with 4 steps, index 3 stays 3. Ending the tour there is up to the
 * caller, which uses completeTourAtom instead.
 */
export const nextStepAtom = atom(null, (_get, set) =>
  set(coachmarkStateAtom, state => ({
    ...state,
    currentStepIndex: Math.min(state.currentStepIndex + 1, Math.max(0, state.steps.length - 1))
  }))
)

/** Ends the tour. It won't start again on this phone. */
export const completeTourAtom = atom(null, (_get, set) => {
  unifiedLPIStorage.set(COACHMARK_COMPLETED_KEY)
  set(coachmarkStateAtom, state => ({ ...state, isCompleted: true }))
})
