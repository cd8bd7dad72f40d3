import { SerializerType as As } from '../../record/SerializerType'
import { FieldTypes } from '../FieldTypes'
import { FieldTags } from '../kinds'
import { at, type Sketches } from './Sketch'

export const media: Sketches = {
  [FieldTags.Photos]: { type: FieldTypes.Images, ...at(As.Images, '$.media.listing') },
  floorPlans: { type: FieldTypes.Images, ...at(As.Images, '$.media.listingFloorplans') },
  [FieldTags.Videos]: { type: FieldTypes.Videos, ...at(As.Videos, '$.media.listingVideos') },
  virtualTours: { type: FieldTypes.Videos, ...at(As.Videos, '$.media.listingVirtualTours') }
}
