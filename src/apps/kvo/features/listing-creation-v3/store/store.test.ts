import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { AppActions, ListingActions, PriceInsightsActions } from './actions'
import { resetFieldsInStore, updateListingInStore } from './fields'
import { createLcv3Store, type StoreContext } from './Lcv3Store'
import { type DeepPartial, initialListing, type ListingData, type Medium } from './ListingData'

const open = () => createLcv3Store(() => ({}) as StoreContext)
type Store = ReturnType<typeof open>

const set = (
  store: Store,
  key: 'listing.data.location.postalCode' | 'listing.data.sizes.floorArea.0',
  value: unknown
) => store.listingDispatch({ type: ListingActions.UpdateListingProperty, payload: { key, value } })
const update = (store: Store, payload: object) =>
  store.listingDispatch({ type: ListingActions.UpdateListingData, payload })
const move = (store: Store, moduleIndex: number) =>
  store.appDispatch({ type: AppActions.UpdateActiveModule, payload: { moduleIndex } })
const statuses = ({ app }: Store) => app.modules.map(({ status }) => status)

test('moving forward completes only the module that the agent leaves', () => {
  const store = open()
  move(store, 2)
  move(store, 1)
  expect(statuses(store)).toEqual([
    'complete',
    'disabled',
    'incomplete',
    'disabled',
    'disabled',
    'disabled',
    'disabled'
  ])
  for (const nowhere of [-1, 7]) move(store, nowhere)
  expect(store.app.activeModuleIndex).toBe(1)
  store.appDispatch({
    type: AppActions.UpdateModulesStatus,
    payload: { errorModules: ['price'], ignoredModules: ['gallery'] }
  })
  expect(statuses(store)).toEqual(['complete', 'complete', 'complete', 'error', 'complete', 'disabled', 'disabled'])
})

test('the store returns the current state, and unchanged parts stay the same objects', () => {
  const store = open()
  const { listing } = store
  set(store, 'listing.data.location.postalCode', '238858')
  expect(store.listing.data.location.postalCode).toBe('238858')
  expect(store.listing.data.propertyUnit).toBe(listing.data.propertyUnit)
  expect(listing.data).toBe(initialListing)
})

test('an area is added to its list, and removed when it is cleared', () => {
  const store = open()
  set(store, 'listing.data.sizes.floorArea.0', { value: 900, unit: 'sqft' })
  expect(store.listing.data.sizes.floorArea).toEqual([{ value: 900, unit: 'sqft' }])
  set(store, 'listing.data.sizes.floorArea.0', null)
  expect(store.listing.data.sizes.floorArea).toEqual([])
})

test('a new location clears the previous one, down to the street', () => {
  const store = open()
  update(store, { location: { streetName1: 'Arc Road', districtCode: 'D09', areaCode: 'A1' } })
  expect(store.listing.data.location).toMatchObject({ districtCode: 'D09', areaCode: null })
  update(store, { location: { regionCode: 'east', districtCode: 'D15' } })
  expect(store.listing.data.location).toMatchObject({ regionCode: 'east', districtCode: null })
  store.listingDispatch({ type: ListingActions.ResetListing })
  expect(store.listing.data.location).toEqual(initialListing.location)
})

test('only the agent’s changes are unsaved, including those made during a save', () => {
  const store = open()
  const unsaved = () => store.listing.changes - store.listing.savedChanges
  updateListingInStore(store, 'listing.data.propertyUnit.centralAircon', true, true)
  resetFieldsInStore(store, ['listing.data.propertyUnit.centralAircon', 'listing.data.rentalType'], true)
  expect(store.listing.data.propertyUnit.centralAircon).toBeNull()
  expect(unsaved()).toBe(0)

  set(store, 'listing.data.location.postalCode', '238858')
  const sent = store.listing.changes
  set(store, 'listing.data.location.postalCode', '238859')
  store.listingDispatch({ type: ListingActions.UpdateSavedChanges, payload: sent })
  expect(unsaved()).toBe(1)
})

const medium = (id: number, changes: Partial<Medium> = {}): Medium => ({
  id,
  caption: '',
  statusCode: 'ACT',
  sortOrder: id,
  ...changes
})

test.each([
  ['an active photo', { listing: [medium(1), medium(2, { isCover: true })] }, { mediaType: 'image', id: 2 }],
  [
    'the video, when the photo is suspended',
    { listing: [medium(1, { isCover: true, statusCode: 'SUSP' })], listingVideos: [medium(9, { isCover: true })] },
    { mediaType: 'video', id: 9 }
  ],
  ['nothing', { listing: [medium(1)] }, { mediaType: 'image', id: null }]
])('the cover of a loaded listing is %s', (_, media, cover) => {
  const store = open()
  const payload = { listingData: { media, localizedHeadline: 'Bright', headlines: {} }, locale: 'en' }
  store.listingDispatch({ type: ListingActions.UpdateListingAfterFetching, payload })
  expect(store.listing.coverMedia).toEqual(cover)
  expect(store.listing.data.headlines).toEqual({ en: 'Bright' })
})

test('empty values from the service can be read and filled in', () => {
  const store = open()
  const empty = { sizes: null, price: null, media: { listing: null }, headlines: null, propertyUnit: { tenancy: null } }
  const listingData = { ...empty, dates: { available: null } } as unknown as DeepPartial<ListingData>
  store.listingDispatch({ type: ListingActions.UpdateListingAfterFetching, payload: { listingData, locale: 'en' } })
  expect(store.listing.data).toEqual(initialListing)
})

test.each([
  [{ typeCode: 'ROOM' }, 'RENT', 'ROOM'],
  [{ typeCode: 'RENT', rentalType: 'SHARED' }, 'RENT', 'SHARED'],
  [{ typeCode: 'RENT', rentalType: '' }, 'RENT', 'UNIT'],
  // A listing for sale can't be a room.
  [{ typeCode: 'SALE', rentalType: 'ROOM' }, 'SALE', 'UNIT']
])('a listing loaded with %j is for %s, as %s', (listingData, typeCode, rentalType) => {
  const store = open()
  store.listingDispatch({ type: ListingActions.UpdateListingAfterFetching, payload: { listingData, locale: 'en' } })
  expect(store.listing.data).toMatchObject({ typeCode, rentalType })
})

test('a new cover moves to the first place, and the others keep their order', () => {
  const store = open()
  const items = [medium(1, { sortOrder: 3, isCover: true }), medium(2, { sortOrder: 1 }), medium(3, { sortOrder: 2 })]
  for (const item of items) {
    store.listingDispatch({ type: ListingActions.AddMedia, payload: { section: MediaSection.Photo, item } })
  }
  store.listingDispatch({
    type: ListingActions.UpdateCoverMedia,
    payload: { mediaType: 'image', mediaId: 3 }
  })
  expect(store.listing.data.media.listing.map(({ id, sortOrder, isCover }) => [id, sortOrder, isCover])).toEqual([
    [3, 1, true],
    [1, 2, false],
    [2, 3, false]
  ])
})

test.each([
  ['TAN AH KOW (CASEY TAN)', 'CASEY TAN'],
  ['Tan Wei Ming', 'Tan Wei Ming'],
  ['Lim Hui Ling ()', 'Lim Hui Ling ()']
])('the name %s in the CEA register is shown as %s', (salespersonName, alternativeAgent) => {
  const store = open()
  const payload = { salespersonName, isValidCeaNo: true }
  store.listingDispatch({ type: ListingActions.UpdateCeaRegistrationDetails, payload })
  expect(store.listing.data.agent.alternativeAgent).toBe(alternativeAgent)
  expect(store.listing.isValidAlternateCeaRegistrationNumber).toBe(1)
})

test.each([
  [{ proxyPrice: 0, transactionsData: { medianTransactedPrice: 0 } }, 'NotAvailable'],
  [{ proxyPrice: 900_000 }, 'Success'],
  [undefined, 'NotAvailable']
])('price insights of %j have the status %s', (payload, status) => {
  const store = open()
  store.priceInsightsDispatch({ type: PriceInsightsActions.UpdatePriceInsights, payload })
  expect(store.priceInsights.status).toBe(status)
})
