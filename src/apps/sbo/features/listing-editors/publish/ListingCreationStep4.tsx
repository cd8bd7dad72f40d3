import { LISTING_CREATION_STEP4 } from '../../../base/navigation/screenNames'
import { StepFrame } from '../frame/StepFrame'
import { useStep } from '../frame/useStep'

export function ListingCreationStep4() {
  const step = useStep(LISTING_CREATION_STEP4)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
