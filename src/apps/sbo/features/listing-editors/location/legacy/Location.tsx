import { STEP } from '../../../../stores/listing-editor/steps'
import { StepFrame } from '../../frame/StepFrame'
import { useStep } from '../../frame/useStep'

export function Location() {
  const step = useStep(STEP.location)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
