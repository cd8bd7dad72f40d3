import { getRedirectionConfig } from './getRedirectionConfig'
import { readRedirection } from './readRedirection'

const payload = { id: 7, url: 'https://sembrio.example/7', listingTitle: 'A flat' }
const products = { unifiedAdProductAppEnabled: true, nkvPackageAppEnabled: undefined }

const pageOf = (key: string, toggles: object, given: typeof payload | undefined = payload) =>
  getRedirectionConfig(given, { featureToggle: { isUnifiedAdProductAppEnabled: true, ...toggles } })[key]

test.each([
  ['createListing', { isListingCreationV3App: true }, { page: 'ListingCreation', params: products }],
  ['editListing', { isListingCreationV3App: true }, { page: 'ListingCreation', params: { id: 7, ...products } }],
  ['editListing', {}, { page: 'ListingCreationV3', params: { id: 7, ...products } }],
  ['addListingLegacySBO', { isListingCreationV3App: true }, { page: 'ListingCreationStep1' }],
  ['editListingLegacySBO', {}, { page: 'ListingCreationStep2' }],
  [
    'editListingLegacySBO',
    { isSunsetListingCreationV2AppEnabled: true },
    { page: 'ListingCreationV3', params: { id: 7, ...products } }
  ]
])('%s with %j leads to %j', (key, toggles, target) => expect(pageOf(key, toggles)).toEqual(target))

test('without a URL, neither a preview nor insights open', () => {
  const withoutAddress = getRedirectionConfig({ id: 7 })
  expect([withoutAddress.listingPreviewLegacySBO, withoutAddress.listingPerformanceInsights]).toEqual([
    undefined,
    undefined
  ])
  expect(pageOf('listingPerformanceInsights', {})).toEqual({ page: 'UnifiedLPI', params: { listingId: 7 } })
})

test.each([
  [
    { action: 'handleRedirection', payload: { page: 'editListing', id: 7 } },
    { key: 'editListing', payload: { id: 7 } }
  ],
  [{ action: 'handleExit', payload: { page: 'editListing' } }, undefined],
  [{ action: 'handleRedirection' }, undefined],
  [null, undefined]
])('the message %j is read as %j', (message, read) => expect(readRedirection(JSON.stringify(message))).toEqual(read))
