import { fields } from '../fields/texts/th'
import { flow } from '../flow/texts/th'
import { gallery } from '../gallery/texts/th'
import { uploadCards } from '../gallery/upload-cards/texts/th'
import { posting } from '../posting/texts/th'
import { description } from '../steps/description/texts/th'
import { details } from '../steps/details/texts/th'
import { frame } from '../steps/frame/texts/th'
import { listingType } from '../steps/listing-type/texts/th'
import { location } from '../steps/location/texts/th'
import { price } from '../steps/price/texts/th'

/** Phones may lack plural rules for Thai, so each text with a count also needs a form without a suffix. */
export const th = {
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
