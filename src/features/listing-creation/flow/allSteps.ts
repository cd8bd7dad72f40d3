import { platformPostingStep } from '../posting/platforms/platformPostingStep'
import { previewStep } from '../posting/preview/previewStep'
import { descriptionStep } from '../steps/description/descriptionStep'
import { detailsStep } from '../steps/details/detailsStep'
import { galleryStep } from '../steps/gallery/galleryStep'
import { listingTypeStep } from '../steps/listing-type/listingTypeStep'
import { locationStep } from '../steps/location/locationStep'
import { priceStep } from '../steps/price/priceStep'
import type { Step } from './steps'

export const allSteps: readonly Step[] = [
  listingTypeStep,
  locationStep,
  detailsStep,
  priceStep,
  descriptionStep,
  galleryStep,
  platformPostingStep,
  previewStep
]
