import { STEP } from '../../../../stores/listing-editor/steps'
import { StepFrame } from '../../frame/StepFrame'
import { useStep } from '../../frame/useStep'

export function ListingType() {
  const step = useStep(STEP.listingType)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
