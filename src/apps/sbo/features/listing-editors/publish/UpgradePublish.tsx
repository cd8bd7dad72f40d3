import { STEP } from '../../../stores/listing-editor/steps'
import { StepFrame } from '../frame/StepFrame'
import { useStep } from '../frame/useStep'

export function UpgradePublish() {
  const step = useStep(STEP.upgradePublish)
  return <StepFrame step={step}>{() => null}</StepFrame>
}
