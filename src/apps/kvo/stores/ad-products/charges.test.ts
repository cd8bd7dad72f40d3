import { getDiscountPercentage, getProductCharge, getProductOriginalCharge } from './charges'
import { isProductNeedsAttention } from './isProductNeedsAttention'

const charges = { repost: 3, 'boost-v2': 5, 'boost-v2_original': 10, 'boost-v2_discount': 5, zephra: 80 }

test.each([
  ['boost-v2', 5, 50, 10],
  ['auto-repost', 3, 0, null],
  ['zephra', 80, 0, 100],
  ['spotlight', undefined, 0, null]
])('a listing’s %s costs %p credits, %p percent off %p', (productType, charge, discount, original) => {
  const product = { productType }
  expect(getProductCharge(charges, product)).toBe(charge)
  expect(getDiscountPercentage(charges, product)).toBe(discount)
  expect(getProductOriginalCharge(charges, product, { zephra: { topupCharges: 100 } })).toBe(original)
})

test('a product that ends within three days needs attention, unless it renews', () => {
  jest.useFakeTimers({ now: new Date('2026-01-05T14:00:00+08:00') })
  const needs = (endDate: string | null, rest = {}) =>
    isProductNeedsAttention({ productType: 'boost-v2', endDate, ...rest })
  expect([
    needs('2026-01-08T14:00:00'),
    needs('2026-01-09T03:00:00'),
    needs('2026-01-04T03:00:00'),
    needs(null),
    needs('2026-01-08T14:00:00', { isAuto: true }),
    needs('2026-01-08T14:00:00', { productType: 'auto-repost' })
  ]).toEqual([true, false, false, false, false, false])
  jest.useRealTimers()
})
