import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { BuildProfile } from '@platform/build/BuildProfile'
import type { Listing } from '@service/wrapper-listings/Listing'
import { phoneNumber } from './contactTexts'
import { TOWNSHIP_VALUE_OTHER } from './locationConstants'
import { ProjectType } from './ProjectType'
import { listerContacts } from './payload/offerSections'
import { RepositoryHelpers } from './payload/RepositoryHelpers'
import { unitFacts } from './payload/unitFacts'
import { shownLandUnit, squareMetres } from './thaiLand'

export type Answers = Partial<ListingCreationEntity>

/** Converts a saved listing to the draft's fields: the reverse of the update payload. */
export function readListing(saved: Listing, profile: BuildProfile): Answers {
  const listing = RepositoryHelpers.nullToUndefined(saved)
  const { dates, lease, price, location } = listing
  const { address, street, hdbEstate } = location ?? {}
  return {
    ...typeOf(listing),
    datesAvailable: dateOf(dates?.available),
    datesAuction: dateOf(dates?.auction),
    leaseCode: lease?.code,
    leaseText: lease?.text,
    leaseYearRemaining: lease?.yearRemaining,
    cobroke: listing.cobroke,
    referenceNumber: listing.referenceNumber,
    referenceNote: listing.referenceNote,
    ...contactsOf(listing, profile),
    listerType: listing.lister?.type,
    listerLicense: listing.lister?.metaByType?.[listing.lister.type]?.licence,

    street,
    googleMapsPlusCode: location?.googleMapsPlusCode,
    hdbEstate: hdbEstate?.code,
    postalCode: address?.postalCode,
    locationAddressBlock: address?.block,
    locationAddressFloor: address?.floor,
    locationAddressUnit: address?.unit,
    maskedLocation: address?.maskLocation,
    locationMaskUnitNumber: address?.maskUnitNumber,
    ...projectOf(listing, profile),

    priceType: price?.type,
    priceValue: price?.min,
    priceMaintenanceFee: price?.maintenanceFee,
    parkingFee: listing.parkingFee?.toString(),
    ...textsOf(listing, profile),
    ...unitOf(listing, profile)
  } as Answers
}

function typeOf({ listingType }: Listing): Answers {
  const { code, subTypeCode } = listingType ?? {}
  return {
    listingTypeCode: subTypeCode === 'OPT' ? 'OPT' : code,
    listingTypeSubTypeCode: subTypeCode,
    auctionDateToggled: subTypeCode === 'AUC'
  } as Answers
}

const contactsOf = (listing: Listing, profile: BuildProfile) =>
  Object.fromEntries(
    listerContacts.map(([type, field]) => {
      const value = RepositoryHelpers.getListerContact(listing, type)
      return [field, value && (type === 'mobile' || type === 'phone') ? phoneNumber(value, profile) : value]
    })
  )

const dateOf = (moment?: { timestamp?: number } | null) =>
  moment?.timestamp ? new Date(moment.timestamp * 1000).toISOString() : undefined

function projectOf({ project }: Listing, profile: BuildProfile) {
  const { verified, unverified } = project?.metaByType ?? {}
  const { subType, unitType } = (project?.type === ProjectType.Verified ? verified : unverified)?.property ?? {}
  const type = { propertySubType: subType, propertyUnitType: unitType, projectType: project?.type }
  if (project?.type === ProjectType.Verified) {
    return { ...type, projectIsVerified: true, projectId: verified?.id, projectLocationId: verified?.locationId }
  }
  const { names = [], locationLevels: levels, locationPoint } = unverified ?? {}
  const main = names.find(({ locale }) => profile !== BuildProfile.Thailand || locale === 'th')
  const [custom] = levels?.customLevels ?? []
  const isOutsideTownships = custom?.noDataForCertainLevel === true
  const isEnteredByHand = custom && !isOutsideTownships && Boolean(custom.customText)
  return {
    ...type,
    projectIsVerified: false,
    projectName: '',
    locationText: unverified?.name,
    propertyName: main?.text ?? unverified?.name,
    alternatePropertyName: names.find(each => each !== main && each.locale === 'en')?.text,
    developerName: unverified?.developerName,
    tenure: unverified?.tenureCode,
    completionYear: unverified?.completionYear ? String(unverified.completionYear) : undefined,
    projectFloors: unverified?.floors,
    propertyFacilities: joined(unverified?.facilities),
    latitude: locationPoint?.lat,
    longitude: locationPoint?.lon,
    region: levels?.level200Id,
    state: levels?.level300Id,
    district: levels?.level500Id,
    // In Thailand, some listings have their city saved as a district.
    city: levels?.level600Id ?? (profile === BuildProfile.Thailand ? levels?.level500Id : undefined),
    township: levels?.level700Id ?? (isEnteredByHand ? TOWNSHIP_VALUE_OTHER.value : undefined),
    townshipText: isEnteredByHand ? custom.customText : undefined,
    listingInTownship: isOutsideTownships
  }
}

function textsOf(listing: Listing, profile: BuildProfile) {
  const fields = (['primary', 'secondary'] as const).flatMap(place =>
    (['Headline', 'Description'] as const).flatMap(kind => {
      const text = RepositoryHelpers.getHeadlineDescription(listing, place === 'primary', kind === 'Headline', profile)
      return [
        [`${place}${kind}Text`, text?.text],
        [`${place}${kind}Locale`, text?.locale],
        [`${place}${kind}Brand`, text?.brand]
      ]
    })
  )
  return Object.fromEntries(fields)
}

function unitOf({ unitDetails }: Listing, profile: BuildProfile) {
  const { configuration, dimensions, ...details } = unitDetails ?? {}
  const record = (name: string) => (details[name] ?? {}) as Record<string, unknown>
  const { floor, land, room } = dimensions ?? {}
  const { isBumiLot, centralAircon, centralAirconHours: hours } = details
  return {
    ...Object.fromEntries(Object.entries(unitFacts).map(([member, [field]]) => [field, details[member]])),
    unitDetailsCentralAircon: hours === undefined ? centralAircon : hours !== '0',
    unitDetailsCentralAirconHours: hours,
    unitDetailsBedrooms: configuration?.bedrooms,
    unitDetailsBathrooms: configuration?.bathrooms,
    unitDetailsExtrarooms: configuration?.extrarooms,
    unitDetailsFloorSizeValue: floor?.size?.[0]?.value,
    unitDetailsFloorSizeUom: floor?.size?.[0]?.unit,
    unitDetailsFloorLengthValue: floor?.length,
    unitDetailsFloorWidthValue: floor?.width,
    ...landSize(land?.size?.[0], profile),
    unitDetailsLandLengthValue: land?.length,
    unitDetailsLandWidthValue: land?.width,
    unitDetailsRoomSizeValue: room?.size?.[0]?.value,
    titleType: record('titleType').code,
    landTitleType: record('landTitleType').code,
    bumiLot: isBumiLot === undefined ? undefined : String(isBumiLot),
    unitDetailsFurnishingDetails: joined(details.furnishingDetails),
    unitDetailsFeatures: joined(details.features),
    unitDetailsPropertyUse: joined(details.propertyUse),
    unitDetailsElectricitySupply: record('electricity').supply,
    unitDetailsElectricityPhase: record('electricity').phase,
    unitDetailsLiftCargo: record('lift').cargo,
    unitDetailsLiftTotalPassenger: record('lift').totalPassenger,
    unitDetailsLiftCapacity: record('lift').capacity
  }
}

const joined = (codes: unknown) => (Array.isArray(codes) && codes.length > 0 ? codes.join(',') : undefined)

/** In Thailand, land is stored in square metres, whatever unit is shown. */
function landSize(size: { value: number; unit: string } | undefined, profile: BuildProfile) {
  const factor = size && squareMetres[size.unit]
  if (profile !== BuildProfile.Thailand || !size || !factor) {
    return { unitDetailsLandSizeValue: size?.value, unitDetailsLandSizeUom: size?.unit }
  }
  return {
    unitDetailsLandSizeValue: size.value * factor,
    unitDetailsLandSizeUom: 'sqm',
    unitDetailsLandSizeShownUom: size.unit === 'sqm' ? shownLandUnit(size.value) : size.unit
  }
}
