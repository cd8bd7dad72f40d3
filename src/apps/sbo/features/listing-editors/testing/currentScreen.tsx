import type { Step } from '../frame/useStep'
import { useFillStep } from '../location/form/useFillStep'
import { ListingCreationStep1 } from '../location/ListingCreationStep1'
import { useLocationStep } from '../location/legacy/useLocationStep'

/** For tests: the current step. */
export const currentScreen = {} as {
  step?: Step
  search: ReturnType<typeof useFillStep>
  older: ReturnType<typeof useLocationStep>
}

/** For tests: replaces the real component, and renders nothing. */
export function StepFrame({ step }: { step: Step }) {
  currentScreen.step = step
  return null
}

export function NewerPlace() {
  currentScreen.search = useFillStep()
  return <ListingCreationStep1 />
}

export function OlderPlace() {
  currentScreen.older = useLocationStep()
  currentScreen.step = currentScreen.older.step
  return null
}
