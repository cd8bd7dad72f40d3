import { LISTING_CREATION_STEP1 } from '../../../base/navigation/screenNames'
import { StepFrame } from '../frame/StepFrame'
import { useStep } from '../frame/useStep'

export function ListingCreationStep1() {
  const step = useStep(LISTING_CREATION_STEP1)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
