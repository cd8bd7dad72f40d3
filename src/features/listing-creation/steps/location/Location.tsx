import { locationEventTrackingAtom } from '../../fields/location/locationEventTrackingAtom'
import { StepScreen } from '../frame/StepScreen'
import { views } from './views'

/** The step that says where the property is, and in what building. */
export const Location = () => (
  <StepScreen screen="Location" trackingAtom={locationEventTrackingAtom} views={views} inView={2} />
)
