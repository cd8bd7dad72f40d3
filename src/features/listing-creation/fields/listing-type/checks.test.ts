import { marketDate, startInMarket } from '@core/dates/marketClock'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { errorOf, type Fields } from '../testing/errorOf'
import * as allChecks from './validateUseCases'

const checks = { ...allChecks }
type Check = Extract<keyof typeof checks, `Validate${string}`>

const sale = { projectCategoryTypeCode: 'R', listingTypeCode: 'SALE' }
const rent = { ...sale, listingTypeCode: 'RENT' }
const auction = { ...sale, auctionDateToggled: true }
const today = startInMarket(marketDate()).toISOString()
const inAnHour = new Date(Date.now() + 3_600_000).toISOString()

test.each<[Check, BuildProfile, Fields, boolean[], string | undefined]>([
  ['ValidateListingTypeUseCase', 'sg', {}, [], 'InvalidListingType'],
  ['ValidateListingTypeUseCase', 'sg', sale, [], undefined],
  ['ValidateRentalTypeUseCase', 'sg', rent, [], 'InvalidRentalType'],
  ['ValidateRentalTypeUseCase', 'sg', { ...rent, unitDetailsRentalType: 'ROOM' }, [], undefined],
  ['ValidateRentalTypeUseCase', 'sg', { ...rent, projectCategoryTypeCode: 'C' }, [], undefined],

  ['ValidateAuctionDateUseCase', 'sg', sale, [], undefined],
  ['ValidateAuctionDateUseCase', 'sg', auction, [], 'EmptyAuctionDate'],
  ['ValidateAuctionDateUseCase', 'sg', { ...auction, datesAuction: '2020-01-01' }, [], 'PastAuctionDate'],
  ['ValidateAuctionDateUseCase', 'sg', { ...auction, datesAuction: '2020-01-01', statusCode: 'ACT' }, [], undefined],
  ['ValidateAuctionDateUseCase', 'sg', { ...auction, datesAuction: 'soon' }, [], 'PastAuctionDate'],
  ['ValidateAuctionDateUseCase', 'sg', { ...auction, datesAuction: today }, [], undefined],
  ['ValidateAvailableDateUseCase', 'sg', sale, [], 'InvalidAvailableDate'],
  ['ValidateAvailableDateUseCase', 'sg', { ...sale, datesAvailable: inAnHour }, [], undefined],
  ['ValidateAvailableDateUseCase', 'sg', { ...sale, unitDetailsIsAvailableNow: true }, [], undefined],
  ['ValidateAvailableDateUseCase', 'sg', auction, [], undefined],
  ['ValidateAvailableDateUseCase', 'sg', {}, [], undefined],

  ['ValidateListerNameUseCase', 'sg', {}, [true], 'EmptyListerName'],
  ['ValidateListerNameUseCase', 'sg', {}, [false], undefined],
  ['ValidateListerNameUseCase', 'my', {}, [true], undefined],
  ['ValidateListerEmailUseCase', 'th', {}, [true], 'EmptyListerEmail'],
  ['ValidateListerEmailUseCase', 'th', { listerEmail: 'ann@example.com, b.c@d-e.co.th' }, [true], undefined],
  [
    'ValidateListerEmailUseCase',
    'th',
    { listerEmail: 'ann@example.com,,bob@example.com' },
    [true],
    'InvalidListerEmail'
  ],
  ['ValidateListerEmailUseCase', 'th', { listerEmail: 'ann@example' }, [true], 'InvalidListerEmail'],
  ['ValidateListerMobileUseCase', 'sg', {}, [true], 'EmptyListerMobile'],
  ['ValidateListerMobileUseCase', 'sg', { listerMobile: '91234567' }, [true], undefined],
  ['ValidateListerMobileUseCase', 'sg', { listerMobile: '71234567' }, [true], 'InvalidListerMobile'],
  ['ValidateListerMobileUseCase', 'sg', { listerMobile: '9123 4567' }, [true], 'InvalidListerMobile'],
  ['ValidateListerMobileUseCase', 'th', { listerMobile: '0812345678' }, [true], undefined],
  ['ValidateListerPhoneUseCase', 'th', { listerPhone: '812345678' }, [], 'InvalidListerPhone'],
  ['ValidateListerPhoneUseCase', 'th', {}, [], undefined],

  ['ValidateListerLicenseUseCase', 'sg', {}, [false, false], undefined],
  ['ValidateListerLicenseUseCase', 'sg', {}, [true, false], 'EmptyListerLicense'],
  ['ValidateListerLicenseUseCase', 'sg', {}, [true, true], undefined],
  [
    'ValidateListerLicenseUseCase',
    'sg',
    { listerLicense: 'R1', pendingFetchLicense: true },
    [true, true],
    'PendingFetchLicense'
  ],
  ['ValidateListerLicenseUseCase', 'sg', { listerLicense: 'R1', pendingFetchLicense: false }, [true, false], undefined]
])('%s in %s, %j %j: %s', async (check, market, fields, flags, expected) => {
  expect(await errorOf(checks[check] as never, market, fields, ...flags)).toBe(expected)
})
