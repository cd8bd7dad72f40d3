import { getProductTypeCodes } from './getProductTypeCodes'

it.each([
  ['isBoosted', false, 'boost_v2'],
  ['isBoosted', true, 'boost'],
  [['isZephra', 'isBoosted'], true, 'zephra'],
  [[], false, ''],
  ['constructor', false, ''],
  [undefined, false, '']
])('the filter %j, with legacy boosts: %s, means %j', (products, isLegacyBoost, code) =>
  expect(getProductTypeCodes(products, isLegacyBoost)).toBe(code)
)
