import { fields } from '../fields/texts/en'
import { flow } from '../flow/texts/en'
import { gallery } from '../gallery/texts/en'
import { uploadCards } from '../gallery/upload-cards/texts/en'
import { posting } from '../posting/texts/en'
import { details } from '../steps/details/texts/en'
import { frame } from '../steps/frame/texts/en'

/** A file for each room. */
export const en = { ...details, ...fields, ...flow, ...frame, ...gallery, ...posting, ...uploadCards }
