import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { BuildProfile } from '@platform/build/BuildProfile'
import type { DescriptionRequest } from '@service/experiment-agent/ChatGptApi'
import type { FieldsVisibility } from '../fieldsVisibility'
import { isMaskedByDefault } from '../locationMask'
import { usualUnit } from './constructUnitDimensions'

/** Kinds of places to look for near the home. */
const amenities = 'subway_station,school,supermarket,shopping_mall'

/**
 * Builds the request to the text generator. Leaves out fields that the editor hides and, if the location is hidden, the
 * exact address. `room` is the name of the room type, for rented rooms.
 */
export function constructDescriptionRequest(
  home: ListingCreationEntity,
  visibility: FieldsVisibility,
  profile: BuildProfile,
  room: string | undefined
): Omit<DescriptionRequest, 'availability' | 'selectedFeatures'> {
  const isMasked = home.maskedLocation ?? isMaskedByDefault(home)
  const isRoom = visibility.isUnitDetailsRoomSizeValueVisible
  const type = home.projectPropertySubTypeText
  return {
    saleType: home.listingTypeCode,
    bedroom: visibility.isBedroomVisible ? home.unitDetailsBedrooms : null,
    bathroom: visibility.isBathroomVisible ? home.unitDetailsBathrooms : null,
    ...sizeOf(home, visibility, profile),
    propertyType: isRoom && room ? [room, type && `(${type})`].filter(Boolean).join(' ') : type,
    address: [!isMasked && home.streetNumber, home.streetName, home.country].filter(Boolean).join(', '),
    amenities,
    latitude: isMasked ? roundCoordinate(home.latitude) : home.latitude,
    longitude: isMasked ? roundCoordinate(home.longitude) : home.longitude,
    diversityFriendly: visibility.isTenantEligibilityVisible && Boolean(home.unitDetailsTenantEligibility),
    selectedProjectAmenities: home.propertyFacilities ?? undefined
  }
}

function sizeOf(home: ListingCreationEntity, visibility: FieldsVisibility, profile: BuildProfile) {
  if (visibility.isUnitDetailsRoomSizeValueVisible) {
    return { area: home.unitDetailsRoomSizeValue, areaType: usualUnit(profile) }
  }
  if (visibility.isUnitDetailsFloorSizeValueVisible && home.unitDetailsFloorSizeValue !== null) {
    return { area: home.unitDetailsFloorSizeValue, areaType: home.unitDetailsFloorSizeUom }
  }
  const isLandShown = visibility.isUnitDetailsLandSizeUomVisible
  return {
    area: isLandShown ? home.unitDetailsLandSizeValue : null,
    areaType: isLandShown ? home.unitDetailsLandSizeUom : null
  }
}

/** Rounds to about a hundred metres. */
const roundCoordinate = (degrees: number | string | null) => (degrees ? Number(Number(degrees).toFixed(3)) : degrees)
