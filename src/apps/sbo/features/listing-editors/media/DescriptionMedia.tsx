import { STEP } from '../../../stores/listing-editor/steps'
import { MediaStep } from './MediaStep'

export const DescriptionMedia = () => <MediaStep isOlder route={STEP.descriptionMedia} />
