import { fields } from '../fields/texts/en'
import { flow } from '../flow/texts/en'
import { uploadCards } from '../gallery/upload-cards/texts/en'
import { frame } from '../steps/frame/texts/en'

/** A file for each room. */
export const en = { ...fields, ...flow, ...frame, ...uploadCards }
