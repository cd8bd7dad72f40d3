import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Module } from '../../../base/constants/listingModules'
import { AppActions, ListingActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { DeepPartial, ListingData, ListingFeature } from '../store/ListingData'
import type { Project } from '../store/states'
import { Lcv3Context } from '../store/useLcv3Store'
import { fieldsConfigs, flow } from '../tables/market'
import type { ConditionName, FieldKey } from '../tables/names'
import { answerField } from './answerField'
import { clearHiddenFields } from './clearHiddenFields'
import { ConditionalRendingFunctions, checkConditionalRendering } from './conditions'
import { ReferenceDataFunctions, useReferenceDataMapper } from './referenceMappers'
import { openTestFlow } from './testing/openTestFlow'
import { useConditionalRendering } from './useConditionalRendering'

const names = Object.keys(ConditionalRendingFunctions) as ConditionName[]

const condo = { isCommercial: false, property: { typeGroup: 'N', typeCode: 'CONDO' } }
const flat = { isCommercial: false, property: { typeGroup: 'H', typeCode: 'HDB' } }
const factory = { isCommercial: true, property: { typeGroup: 'I', typeCode: 'FAC' } }
const homeLand = { isCommercial: false, typeCode: 'SALE', property: { typeGroup: 'L', typeCode: 'RLAND' } }
const businessLand = { isCommercial: true, typeCode: 'SALE', property: { typeGroup: 'D', typeCode: 'CLAND' } }
const room = { typeCode: 'RENT', rentalType: 'ROOM' }

const feature = (code: string, source: ListingFeature['source'] = 'unit-features') => ({
  code,
  description: code,
  source
})
const codesOf = ({ listing }: Lcv3Store) => listing.data.propertyUnit.features.map(({ code }) => code)

const set = (store: Lcv3Store, changes: DeepPartial<ListingData>) =>
  store.listingDispatch({ type: ListingActions.UpdateListingData, payload: changes })

/** The fields that an agent sees in a step. */
function shownIn(module: typeof Module.UnitDetails | typeof Module.Price, store: Lcv3Store): FieldKey[] {
  const shows = (name?: ConditionName) => checkConditionalRendering(store, name, false)
  return flow[module]
    .flatMap(item =>
      typeof item === 'string' ? [item] : shows(item.conditionalRenderingFunction) ? item.childrenFlow : []
    )
    .filter(key => shows(fieldsConfigs[module]?.[key]?.conditionalRenderingFunction))
}

test.each<[string, DeepPartial<ListingData>, string]>([
  [
    'a condominium for sale',
    { ...condo, typeCode: 'SALE' },
    'Bedrooms Bathrooms FloorArea FloorLevel UnitNumber Furnishing UnitFeatures'
  ],
  [
    'a furnished flat for rent',
    { ...flat, typeCode: 'RENT', propertyUnit: { furnishingCode: 'PART' } },
    'Bedrooms Bathrooms HdbType FloorArea FloorLevel UnitNumber DiversityFriendly Furnishing FurnishingFeatures UnitFeatures'
  ],
  [
    'a flat that a permanent resident sells',
    { ...flat, typeCode: 'SALE', propertyUnit: { sellerResidency: 'SPR' } },
    'Bedrooms Bathrooms HdbType FloorArea FloorLevel UnitNumber SellerResidency QuotaSpr QuotaEthnic Furnishing UnitFeatures'
  ],
  [
    'a room with furniture',
    { ...condo, ...room, propertyUnit: { furnishingCode: 'FULL' } },
    `RoomType Bathrooms RoomSize FloorLevel UnitNumber MaxTenants TenantGender OwnerStays CookingType PetFriendly
     VisitorsAllowed WifiIncluded UtilitiesIncluded DiversityFriendly RoomFurnishing RoomFeatures`
  ],
  [
    'a factory with a high ceiling',
    { ...factory, typeCode: 'RENT', propertyUnit: { isHighCeiling: true, features: [feature('ARCON')] } },
    `FloorArea FloorLevel UnitNumber UnitFeatures Condition PropertyUses Ramp HighCeiling CeilingHeight
     FloorLoadingCategory FloorLoading CentralAircon ElectricityPhase ElectricitySupply ParkingSpaces ParkingFees
     CargoLifts PassengerLifts LiftCapacity`
  ],
  ['land for homes', homeLand, 'PlotArea'],
  ['land for business', businessLand, 'PlotArea']
])('the unit details of %s', (_, listing, fields) => {
  const store = openTestFlow(listing)
  const before = store.listing
  expect(shownIn(Module.UnitDetails, store)).toEqual(fields.split(/\s+/))
  expect(store.listing).toBe(before)
})

test.each([
  [null, true],
  ['12', true],
  ['-05', true],
  ['12-05', false]
])('the price step of a condominium for sale with the unit %s asks for the unit number: %s', (unit, shownFields) => {
  const store = openTestFlow({ ...condo, typeCode: 'SALE', location: { unit } })
  expect(shownIn(Module.Price, store).includes('PriceUnitNumber')).toBe(shownFields)
  set(store, { typeCode: 'RENT' })
  expect(shownIn(Module.Price, store)).not.toContain('PriceUnitNumber')
})

test('the question about diversity is hidden without its flag, and keeps an answer from another editor', () => {
  const flatForRent = { ...flat, typeCode: 'RENT', propertyUnit: { diversityFriendly: true } }
  const store = openTestFlow(flatForRent, { features: {} })
  expect(shownIn(Module.UnitDetails, store)).not.toContain('DiversityFriendly')
  const kept = () => {
    clearHiddenFields(store)
    return store.listing.data.propertyUnit.diversityFriendly
  }
  expect(kept()).toBe(true)
  answerField(store, 'listing.data.typeCode', 'SALE')
  expect(kept()).toBeNull()
  answerField(store, 'listing.data.typeCode', 'RENT')
  expect(kept()).toBe(true)
})

test('land loses the answers that only buildings have, which doesn’t count as the agent’s change', () => {
  const store = openTestFlow({
    ...factory,
    typeCode: 'SALE',
    sizes: { floorArea: [{ value: 900, unit: 'sqft' }], landArea: [{ value: 2000, unit: 'sqft' }] },
    location: { unit: '12-05' },
    propertyUnit: {
      furnishingCode: 'FITTED',
      propertyUses: [{ code: 'STOR', description: 'Storage' }],
      ramp: false,
      parkingSpaces: 0,
      liftCargo: 2,
      maintenanceFee: 300
    }
  })
  const { changes } = store.listing
  set(store, { property: businessLand.property })
  for (const name of names) checkConditionalRendering(store, name)
  const { location, sizes, propertyUnit } = store.listing.data
  expect(sizes).toMatchObject({ floorArea: [], landArea: [{ value: 2000 }] })
  expect([location.unit, propertyUnit]).toMatchObject([
    null,
    { furnishingCode: null, propertyUses: [], ramp: null, parkingSpaces: null, liftCargo: null, maintenanceFee: null }
  ])
  expect(store.listing.changes).toBe(changes + 1)
})

test.each([
  ['a home has no shared space', { isCommercial: false, typeCode: 'RENT', rentalType: 'SHARED' }, 'UNIT'],
  ['business space has no rooms', { isCommercial: true, ...room }, 'UNIT'],
  ['a room can’t be for sale', { isCommercial: false, typeCode: 'SALE', rentalType: 'ROOM' }, 'UNIT'],
  ['a room stays a room', { isCommercial: false, ...room }, 'ROOM']
])('%s', (_, listing, rentalType) => {
  const store = openTestFlow(listing)
  for (const name of names) checkConditionalRendering(store, name)
  expect(store.listing.data.rentalType).toBe(rentalType)
})

test('features are removed with their field, unless both kinds of property have them', () => {
  const features = [
    feature('BALCONY'),
    feature('ARCON'),
    feature('SOFA', 'furnishing-features'),
    feature('BED', 'room-rental-features'),
    feature('BALCONY')
  ]
  const home = openTestFlow({ ...condo, typeCode: 'RENT', propertyUnit: { furnishingCode: 'PART', features } })
  for (const name of names) checkConditionalRendering(home, name)
  expect(codesOf(home)).toEqual(['BALCONY', 'ARCON', 'SOFA'])

  set(home, { propertyUnit: { furnishingCode: 'UNFUR' } })
  for (const name of names) checkConditionalRendering(home, name)
  expect(codesOf(home)).toEqual(['BALCONY', 'ARCON'])

  const office = openTestFlow({ isCommercial: true, typeCode: 'RENT', propertyUnit: { features } })
  for (const name of names) checkConditionalRendering(office, name)
  expect(codesOf(office)).toEqual(['ARCON'])
})

test('central air-conditioning is assumed until the agent answers', () => {
  const store = openTestFlow({ ...factory, propertyUnit: { features: [feature('ARCON')] } })
  const aircon = () => {
    checkConditionalRendering(store, 'airConditioningConditionalMapper')
    return store.listing.data.propertyUnit.centralAircon
  }
  expect(aircon()).toBe(true)
  set(store, { propertyUnit: { centralAircon: false } })
  expect(aircon()).toBe(false)
  set(store, { propertyUnit: { features: [] } })
  expect(aircon()).toBeNull()
})

const place = { districtCode: 'D15', hdbEstateCode: '1' }
const enterByHand = (store: Lcv3Store) =>
  store.listingDispatch({ type: ListingActions.UpdateTemperaryLocation, payload: true })

test('a project keeps its district and estate, and a building entered by hand has one of them', () => {
  const store = openTestFlow({ ...flat, location: place })
  const checked = () => {
    const shown = (['districtConditionalMapper', 'hdbEstateCodeConditionalMapper'] as const).map(name =>
      checkConditionalRendering(store, name)
    )
    const { districtCode, hdbEstateCode } = store.listing.data.location
    return [...shown, districtCode, hdbEstateCode]
  }
  expect(checked()).toEqual([false, false, 'D15', '1'])
  enterByHand(store)
  expect(checked()).toEqual([false, true, null, '1'])
})

test('a home that becomes commercial loses its building, unless it was posted or has no type', () => {
  const place = { location: { postalCode: '018972' }, isCommercial: true }
  const draft = openTestFlow({ ...condo, ...place })
  enterByHand(draft)
  const untyped = openTestFlow(place)
  enterByHand(untyped)
  const posted = openTestFlow()
  const listingData = { ...condo, ...place, statusCode: 'ACT' as const }
  posted.listingDispatch({ type: ListingActions.UpdateListingAfterFetching, payload: { listingData, locale: 'en' } })

  const stores = [draft, untyped, posted]
  for (const store of stores) {
    checkConditionalRendering(store, 'isCommercialConditionalMapper')
    ReferenceDataFunctions.propertySubTypeReferenceMapper([], store)
  }
  expect(stores.map(({ listing }) => listing.data.location.postalCode)).toEqual([null, '018972', '018972'])
  expect(stores.map(({ listing }) => listing.isTemporaryProperty)).toEqual([false, true, false])
  expect(posted.listing.data.property.typeCode).toBe('CONDO')
})

const addresses = [
  { external_id: '71', postal_code: 18972, street_no: '8', street_name: 'Marlowe Quay' },
  { external_id: '72', postal_code: '018973', street_no: '10', street_name: '' },
  { external_id: '', postal_code: '018974', street_no: '12', street_name: 'Marlowe Quay' }
]

test('a project with several addresses offers them with the IDs that listings store', () => {
  const store = openTestFlow()
  const forms = () =>
    (['postalCodeChoiceConditionalMapper', 'postalCodeFixedConditionalMapper'] as const).map(name =>
      checkConditionalRendering(store, name)
    )
  expect(forms()).toEqual([false, true])
  store.appDispatch({ type: AppActions.UpdateProjectDetails, payload: { addresses } as unknown as Project })
  expect(ReferenceDataFunctions.postalCodeReferenceMapper([], store)).toEqual([
    { code: 71, description: '18972 (8 Marlowe Quay)' },
    { code: 72, description: '018973' }
  ])
  expect(forms()).toEqual([true, false])
})

test('every field with options has some', () => {
  const homes = openTestFlow({ ...condo, typeCode: 'RENT', propertyUnit: { furnishingCode: 'PART' } })
  const business = openTestFlow({ ...factory, typeCode: 'RENT' })
  const { postalCodeReferenceMapper: _, ...mappers } = ReferenceDataFunctions
  for (const [name, choose] of Object.entries(mappers)) {
    expect([name, choose([], homes).length + choose([], business).length]).not.toEqual([name, 0])
  }
})

const withStore = (store: Lcv3Store) => ({
  wrapper: ({ children }: { children: ReactNode }) => <Lcv3Context value={store}>{children}</Lcv3Context>
})

test('a field and its options are updated when a watched value changes', () => {
  const store = openTestFlow({ ...homeLand, typeCode: 'RENT' })
  const group = 'listing.data.property.typeGroup'
  const rental = 'listing.data.rentalType'
  const { result } = renderHook(
    () => ({
      isShown: useConditionalRendering([rental], 'tenancyRulesConditionalMapper'),
      options: useReferenceDataMapper([group, rental], 'propertySubTypeReferenceMapper').map(({ code }) => code)
    }),
    withStore(store)
  )
  expect(result.current.isShown).toBe(false)
  expect(result.current.options).toContain('RLAND')

  act(() => set(store, room))
  expect(result.current.isShown).toBe(true)
  expect(result.current.options).not.toContain('RLAND')
  expect(store.listing.data.property.typeCode).toBeNull()
})
