import { createPassThroughUseCase, createSetUseCase } from '../createSetUseCase'

type PickedDate = Date | string | null

/** The draft stores dates as ISO strings. */
const isoText = (date?: PickedDate) => (date ? new Date(date).toISOString() : undefined)

export const SetCategoryTypeUseCase = createPassThroughUseCase('type', 'updateCategoryType')

export const SetListingTypeUseCase = createSetUseCase((listings, { id, type }: { id: string; type?: string | null }) =>
  listings.updateListingType(id, type, type === 'OPT' ? 'OPT' : undefined)
)

export const ToggleAuctionDateUseCase = createPassThroughUseCase('toggled', 'updateAuctionToggled')

export const SetAuctionDateUseCase = createSetUseCase((listings, { id, date }: { id: string; date?: PickedDate }) =>
  listings.updateAuction(id, isoText(date), date ? 'AUC' : undefined)
)

export const SetRentalTypeUseCase = createPassThroughUseCase('type', 'updateRentalType')

/** Stores the date from which the unit is available. A date replaces the answer "available now". */
export const SetAvailableDateUseCase = createSetUseCase(
  async (listings, { id, date }: { id: string; date?: PickedDate }) => {
    await listings.updateAvailable(id, isoText(date))
    if (date) await listings.updateAvailableNow(id)
  }
)

export const SetAvailableNowUseCase = createSetUseCase(async (listings, { id }: { id: string }) => {
  await listings.updateAvailableNow(id, true)
  await listings.updateAvailable(id)
})

export const SetLeaseTermUseCase = createSetUseCase(
  (listings, { id, code, description }: { id: string; code?: string | null; description?: string | null }) =>
    listings.updateLeaseCode(id, code, description)
)

export const SetCobrokeUseCase = createPassThroughUseCase('cobroke', 'updateCobroke')
export const SetReferenceNumberUseCase = createPassThroughUseCase('referenceNumber', 'updateReferenceNumber')

export const SetListerNameUseCase = createPassThroughUseCase('name', 'updateListerName')
export const SetListerMobileUseCase = createPassThroughUseCase('mobile', 'updateListerMobile')
export const SetListerPhoneUseCase = createPassThroughUseCase('phone', 'updateListerPhone')
export const SetListerLineIdUseCase = createPassThroughUseCase('lineId', 'updateListerLineId')
export const SetListerLicenseUseCase = createPassThroughUseCase('license', 'updateListerLicense')

/** Stores the lister's email addresses, which the agent enters on separate lines. */
export const SetListerEmailUseCase = createSetUseCase(
  (listings, { id, email }: { id: string; email?: string | null }) =>
    listings.updateListerEmail(id, email ? email.split(/\r?\n/).join(',') : undefined)
)
