import { LISTING_CREATION_STEP3 } from '../../../base/navigation/screenNames'
import { StepFrame } from '../frame/StepFrame'
import { useStep } from '../frame/useStep'

export function ListingCreationStep3() {
  const step = useStep(LISTING_CREATION_STEP3)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
