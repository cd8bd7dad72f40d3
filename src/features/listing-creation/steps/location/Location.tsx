import { locationEventTrackingAtom } from '../../fields/location/locationEventTrackingAtom'
import { StepScreen } from '../frame/StepScreen'
import { views } from './views'

/** The step about the property's location and building. */
export const Location = () => (
  <StepScreen screen="Location" trackingAtom={locationEventTrackingAtom} views={views} viewsInView={2} />
)
