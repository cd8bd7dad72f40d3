import type { BuildProfile } from '@platform/build/BuildProfile'
import { errorOf, type Fields } from '../testing/errorOf'
import * as allChecks from './validateUseCases'

const checks = { ...allChecks }
type Check = Extract<keyof typeof checks, `Validate${string}`>

const home = { projectCategoryTypeCode: 'R', listingTypeCode: 'SALE', city: 'KL' }
const publicFlat = { ...home, propertySubType: 'HDB' }
const land = { ...home, propertySubType: 'BLAND' }
const leasehold = { ...home, tenure: 'L' }
const other = { ...home, township: 'other' }

test.each<[Check, BuildProfile, Fields, string | undefined]>([
  ['ValidatePropertyTypeUseCase', 'sg', {}, 'InvalidPropertyType'],
  ['ValidatePropertySubTypeUseCase', 'sg', {}, 'InvalidPropertySubType'],
  ['ValidatePropertySubTypeUseCase', 'sg', { listingEditPermissions: { propertySubType: false } }, undefined],
  ['ValidateDistrictUseCase', 'sg', { ...home, listingEditPermissions: { district: false } }, undefined],
  ['ValidatePropertyUnitTypeUseCase', 'sg', {}, 'InvalidPropertyUnitType'],
  ['ValidatePropertyUnitTypeUseCase', 'sg', { propertySubType: 'OTHER' }, undefined],
  ['ValidateStateUseCase', 'my', {}, 'InvalidState'],
  ['ValidateStateUseCase', 'sg', {}, undefined],
  ['ValidateCityUseCase', 'my', {}, 'InvalidCity'],
  ['ValidateAreaUseCase', 'my', {}, undefined],
  ['ValidateDistrictUseCase', 'sg', home, 'InvalidDistrict'],
  ['ValidateDistrictUseCase', 'sg', publicFlat, undefined],
  ['ValidateCityUseCase', 'th', { ...home, city: null }, 'InvalidCity'],
  ['ValidateHdbEstateUseCase', 'sg', { ...publicFlat, projectType: 'unverified' }, 'InvalidHdbEstate'],
  ['ValidateHdbEstateUseCase', 'sg', { ...publicFlat, projectType: 'verified' }, undefined],

  ['ValidateTitleTypeUseCase', 'my', { ...home, locationText: 'Bangsar' }, 'InvalidTitleType'],
  ['ValidateTitleTypeUseCase', 'my', { ...home, locationText: ' ' }, undefined],
  ['ValidateLandTitleTypeUseCase', 'my', land, 'InvalidLandTitleType'],
  ['ValidateLandTitleTypeUseCase', 'my', { ...land, city: null }, undefined],
  ['ValidateLandTitleTypeUseCase', 'my', { ...land, projectIsVerified: true }, undefined],
  ['ValidateTenureUseCase', 'sg', home, 'EmptyTenure'],
  ['ValidateTenureUseCase', 'sg', { ...home, projectIsVerified: true }, undefined],
  ['ValidateTenureUseCase', 'sg', {}, undefined],
  ['ValidateLeaseYearRemainingUseCase', 'my', leasehold, undefined],
  ['ValidateLeaseYearRemainingUseCase', 'my', { ...leasehold, leaseYearRemaining: '99 years' }, undefined],
  ['ValidateLeaseYearRemainingUseCase', 'my', { ...leasehold, leaseYearRemaining: 0 }, 'InvalidLeaseYearRemaining'],
  [
    'ValidateLeaseYearRemainingUseCase',
    'my',
    { ...leasehold, leaseYearRemaining: '1000' },
    'InvalidLeaseYearRemaining'
  ],
  ['ValidateLeaseYearRemainingUseCase', 'my', { ...leasehold, leaseYearRemaining: 'x' }, 'InvalidLeaseYearRemaining'],

  ['ValidateStreetUseCase', 'sg', { street: 'x'.repeat(251) }, 'InvalidStreet'],
  ['ValidateLocationTextUseCase', 'sg', { locationText: 'x'.repeat(101) }, 'InvalidLocationText'],
  ['ValidatePropertyNameUseCase', 'sg', { propertyName: ' ' }, 'EmptyPropertyName: location_property_name_empty_error'],
  ['ValidatePropertyNameUseCase', 'sg', { propertyName: ` ${'x'.repeat(100)} ` }, undefined],
  [
    'ValidatePropertyNameUseCase',
    'sg',
    { propertyName: 'x'.repeat(101) },
    'PropertyNameTooLong: location_property_name_max_error'
  ],
  [
    'ValidateAlternatePropertyNameUseCase',
    'th',
    { alternatePropertyName: 'x'.repeat(101) },
    'InvalidAlternatePropertyName: Invalid AlternatePropertyName'
  ],

  ['ValidateCompletionYearUseCase', 'sg', { ...home, completionYear: '0' }, undefined],
  ['ValidateCompletionYearUseCase', 'sg', { ...home, completionYear: '1850' }, undefined],
  [
    'ValidateCompletionYearUseCase',
    'sg',
    { ...home, completionYear: '2051' },
    'InvalidCompletionYearRange: location_completion_year_range_error'
  ],
  [
    'ValidateCompletionYearUseCase',
    'sg',
    { ...home, completionYear: ' 2000' },
    'InvalidCompletionYearFormat: location_completion_year_error'
  ],
  ['ValidateCompletionYearUseCase', 'sg', { ...home, listingTypeCode: 'RENT', completionYear: 'x' }, undefined],
  ['ValidatePostalCodeUseCase', 'sg', { postalCode: '12345' }, 'InvalidPostalCode'],
  ['ValidatePostalCodeUseCase', 'my', { postalCode: '12345' }, undefined],
  ['ValidatePostalCodeUseCase', 'my', { postalCode: '' }, undefined],
  ['ValidateTownshipUseCase', 'my', home, 'InvalidTownship'],
  ['ValidateTownshipUseCase', 'my', { ...home, listingInTownship: true }, undefined],
  ['ValidateTownshipTextUseCase', 'my', { ...other, townshipText: ' ' }, 'EmptyTownshipText: empty_error'],
  [
    'ValidateTownshipTextUseCase',
    'my',
    { ...other, townshipText: 'x'.repeat(51) },
    'TooLongTownshipText: location_township_text_error'
  ],

  [
    'ValidateGoogleMapsPlusCodeUseCase',
    'my',
    { ...home, googleMapsPlusCode: '6PM34M2X+AB' },
    'InvalidGoogleMapsPlusCode'
  ],
  ['ValidateGoogleMapsPlusCodeUseCase', 'my', { ...home, googleMapsPlusCode: '6PM34M2X+CV' }, undefined],
  ['ValidateGoogleMapsPlusCodeUseCase', 'th', { googleMapsPlusCode: 'Bangkok' }, 'InvalidGoogleMapsPlusCode'],
  ['ValidateGoogleMapsPlusCodeUseCase', 'my', { ...home, googleMapsPlusCode: '4M2X+CV3' }, undefined],
  [
    'ValidateGoogleMapsPlusCodeUseCase',
    'my',
    { ...home, googleMapsPlusCode: 'XPM34M2+CV' },
    'InvalidGoogleMapsPlusCode'
  ],
  ['ValidateGoogleMapsPlusCodeUseCase', 'my', { ...home, googleMapsPlusCode: '4M2X+CV\n' }, 'InvalidGoogleMapsPlusCode']
])('%s in %s, %j: %s', async (check, market, fields, expected) => {
  expect(await errorOf(checks[check], market, fields)).toBe(expected)
})
