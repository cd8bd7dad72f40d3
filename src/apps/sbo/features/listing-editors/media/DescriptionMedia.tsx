import { STEP } from '../../../stores/listing-editor/steps'
import { StepFrame } from '../frame/StepFrame'
import { useStep } from '../frame/useStep'

export function DescriptionMedia() {
  const step = useStep(STEP.descriptionMedia)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
