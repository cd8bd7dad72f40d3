import { LISTING_CREATION_STEP3 } from '../../../base/navigation/screenNames'
import { MediaStep } from './MediaStep'

export const ListingCreationStep3 = () => <MediaStep route={LISTING_CREATION_STEP3} />
