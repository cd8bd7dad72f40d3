import { descriptionEventTrackingAtom } from '../../fields/description/descriptionEventTrackingAtom'
import { StepScreen } from '../frame/StepScreen'
import { views } from './views'

/** The step in which the agent writes or generates the listing's texts. */
export const Description = () => (
  <StepScreen screen="Description" trackingAtom={descriptionEventTrackingAtom} views={views} />
)
