import { DateFormatter } from '../../../base/formats/DateFormatter'
import { codesOf, dataOf, inputOf } from '../details/detailsData'
import type { EditedListing } from '../listing/EditedListing'
import type { ListingInput } from '../listing/ListingInput'
import { savedLocationInput } from '../location/legacy/locationForm'

/** Converts a loaded listing to a mutation input. Includes values that steps only send if they have changed. */
function savedInputOf(listing: EditedListing) {
  const { extension } = listing
  const details = inputOf(dataOf(listing), listing, false)
  return {
    ...details,
    propertyTypeCode: listing.propertyType?.code,
    propertyGroupTypeCode: listing.propertyGroupType?.code,
    propertyCategoryTypeCode: listing.propertyCategoryType?.code,
    storeyCode: listing.storeyCode,
    auctionDate: DateFormatter.dayInMalaysia(listing.auctionDate) || null,
    buildingFacilityCodes: codesOf(listing.buildingFacilities),
    extension: { ...details.extension, availableDate: DateFormatter.dayInMalaysia(extension?.availableDate) || null },
    location: savedLocationInput(listing)
  } satisfies ListingInput
}

/** Returns `own`, plus the loaded value of each property that only `sent` contains, to undo an earlier save. */
function addMissing<T extends object>(own: T | undefined, sent: T | undefined, loadedInput: T): T {
  const isMissing = (name: string) => sent !== undefined && name in sent && !(own && name in own)
  return { ...Object.fromEntries(Object.entries(loadedInput).filter(([name]) => isMissing(name))), ...own } as T
}

/**
 * Adds the fields that the agent has changed back after a save whose response was lost. The service may have saved the
 * earlier values, so these fields have to be sent again.
 */
function withUndoneChanges(input: ListingInput, unconfirmed: ListingInput, listing: EditedListing): ListingInput {
  const loadedInput = savedInputOf(listing)
  const whole = addMissing(input, unconfirmed, loadedInput)
  for (const part of ['extension', 'location'] as const) {
    if (unconfirmed[part]) whole[part] = addMissing(input[part], unconfirmed[part], loadedInput[part])
  }
  return whole
}

type Fields = Record<string, unknown>
interface Shared {
  [name: string]: true | Shared
}

/** Fields that colleagues or the marketplace's website may change while the agent edits the listing. */
const shared: Shared = {
  ...{ salePrice: true, rentPrice: true, maintenanceFee: true, title: true },
  ...{ unitFeatureCodes: true, buildingFacilityCodes: true },
  ...{ images: true, floorPlans: true, photo360s: true, videos: true },
  description: { en_GB: true, ms_MY: true },
  extension: { isLiveTourAvailable: true }
}

/** Leaves out unchanged fields that can also be edited elsewhere, unless an earlier save of them got no response. */
function withoutUnchanged(whole: object, loadedInput: unknown, unconfirmed: unknown, members = shared): object {
  const before = { ...(loadedInput as Fields) }
  const sent = { ...(unconfirmed as Fields) }
  const changed = Object.entries(whole).flatMap(([name, value]) => {
    const isShared = members[name]
    if (typeof isShared === 'object' && value) {
      const part = withoutUnchanged(value, before[name], sent[name], isShared)
      return Object.keys(part).length > 0 ? [[name, part]] : []
    }
    const isSent = !isShared || name in sent || JSON.stringify(value) !== JSON.stringify(before[name])
    return isSent ? [[name, value]] : []
  })
  return Object.fromEntries(changed)
}

/**
 * Returns the part of `input` that a step has to send. Leaves out unchanged fields that can also be edited elsewhere,
 * because they could overwrite newer values. If the response to an earlier save was lost, sends its fields again,
 * because the service may have saved them. `withOthersChanges` then completes photo lists and descriptions, which can
 * only be saved as a whole.
 */
export function changesOf(
  input: ListingInput,
  loadedInput: ListingInput,
  listing?: EditedListing,
  unconfirmed?: ListingInput
): ListingInput {
  const whole = unconfirmed && listing ? withUndoneChanges(input, unconfirmed, listing) : input
  return withoutUnchanged(whole, loadedInput, unconfirmed)
}
