import { FieldName } from '@core/database/FieldName'
import type { ListingRecord } from '../../record/ListingRecord'
import { read } from '../../record/paths'
import { isOnRequest } from '../../record/price'
import { isFieldShown } from '../../rules/isFieldShown'
import { minFloorSizeValidation } from '../../rules/minFloorSizeValidation'
import { propertyOf } from '../../rules/propertyOf'
import type { QualityCriterion } from './idealQualityScore'

type Advice =
  | 'photos'
  | 'films'
  | 'description'
  | 'floorplans'
  | 'library_photos'
  | 'location'
  | 'price'
  | 'low_price'
  | 'sizes'
  | 'rooms'
  | 'furnishing'
  | 'unit_number'
  | 'unit_features'

export interface Suggestion {
  advice: Advice
  /** How much following the suggestion would raise the listing's score, in percent of the maximum. */
  gain: number
  /** A criterion that the listing meets if the agent follows the suggestion. */
  criterion: QualityCriterion
}

/** Whether there is a value. 0 counts, because a studio has 0 bedrooms. */
const isGiven = (value: unknown) => value !== undefined && value !== null && String(value) !== ''

const has =
  (...paths: string[]) =>
  (listing: ListingRecord) =>
    paths.some(path => isGiven(read(listing, path)))

const counts = ({ media = {} }: ListingRecord) => ({
  photos: media.listing?.length ?? 0,
  videos: (media.listingVideos?.length ?? 0) + (media.listingVirtualTours?.length ?? 0),
  plans: (media.listingFloorplans?.length ?? 0) + (media.propertyFloorplans?.length ?? 0),
  library: media.property?.length ?? 0,
  excluded: media.excluded?.length ?? 0
})

const hasPrice = (listing: ListingRecord) => has('$.price.value')(listing) || isOnRequest(listing)

/**
 * The advice for each criterion, with a function that returns whether the listing meets the criterion. If there is a
 * `field`, the criterion only applies to listings with that field.
 */
const rules: Record<string, [advice: Advice, isMet: (listing: ListingRecord) => boolean, field?: FieldName]> = {
  '3_user_photos': ['photos', listing => counts(listing).photos >= 3],
  '1_user_photo': ['photos', listing => counts(listing).photos >= 1],
  videos_or_virtual_tours: ['films', listing => counts(listing).videos > 0],
  description: ['description', has('$.localizedDescription', '$.descriptions.en', '$.descriptions.th')],
  floorplans: ['floorplans', listing => counts(listing).plans > 0],
  landarea: ['sizes', has('$.sizes.landArea.0.value'), FieldName.UnitDetailsLandSizeUom],
  furnishing: ['furnishing', has('$.propertyUnit.furnishingCode'), FieldName.UnitDetailsFurnishing],
  property: ['location', has('$.property.id')],
  // Only suggest library photos if the agent has hidden all of them. If none are hidden, the project has no photos.
  property_photo: ['library_photos', listing => counts(listing).library > 0 || counts(listing).excluded === 0],
  location: ['location', has('$.location.latitude')],
  price: ['price', hasPrice],
  minPrice: ['low_price', listing => !hasPrice(listing) || minFloorSizeValidation(listing)],
  min_psu: ['low_price', listing => !hasPrice(listing) || minFloorSizeValidation(listing)],
  bedrooms: ['rooms', has('$.sizes.bedrooms.value'), FieldName.UnitDetailsBedrooms],
  bathrooms: ['rooms', has('$.sizes.bathrooms.value'), FieldName.UnitDetailsBathrooms],
  floorarea: ['sizes', has('$.sizes.floorArea.0.value'), FieldName.UnitDetailsFloorSizeValue],
  unit_number: ['unit_number', has('$.location.unit'), FieldName.LocationAddressFloor],
  unit_features: ['unit_features', has('$.propertyUnit.features'), FieldName.UnitDetailsFeatures]
}

/** Returns suggestions for improving the listing, the best first. */
export function suggestionsFor(listing: ListingRecord, criteria: readonly QualityCriterion[]): Suggestion[] {
  const { group = '' } = propertyOf(listing)
  const counted = criteria.filter(({ key, property_type_group: groups }) => {
    const field = rules[key]?.[2]
    return rules[key] && (groups.length === 0 || groups.includes(group)) && (!field || isFieldShown(field, listing))
  })
  const total = counted.reduce((sum, { weight }) => sum + weight, 0)
  const found = new Map<Advice, Suggestion>()
  for (const criterion of counted) {
    const [advice, isMet] = rules[criterion.key]!
    if (isMet(listing)) continue
    const gain = (found.get(advice)?.gain ?? 0) + (criterion.weight / total) * 100
    found.set(advice, { criterion, ...found.get(advice), advice, gain })
  }
  return [...found.values()].sort((one, other) => other.gain - one.gain)
}
