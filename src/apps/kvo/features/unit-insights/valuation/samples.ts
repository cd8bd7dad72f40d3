// Sample content of the cards, for the component catalogue.

export const DEFAULT_UNIT_DATA = {
  title: 'Aurelle of Tampines',
  address: { storey: '05-02', street: 'Blk 67 Tampines Street 62', pincode: '529420' },
  imageUrl: 'https://placehold.co/400x300',
  floorPlanUrl: 'https://placehold.co/800x600',
  bedrooms: 3,
  bathrooms: 2,
  sqft: 840,
  leaseYears: 1,
  leaseMonths: 2,
  leaseType: 'leasehold',
  highlights: [
    'Ideal for those looking for privacy, with only 4 units per floor',
    'High floor with an open view over the park',
    'Five minutes on foot to the MRT station'
  ]
}

export const DEFAULT_PROJECT_DATA = {
  propertyType: 'Executive Condominium',
  topDate: 'TOP in Dec 2024',
  location: 'D18 Pasir Ris, Tampines'
}

export const DEFAULT_VALUATION_DATA = {
  price: 'S$ 1.62M',
  priceRange: 'S$ 1.42M - S$ 1.83M',
  psfPrice: '$1,929',
  psfRange: '$1,690 - $2,179',
  description: 'Based on recent sales of homes of this size in the project.'
}

export const DEFAULT_TRANSACTION_DATA = {
  gainPercentage: '5.7%',
  gainPeriod: 'Aug 2024',
  bulletPoints: [
    '5.7% gains since last transaction in Aug 2024',
    'Prices in the project rose faster than in the district',
    'Homes of this size were sold every other month'
  ]
}
