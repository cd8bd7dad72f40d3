import { LISTING_CREATION_STEP2 } from '../../../base/navigation/screenNames'
import { StepFrame } from '../frame/StepFrame'
import { useStep } from '../frame/useStep'

export function ListingCreationStep2() {
  const step = useStep(LISTING_CREATION_STEP2)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
