import { getFieldsConfig } from '@core/database/getFieldsConfig'
import { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { BuildProfile } from '@platform/build/BuildProfile'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { fieldsVisibility } from '../fieldsVisibility'
import { constructCreateListingPayload } from './constructCreateListingPayload'
import { constructUpdateListingPayload } from './constructUpdateListingPayload'
import { getNumberFieldValue } from './fieldValues'
import { MissingTextError, RepositoryHelpers } from './RepositoryHelpers'
import { unchangedFieldsToSend } from './unchangedFieldsToSend'

const text = { primaryHeadlineText: 'Corner home', primaryDescriptionText: 'Bright' }
const flat = { projectCategoryTypeCode: 'R', propertyType: 'N', propertySubType: 'CONDO', listingTypeCode: 'SALE' }
const hdb = { ...flat, propertyType: 'H', propertySubType: 'HDB' }
const factory = { projectCategoryTypeCode: 'C', propertyType: 'C', propertySubType: 'FAC', listingTypeCode: 'SALE' }
const office = { projectCategoryTypeCode: 'C', propertyType: 'C', propertySubType: 'OFF', listingTypeCode: 'RENT' }

type Fields = Partial<ListingCreationEntity>

const draftOf = (fields: Fields): ListingCreationEntity => ({ ...ListingCreationEntity.blank, ...text, ...fields })

const create = (fields: Fields, profile: BuildProfile = 'sg') => {
  const draft = draftOf(fields)
  return constructCreateListingPayload(draft, fieldsVisibility(draft, getFieldsConfig(profile)), profile, 'sqft')
}
const update = (fields: Fields, profile: BuildProfile = 'sg', ...earlier: Fields[]) => {
  const config = getFieldsConfig(profile)
  const withVisibility = (draft: ListingCreationEntity) => ({ draft, visibility: fieldsVisibility(draft, config) })
  const { draft, visibility } = withVisibility(draftOf(fields))
  return constructUpdateListingPayload(draft, visibility, profile, 'sqft', ...earlier.map(draftOf).map(withVisibility))
}

test('a new listing leaves out hidden fields, whatever the draft holds', () => {
  const draft = draftOf({ street: 'Elm Walk', unitDetailsRamp: true, township: null })
  expect(constructCreateListingPayload(draft, {}, 'my')).toEqual({
    listingType: { code: null, subTypeCode: null },
    headlines: [{ text: 'Corner home' }],
    descriptions: [{ text: 'Bright' }],
    project: { type: 'unverified', metaByType: { unverified: { name: null } } },
    unitDetails: { tenantEligibility: false }
  })
  const rental = create({ ...flat, listingTypeCode: 'RENT', unitDetailsBathrooms: 2 })
  expect(rental.unitDetails).toEqual({ configuration: { bathrooms: 2 }, tenantEligibility: false })
  expect(() => create({ primaryHeadlineText: '' })).toThrow(new MissingTextError('The listing has no headline'))
})

const level = { level: 700, customText: null, noDataForCertainLevel: true }

type Case = [name: string, payload: () => ListingPayload, expected: object]

test.each<Case>([
  [
    'a lower ground floor, which is no second one',
    () => update({ ...flat, locationAddressFloor: 'LG2' }, 'sg', { ...flat, locationAddressFloor: '02' }),
    { location: { address: { floor: null } } }
  ],
  ['a high floor', () => create({ ...flat, locationAddressFloor: '105' }), { location: { address: { floor: '105' } } }],
  ['a studio', () => create({ ...flat, unitDetailsBedrooms: 0 }), { unitDetails: { configuration: { bedrooms: -1 } } }],
  [
    'a known project',
    () => create({ ...flat, projectIsVerified: true, projectId: 7, propertyName: 'Elm' }),
    { project: { type: 'verified', metaByType: { verified: { id: 7, property: { subType: 'CONDO' } } } } }
  ],
  [
    'a project without its id',
    () => update({ ...flat, projectIsVerified: true, propertyName: 'Elm' }),
    { project: { type: 'unverified', metaByType: { unverified: { names: [{ text: 'Elm', locale: 'en' }] } } } }
  ],
  [
    'a building in no township',
    () => create({ ...flat, township: 'other', listingInTownship: true, townshipText: 'Elm' }, 'my'),
    { project: { metaByType: { unverified: { locationLevels: { level700Id: null, customLevels: [level] } } } } }
  ],
  [
    'the developer of a building that was typed in',
    () => create({ ...flat, developerName: ' Elm Homes ' }),
    { project: { metaByType: { unverified: { developerName: 'Elm Homes' } } } }
  ],
  [
    'floors known from the project',
    () => create({ ...flat, projectDerivedInfoTotalFloors: 20 }),
    { project: { metaByType: { unverified: { floors: 20 } } } }
  ],
  [
    'emptied facts of a building',
    () => update({ ...flat, projectFloors: null, completionYear: '', propertyFacilities: '' }),
    { project: { metaByType: { unverified: { floors: null, completionYear: null, facilities: [] } } } }
  ],
  [
    'an option to buy',
    () => update({ listingTypeCode: 'OPT', listingEditPermissions: { listingType: false } }, 'th'),
    { listingType: { code: 'SALE', subTypeCode: 'OPT' } }
  ],
  [
    'an option to buy that is none any more',
    () => update({ listingTypeCode: 'RENT' }, 'th', { listingTypeCode: 'OPT' }),
    { listingType: { code: 'RENT', subTypeCode: null } }
  ],
  [
    'an auction switched off and on again',
    () => create({ ...flat, auctionDateToggled: true, datesAuction: '2027-02-01T00:00:00Z' }),
    { listingType: { code: 'SALE', subTypeCode: 'AUC' }, dates: { auction: { timestamp: 1801440000 } } }
  ],
  [
    'air-conditioning that the agent prefers not to tell',
    () => update({ ...office, unitDetailsCentralAirconHours: 'PNTS', unitDetailsCentralAircon: true }),
    { unitDetails: { centralAircon: null, centralAirconHours: 'PNTS' } }
  ],
  [
    'a ceiling that is not high after all',
    () => update({ ...factory, unitDetailsIsHighCeiling: false, unitDetailsCeilingHeight: 9 }),
    { unitDetails: { isHighCeiling: false, ceilingHeight: null } }
  ],
  [
    'contacts that were taken away',
    () => update({ ...flat, listerPhone: '', listerMobile: '' }, 'th'),
    { lister: { type: 'agent', metaByType: { agent: { contacts: [] } } } }
  ],
  [
    'the only address of a lister, which was taken away',
    () => update({ ...flat, listerEmail: null }, 'th', { ...flat, listerEmail: 'mei@example.com' }),
    { lister: { type: 'agent', metaByType: { agent: { contacts: [] } } } }
  ],
  ['an estate', () => update({ ...hdb, hdbEstate: '16' }), { location: { hdbEstate: { code: 16 } } }],
  [
    'a hidden block',
    () => update({ ...flat, propertyType: 'L', locationAddressBlock: '12', locationAddressFloor: 'G' }),
    { location: { address: { block: null, floor: null } } }
  ]
])('%s', (_, payload, expected) => {
  expect(payload()).toMatchObject(expected)
})

test.each([
  ['#10-12', '10', '12'],
  ['12-05', '12', '05'],
  ['10-12', '10', undefined],
  ['#B1-05', undefined, '05'],
  ['A-12', '12', undefined],
  ['F12', '12', undefined],
  ['Lv 12', '12', undefined],
  ['Floor: 12', '12', undefined],
  // "G-05" is unit 5 on the ground floor. The others are ambiguous.
  ['G-05', undefined, undefined],
  ['AB-12', undefined, undefined],
  ['Fl. B2', undefined, undefined]
])('the floor "%s" is sent as floor %s, unit %s', (locationAddressFloor, floor, unit) => {
  const address = create({ ...flat, locationAddressFloor }).location?.address
  expect([address?.floor, address?.unit]).toEqual([floor, unit])
})

test('an update leaves out what the agent may not change, including the estate', () => {
  const locked = { hdbEstate: false, locationText: false, propertySubType: false, propertyUnitType: false }
  const project = { projectIsVerified: true, projectId: 7 }
  const payload = update({ ...hdb, ...project, hdbEstate: '16', listingEditPermissions: locked })
  expect(payload).not.toHaveProperty('project')
  expect(payload.location).not.toHaveProperty('hdbEstate')
  expect(update(flat, 'my').location).toHaveProperty('hdbEstate', null)

  const room = { ...flat, listingTypeCode: 'RENT', unitDetailsRentalType: 'ROOM', unitDetailsPetFriendly: true }
  expect(update(room).unitDetails).toHaveProperty('petFriendly', true)
  expect(update({ ...room, listingEditPermissions: { petsAllowed: false } }).unitDetails).not.toHaveProperty(
    'petFriendly'
  )
})

test('an update leaves out unchanged fields that have been locked since the last save', () => {
  const saved = { ...flat, projectIsVerified: true, projectId: 7, street: 'Elm Walk' }
  const locked = { street: false, locationText: false, propertySubType: false }
  expect(update({ ...saved, listingEditPermissions: locked }, 'sg', saved)).toEqual({})
})

test('an update clears fields that the listing no longer has, and keeps those never shown in the flow', () => {
  const furnished = { unitDetailsFurnishing: 'FULL' }
  expect(update({ ...office, ...furnished }, 'sg', { ...flat, ...furnished })).toMatchObject({
    unitDetails: { furnishing: null }
  })
  expect(update({ ...office, ...furnished }, 'sg', office)).toEqual({})
  // Do the same after a save whose response was lost, because the listing may still be the office.
  expect(update(flat, 'sg', office, flat)).toMatchObject({ unitDetails: { furnishing: null } })
})

test('a changed text keeps its language and marketplace, whatever others have changed in the list', () => {
  const before = draftOf({ primaryHeadlineLocale: 'en', primaryHeadlineBrand: 'kvo' })
  const after = draftOf({ ...before, primaryHeadlineText: 'Quiet corner' })
  const fields = unchangedFieldsToSend(after, [{ draft: before, visibility: {} }], 'my')
  expect(fields.filter(field => field.startsWith('primary'))).toEqual([
    'primaryDescriptionText',
    'primaryDescriptionLocale',
    'primaryDescriptionBrand'
  ])
})

test('another project clears the floor plans chosen from the previous one', () => {
  const inProject = (projectId: number | string) => ({
    ...flat,
    projectIsVerified: true,
    projectId,
    mediaIncluded: [],
    mediaExcluded: []
  })
  const choices = { excludedProjectPhotos: [], includedProjectFloorPlans: [] }
  expect(update(inProject('8'), 'sg', inProject(7))).toMatchObject({ media: choices })
  expect(update(inProject('7'), 'sg', inProject(7))).not.toHaveProperty('media')
})

test('a private note stays when its reference number is cleared', () => {
  const noted = { ...flat, referenceNumber: 'A-17', referenceNote: 'Keys' }
  expect(update({ ...noted, referenceNumber: '' }, 'th', noted)).toEqual({ referenceNumber: null })
})

test('an update clears the coordinates of a building that had some, and omits them otherwise', () => {
  const pointAfter = (before: Fields) => update(flat, 'sg', before).project?.metaByType.unverified?.locationPoint
  expect(pointAfter({ ...flat, latitude: 1.3, longitude: 103.8 })).toBeNull()
  expect(pointAfter(flat)).toBeUndefined()
})

test('headlines are cut, descriptions are not, and a second text follows the first', () => {
  const long = ` ${'x'.repeat(80)} `
  const draft = draftOf({ primaryHeadlineText: long, primaryDescriptionText: long, secondaryHeadlineText: 'Also' })
  expect(RepositoryHelpers.convertHeadline(draft).map(each => each.text.length)).toEqual([70, 4])
  expect(RepositoryHelpers.convertDescription(draft).map(each => each.text.length)).toEqual([80])
})

test.each([
  [null, true, true, 0],
  [null, true, false, undefined],
  [undefined, true, true, undefined],
  ['12', true, false, 12],
  ['x', true, false, undefined],
  [5, false, false, undefined]
])('the number of %p (shown: %p, zero for null: %p) is %p', (value, isVisible, isZero, expected) => {
  expect(getNumberFieldValue(value, isVisible, isZero)).toBe(expected)
})
