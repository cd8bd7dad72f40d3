import { FieldName } from '@core/database/FieldName'
import { marketDate, startInMarket } from '@core/dates/marketClock'
import { isEmail } from '@core/forms/isEmail'
import { BuildProfile } from '@platform/build/BuildProfile'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { createValidateUseCase } from '../createValidateUseCase'

class EmptyCategoryType extends Error {}
/** The category is always required, because all later questions depend on it. */
export const ValidateCategoryTypeUseCase = createValidateUseCase(
  undefined,
  draft => !draft.projectCategoryTypeCode && new EmptyCategoryType(),
  FieldName.ProjectCategoryTypeCode
)

class InvalidListingType extends Error {}
export const ValidateListingTypeUseCase = createValidateUseCase(
  undefined,
  draft => !draft.listingTypeCode && new InvalidListingType(),
  FieldName.ListingTypeCode
)

class InvalidRentalType extends Error {}
export const ValidateRentalTypeUseCase = createValidateUseCase(
  FieldName.UnitDetailsRentalType,
  ({ projectCategoryTypeCode, listingTypeCode, unitDetailsRentalType }) => {
    if (projectCategoryTypeCode === 'C' || !listingTypeCode || listingTypeCode === 'SALE') return undefined
    return !(listingTypeCode === 'RENT' && unitDetailsRentalType) && new InvalidRentalType()
  }
)

export class EmptyAuctionDate extends Error {}
class PastAuctionDate extends Error {}
/** An auction date in the past must not block changes to a live listing. */
export const ValidateAuctionDateUseCase = createValidateUseCase(
  FieldName.AuctionDateToggled,
  ({ auctionDateToggled, datesAuction, statusCode }) => {
    if (!auctionDateToggled) return undefined
    if (!datesAuction) return new EmptyAuctionDate()
    const isOver = !(Date.parse(datesAuction) >= startInMarket(marketDate()).getTime())
    return isOver && statusCode !== ListingStatus.Active && new PastAuctionDate()
  }
)

class InvalidAvailableDate extends Error {}
export const ValidateAvailableDateUseCase = createValidateUseCase(
  FieldName.DatesAvailable,
  ({ listingTypeCode, auctionDateToggled, unitDetailsIsAvailableNow, datesAvailable }) =>
    Boolean(listingTypeCode) &&
    !auctionDateToggled &&
    !unitDetailsIsAvailableNow &&
    !datesAvailable &&
    new InvalidAvailableDate()
)

class EmptyListerName extends Error {}
export const ValidateListerNameUseCase = createValidateUseCase(
  FieldName.ListerName,
  ({ listerName }, _profile, isRequired: boolean) => isRequired && !listerName && new EmptyListerName()
)

export class EmptyListerEmail extends Error {}
class InvalidListerEmail extends Error {}
export const ValidateListerEmailUseCase = createValidateUseCase(
  FieldName.ListerEmail,
  ({ listerEmail }, _profile, isRequired: boolean) => {
    if (!isRequired) return undefined
    if (!listerEmail) return new EmptyListerEmail()
    return !listerEmail.split(',').every(each => isEmail(each.trim())) && new InvalidListerEmail()
  }
)

/** Patterns for the listers' phone numbers, by market. Other markets don't ask for phone numbers. */
const phoneNumbers: { [P in BuildProfile]?: RegExp } = {
  [BuildProfile.Singapore]: /^[89]\d{7}$/,
  [BuildProfile.Thailand]: /^0[689]\d{8}$/
}

const isPhoneNumber = (text: string, profile: BuildProfile) => phoneNumbers[profile]?.test(text) ?? true

export class EmptyListerMobile extends Error {}
class InvalidListerMobile extends Error {}
export const ValidateListerMobileUseCase = createValidateUseCase(
  FieldName.ListerMobile,
  ({ listerMobile }, profile, isRequired: boolean) => {
    if (!isRequired) return undefined
    if (!listerMobile) return new EmptyListerMobile()
    return !isPhoneNumber(listerMobile, profile) && new InvalidListerMobile()
  }
)

class InvalidListerPhone extends Error {}
export const ValidateListerPhoneUseCase = createValidateUseCase(
  FieldName.ListerPhone,
  ({ listerPhone }, profile) =>
    Boolean(listerPhone) && !isPhoneNumber(listerPhone as string, profile) && new InvalidListerPhone()
)

export class EmptyListerLicense extends Error {}
export class PendingFetchLicense extends Error {}
export const ValidateListerLicenseUseCase = createValidateUseCase(
  FieldName.ListerLicense,
  ({ listerLicense, pendingFetchLicense }, _profile, isCorporate: boolean, isDeveloper: boolean) => {
    if (!isCorporate || (isDeveloper && !pendingFetchLicense)) return undefined
    if (pendingFetchLicense) return new PendingFetchLicense()
    return !listerLicense && new EmptyListerLicense()
  }
)
