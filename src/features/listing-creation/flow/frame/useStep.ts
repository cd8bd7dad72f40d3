import { focusedInput } from '@platform/input/focusedInput'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { atom, useSetAtom } from 'jotai'
import { type RefObject, useCallback } from 'react'
import type { FlatList } from 'react-native'
import { useScrollToFirstError } from '../../fields/scroll-to-error/useScrollToFirstError'
import { useTexts } from '../../texts/useTexts'
import { goToStepAtom } from '../goToStep'
import { currentScreenAtom } from '../header/headerAtoms'
import { useExit } from '../leaving/useExit'
import { type Step, shownStepsAtom } from '../steps'
import { useFlowTracker } from '../useFlowTracker'
import { hideStepAlertAtom, listingCreationAlertAtom } from './stepAlertAtoms'

interface StepOptions<T> {
  /** The step's name in analytics events, such as "select_price". */
  label: string
  /** Further properties for the analytics event that Next sends. */
  properties?: () => object
  onNext?: () => void
  list: RefObject<FlatList<T> | null>
}

/** Time for a step to render, and for its fields to show their errors, in ms. */
const renderTime = 100

const adjacentStepsAtom = atom(null, (get, _set, screen: Step['screen']) => {
  const steps = get(shownStepsAtom)
  const index = steps.findIndex(step => step.screen === screen)
  return { currentStep: steps[index], previousStep: steps[index - 1], nextStep: steps[index + 1] }
})

/** Checks the step. Resolves to the reason why the agent can't continue, unless they have left the step meanwhile. */
const checkAtom = atom(
  null,
  async (get, set, { screen, validateAction, validationResult }: Step, proceed: () => void) => {
    if (!validateAction) {
      proceed()
      return undefined
    }
    const outcome = await set(validateAction, proceed)
    if (get(currentScreenAtom) !== screen) return undefined
    if (outcome === 'unchecked') return outcome
    return validationResult && get(validationResult) === true ? 'incomplete' : undefined
  }
)

/**
 * Connects a step's screen with the editor. `next` checks the step, and then continues or shows the errors. `back`
 * leads to the previous step, or out of the editor. `scrollToError` is for a `ScrollToErrorProvider` around the fields.
 */
export function useStep<T>(screen: Step['screen'], { label, properties, onNext, list }: StepOptions<T>) {
  const t = useTexts()
  const track = useFlowTracker()
  const findAdjacentSteps = useSetAtom(adjacentStepsAtom)
  const check = useSetAtom(checkAtom)
  const goToStep = useSetAtom(goToStepAtom)
  const setAlert = useSetAtom(listingCreationAlertAtom)
  const hideAlert = useSetAtom(hideStepAlertAtom)
  const exit = useExit()
  const scrollToError = useScrollToFirstError(list)

  const trackLanding = useEffectEvent(() => track(`${label}_land`))
  useFocusEffect(
    useCallback(() => {
      trackLanding()
      const timer = setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: false }), renderTime)
      return () => clearTimeout(timer)
    }, [list])
  )

  async function next() {
    const { currentStep, nextStep } = findAdjacentSteps(screen)
    const input = focusedInput()
    const proceed = () => {
      hideAlert()
      track(`${label}_next`, properties?.())
      onNext?.()
      if (nextStep) goToStep(nextStep.screen, { from: screen })
    }
    const reason = currentStep && (await check(currentStep, proceed))
    if (reason === 'unchecked')
      setAlert({ isVisible: true, title: t('unchecked_title'), description: t('unchecked_description') })
    if (reason !== 'incomplete') return
    const step = currentStep!.title
    setAlert({ isVisible: true, description: t('missing_required_fields_description', { step: t(step) }), step })
    setTimeout(() => {
      const latest = focusedInput()
      // Don't take the focus from an agent who is already typing in another field.
      if (!latest || latest === input) scrollToError.scrollToFirstError()
    }, renderTime)
  }

  function back() {
    hideAlert()
    const { previousStep } = findAdjacentSteps(screen)
    if (previousStep) goToStep(previousStep.screen)
    else exit()
  }

  return { next, back, scrollToError }
}
