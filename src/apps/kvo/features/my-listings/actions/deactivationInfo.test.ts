import type { Listing } from '../../../stores/listings/Listing'
import { endedProducts } from './deactivationInfo'

test('products that end with the listing include those covered by Zephra', () => {
  const boost = { productType: 'boost-v2', isActive: false, isDisabled: true }
  const products = [
    { productType: 'zephra', isActive: true },
    { ...boost, endDate: '2999-01-01T00:00:00' },
    { ...boost, productType: 'ranked-spotlight', endDate: '2020-01-01T00:00:00' }
  ]
  const schedules = ['ENDED', 'PAUSED'].map(statusCode => ({ statusCode })) as Listing['autoRepostSchedule'][]
  const formatMessage = ({ id }: { id: string }, values = {}) => [id, ...Object.values(values)].join(': ')
  expect(endedProducts([{ products } as Listing], formatMessage)).toEqual([
    'listings.deactivate_ends_products: ad_product.zephra, ad_product.boost'
  ])
  expect(
    schedules.map(autoRepostSchedule => endedProducts([{ autoRepostSchedule } as Listing], formatMessage))
  ).toEqual([[], ['listings.deactivate_ends_products: ad_product.auto_repost']])
})
