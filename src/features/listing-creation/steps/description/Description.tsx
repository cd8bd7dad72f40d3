import { descriptionEventTrackingAtom } from '../../fields/description/descriptionEventTrackingAtom'
import { StepScreen } from '../frame/StepScreen'
import { views } from './views'

/** The step in which the agent writes the listing's texts, or has them written. */
export const Description = () => (
  <StepScreen screen="Description" trackingAtom={descriptionEventTrackingAtom} views={views} />
)
