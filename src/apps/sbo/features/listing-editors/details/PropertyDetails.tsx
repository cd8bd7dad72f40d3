import { STEP } from '../../../stores/listing-editor/steps'
import { StepFrame } from '../frame/StepFrame'
import { useStep } from '../frame/useStep'

export function PropertyDetails() {
  const step = useStep(STEP.propertyDetails)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
