import { fields } from '../fields/texts/en'
import { flow } from '../flow/texts/en'
import { gallery } from '../gallery/texts/en'
import { uploadCards } from '../gallery/upload-cards/texts/en'
import { posting } from '../posting/texts/en'
import { description } from '../steps/description/texts/en'
import { details } from '../steps/details/texts/en'
import { frame } from '../steps/frame/texts/en'
import { listingType } from '../steps/listing-type/texts/en'
import { location } from '../steps/location/texts/en'
import { price } from '../steps/price/texts/en'

/** English texts of the listing editor. Each part of the editor has its own file. */
export const en = {
  ...description,
  ...details,
  ...fields,
  ...flow,
  ...frame,
  ...gallery,
  ...listingType,
  ...location,
  ...posting,
  ...price,
  ...uploadCards
}
