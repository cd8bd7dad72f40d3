import { DateFormatter } from '../../../base/formats/DateFormatter'
import { codesOf, dataOf, inputOf } from '../details/detailsData'
import type { EditedListing } from '../listing/EditedListing'
import type { ListingInput } from '../listing/ListingInput'
import { placeAsRead } from '../location/legacy/locationForm'

/** What steps leave out where it is as it was read, as a save sends it. */
function asRead(listing: EditedListing) {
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
    location: placeAsRead(listing)
  } satisfies ListingInput
}

/** `own` with the members that only `sent` has, as `read` has them. */
function complete<T extends object>(own: T | undefined, sent: T | undefined, read: T): T {
  const isMissing = (name: string) => sent !== undefined && name in sent && !(own && name in own)
  return { ...Object.fromEntries(Object.entries(read).filter(([name]) => isMissing(name))), ...own } as T
}

/** With what a save without an answer has changed, and the agent has taken back since, as it was. */
function withTakenBack(input: ListingInput, unanswered: ListingInput, listing: EditedListing): ListingInput {
  const read = asRead(listing)
  const whole = complete(input, unanswered, read)
  for (const part of ['extension', 'location'] as const) {
    if (unanswered[part]) whole[part] = complete(input[part], unanswered[part], read[part])
  }
  return whole
}

type Fields = Record<string, unknown>
interface Shared {
  [name: string]: true | Shared
}

/** What colleagues and the marketplace's site change meanwhile, too. */
const shared: Shared = {
  ...{ salePrice: true, rentPrice: true, maintenanceFee: true, title: true, buildingFacilityCodes: true },
  ...{ images: true, floorPlans: true, photo360s: true, videos: true },
  description: { en_GB: true, ms_MY: true },
  extension: { isLiveTourAvailable: true }
}

/** Without what others may have changed since it was read. What a save without an answer has sent stays. */
function withoutUnchanged(whole: object, read: unknown, unanswered: unknown, members = shared): object {
  const before = { ...(read as Fields) }
  const sent = { ...(unanswered as Fields) }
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
 * What a step sends of its `input`. Of what others change, too, it leaves out whatever is as it was read: that would take
 * the place of something newer. What a save without an answer has sent goes out again, also where it was taken back:
 * nobody knows whether the service has that. What has to be sent whole is then completed by `withOthersChanges`.
 */
export function changesOf(
  input: ListingInput,
  read: ListingInput,
  listing?: EditedListing,
  unanswered?: ListingInput
): ListingInput {
  const whole = unanswered && listing ? withTakenBack(input, unanswered, listing) : input
  return withoutUnchanged(whole, read, unanswered)
}
