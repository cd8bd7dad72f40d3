import { fields } from '../fields/texts/th'
import { flow } from '../flow/texts/th'
import { gallery } from '../gallery/texts/th'
import { uploadCards } from '../gallery/upload-cards/texts/th'
import { posting } from '../posting/texts/th'
import { details } from '../steps/details/texts/th'
import { frame } from '../steps/frame/texts/th'

/** Phones may lack the rules for counting, so a text that counts has a form without an ending here, too. */
export const th = { ...details, ...fields, ...flow, ...frame, ...gallery, ...posting, ...uploadCards }
