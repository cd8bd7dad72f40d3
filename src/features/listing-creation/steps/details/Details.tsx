import { detailsEventTrackingAtom } from '../../fields/unit-details/detailsEventTrackingAtom'
import { StepScreen } from '../frame/StepScreen'
import { views } from './views'

/** The step that describes the unit. Its questions depend on the kind of property. */
export const Details = () => (
  <StepScreen screen="Details" trackingAtom={detailsEventTrackingAtom} views={views} viewsInView={3} />
)
