import type { ManagedListing } from '@service/bff/ManagedListing'

const listing = (id: number): ManagedListing => ({
  id,
  version: 'v3',
  statusCode: 'ACT',
  title: `Bright home ${id}`,
  localizedTitle: `Bright home ${id}`,
  titles: { en: `Bright home ${id}` },
  listingTypeCode: 'SALE',
  typeCode: 'SALE',
  isCommercial: false,
  property: { id: 1000 + (id % 90), name: 'Park View', typeCode: 'CONDO', typeGroup: 'N', typeText: 'Condominium' },
  location: { districtText: 'Marine Parade', districtCode: 'D15', fullAddress: '1 Sea Avenue' },
  price: { value: 1_000_000 + id, pretty: `S$ ${1_000_000 + id}` },
  sizes: {
    bedrooms: { value: 3, text: '3 Bedrooms' },
    bathrooms: { value: 2 },
    floorArea: { value: 990, text: '990' }
  },
  products: [
    { productType: 'boost-v2', isActive: true, startDate: '2026-01-01T00:00:00', endDate: '2026-01-08T00:00:00' }
  ],
  latestProducts: [],
  charges: { repost: 1, 'boost-v2': 12, 'ranked-spotlight': 30, zephra: 60, 'zephra-pro': 90 },
  qualityScore: 80,
  dates: { lastPosted: { unix: 1_767_225_600 } }
})

/** Sample listings in the service's format. */
export const listingsFrom = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => listing(first + index))
