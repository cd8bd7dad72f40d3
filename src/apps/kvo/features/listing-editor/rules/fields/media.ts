import { SerializerType as As } from '../../record/SerializerType'
import { FieldTypes } from '../FieldTypes'
import { FieldTags } from '../kinds'
import { at, type FieldTemplates } from './FieldTemplate'

export const media: FieldTemplates = {
  [FieldTags.Photos]: { type: FieldTypes.Images, ...at(As.Images, '$.media.listing') },
  floorPlans: { type: FieldTypes.Images, ...at(As.Images, '$.media.listingFloorplans') },
  [FieldTags.Videos]: { type: FieldTypes.Videos, ...at(As.Videos, '$.media.listingVideos') },
  virtualTours: { type: FieldTypes.Videos, ...at(As.Videos, '$.media.listingVirtualTours') }
}
