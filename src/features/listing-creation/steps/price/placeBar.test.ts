import { halfOf, markerOffset, placeBar } from './placeBar'

const bar = { half: halfOf(232), lowest: 1_000_000, highest: 2_000_000 }

test.each([
  ['the lowest that was paid', 1_000_000, -100, { left: 16, right: 136 }],
  ['the highest', 2_000_000, 100, { left: 96, right: 16 }],
  ['more than was ever paid', 3_000_000, 100, { left: 96, right: 16 }],
  ['the same as the estimate', 1_400_000, -20, { left: 96, right: 136 }]
])('a price that is %s', (_, price, offset, place) => {
  const estimate = markerOffset(bar, 1_400_000)
  expect(markerOffset(bar, price)).toBeCloseTo(offset)
  expect(placeBar(bar, estimate, markerOffset(bar, price))).toEqual(place)
})

test('with a single sale, other prices are at the ends of the bar', () => {
  const single = { ...bar, highest: bar.lowest }
  expect([900_000, 1_000_000, 1_100_000].map(price => markerOffset(single, price))).toEqual([-100, 0, 100])
})
