import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { AppActions, ListingActions, PriceInsightsActions } from './actions'
import { resetFieldsInStore, updateListingInStore } from './fields'
import { createLcv3Store, type Surroundings } from './Lcv3Store'
import { initialListing, type ListingData, type Medium, type Partly } from './ListingData'

const open = () => createLcv3Store(() => ({}) as Surroundings)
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

test('a module that is left forwards is complete, and only that', () => {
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

test('the store gives what is there now, and leaves what is unchanged as it was', () => {
  const store = open()
  const { listing } = store
  set(store, 'listing.data.location.postalCode', '238858')
  expect(store.listing.data.location.postalCode).toBe('238858')
  expect(store.listing.data.propertyUnit).toBe(listing.data.propertyUnit)
  expect(listing.data).toBe(initialListing)
})

test('an area is written into its list, and leaves it empty when it goes', () => {
  const store = open()
  set(store, 'listing.data.sizes.floorArea.0', { value: 900, unit: 'sqft' })
  expect(store.listing.data.sizes.floorArea).toEqual([{ value: 900, unit: 'sqft' }])
  set(store, 'listing.data.sizes.floorArea.0', null)
  expect(store.listing.data.sizes.floorArea).toEqual([])
})

test('another place takes the old one away, down to its street', () => {
  const store = open()
  update(store, { location: { streetName1: 'Arc Road', districtCode: 'D09', areaCode: 'A1' } })
  expect(store.listing.data.location).toMatchObject({ districtCode: 'D09', areaCode: null })
  update(store, { location: { regionCode: 'east', districtCode: 'D15' } })
  expect(store.listing.data.location).toMatchObject({ regionCode: 'east', districtCode: null })
  store.listingDispatch({ type: ListingActions.ResetListing })
  expect(store.listing.data.location).toEqual(initialListing.location)
})

test('only what the agent changes is unsaved, and a save does not cover what was typed meanwhile', () => {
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
])('the cover of a listing just read is %s', (_, media, cover) => {
  const store = open()
  const payload = { listingData: { media, localizedHeadline: 'Bright', headlines: {} }, locale: 'en' }
  store.listingDispatch({ type: ListingActions.UpdateListingAfterFetching, payload })
  expect(store.listing.coverMedia).toEqual(cover)
  expect(store.listing.data.headlines).toEqual({ en: 'Bright' })
})

test('what the service leaves empty can be read and filled in', () => {
  const store = open()
  const empty = { sizes: null, price: null, media: { listing: null }, headlines: null, propertyUnit: { tenancy: null } }
  const listingData = { ...empty, dates: { available: null } } as unknown as Partly<ListingData>
  store.listingDispatch({ type: ListingActions.UpdateListingAfterFetching, payload: { listingData, locale: 'en' } })
  expect(store.listing.data).toEqual(initialListing)
})

test.each([
  [{ typeCode: 'ROOM' }, 'RENT', 'ROOM'],
  [{ typeCode: 'RENT', rentalType: 'SHARED' }, 'RENT', 'SHARED'],
  [{ typeCode: 'RENT', rentalType: '' }, 'RENT', 'UNIT'],
  // Whoever fills in the rest is not asked about a room.
  [{ typeCode: 'SALE', rentalType: 'ROOM' }, 'SALE', 'UNIT']
])('a listing read with %j is for %s, as %s', (listingData, typeCode, rentalType) => {
  const store = open()
  store.listingDispatch({ type: ListingActions.UpdateListingAfterFetching, payload: { listingData, locale: 'en' } })
  expect(store.listing.data).toMatchObject({ typeCode, rentalType })
})

test('a new cover comes first and takes the first place; the others keep their order', () => {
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
])('the register knows %s as %s', (salespersonName, alternativeAgent) => {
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
])('insights of %j are %s', (payload, status) => {
  const store = open()
  store.priceInsightsDispatch({ type: PriceInsightsActions.UpdatePriceInsights, payload })
  expect(store.priceInsights.status).toBe(status)
})
