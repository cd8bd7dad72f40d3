import { SerializerType as As } from '../../record/SerializerType'
import { FieldTypes } from '../FieldTypes'
import { FieldTags } from '../kinds'
import { type FieldTemplates, storedAt } from './FieldTemplate'

export const media: FieldTemplates = {
  [FieldTags.Photos]: { type: FieldTypes.Images, ...storedAt(As.Images, '$.media.listing') },
  floorPlans: { type: FieldTypes.Images, ...storedAt(As.Images, '$.media.listingFloorplans') },
  [FieldTags.Videos]: { type: FieldTypes.Videos, ...storedAt(As.Videos, '$.media.listingVideos') },
  virtualTours: { type: FieldTypes.Videos, ...storedAt(As.Videos, '$.media.listingVirtualTours') }
}
