import { texts as details } from './details/texts'
import { texts as frame } from './frame/texts'
import { texts as legacyLocation } from './location/legacy/texts'
import { texts as pickers } from './location/pickers/texts'
import { texts as location } from './location/texts'
import { texts as gallery } from './media/gallery/texts'
import { texts as media } from './media/texts'
import { texts as publish } from './publish/texts'
import { texts as web } from './web/texts'

export const texts = {
  ...details,
  ...frame,
  ...legacyLocation,
  ...pickers,
  ...location,
  ...gallery,
  ...media,
  ...publish,
  ...web
} as const
