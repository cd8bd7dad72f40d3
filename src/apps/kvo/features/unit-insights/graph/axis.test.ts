import { formatPrice } from '../../../base/formats/formatPrice'
import { ChartType, IntentType } from '../data/choices'
import { calculateYAxisRange, calculateYDomain, tickValues, yAxisOf } from './axis'
import { generateColorMap } from './series'

const { MedianPrice, MedianPsf, TransactionCount } = ChartType

test.each([
  ['no values', [], MedianPrice, IntentType.Sale, { min: 0, max: 0 }],
  ['counts', [2, 0, 6], TransactionCount, IntentType.Sale, { min: 0, max: 7 }],
  ['rents in hundreds', [2300, 3400], MedianPrice, IntentType.Rent, { min: 2200, max: 3400 }],
  ['other rents', [3456.2, 2350.4], MedianPrice, IntentType.Rent, { min: 2350, max: 3457 }],
  ['a rent of nothing', [0, 5], MedianPsf, IntentType.Rent, { min: 0, max: 5 }]
])('the axis of %s', (_, values, type, intent, domain) => {
  expect(calculateYDomain(values, type, intent)).toEqual(domain)
})

test.each([
  [TransactionCount, 0, 7, [0, 2, 4, 6, 7]],
  [MedianPsf, 120, 880, [120, 310, 500, 690, 880]],
  [MedianPrice, 2350, 3457, [2300, 2600, 2900, 3200, 3500]]
])('the ticks of %s from %d to %d', (type, min, max, ticks) => {
  expect(tickValues({ min, max }, type)).toEqual(ticks)
})

test.each([
  [1_180_000, 1_460_000],
  [1_250_000, 1_250_000],
  [985, 1043],
  [3.2, 4.9],
  [0, 0]
])('the axis for sales from %d to %d has some room, but not too much', (lowest, highest) => {
  const { yMin, yMax } = calculateYAxisRange(lowest, highest)
  expect(yMin).toBeLessThanOrEqual(lowest)
  expect(yMax).toBeGreaterThan(highest)
  expect(yMax - yMin).toBeLessThanOrEqual(Math.max((highest - lowest) * 4, highest * 0.5, 2))
  if (yMax >= 1000) expect([yMin % 100, yMax % 100]).toEqual([0, 0])
})

test.each([
  ['rents per square foot', [4.2, 4.8], MedianPsf, { min: 4, max: 5, interval: 0.25 }],
  ['rents that never changed', [4, 4], MedianPsf, { min: 4, max: 5, interval: 0.25 }],
  ['counts', [2, 6], TransactionCount, { min: 0, max: 7, interval: 2 }]
])('the axis labels several values for %s', (_, values, type, axis) => {
  expect(yAxisOf(values, type, IntentType.Rent)).toEqual(axis)
})

test.each([
  [1_250_000, 1_256_000],
  [998_000, 1_002_000],
  [850_000, 851_000],
  [99_000, 101_000]
])('the axis for sales from %d to %d has no label twice', (lowest, highest) => {
  const { min, max } = calculateYDomain([lowest, highest], MedianPrice, IntentType.Sale)
  expect(new Set(tickValues({ min, max }, MedianPrice).map(formatPrice)).size).toBe(5)
})

test('the seventh line has the colour of the first', () => {
  const colors = generateColorMap(['a', 'b', 'c', 'd', 'e', 'f', 'g'])
  expect([colors.a, colors.g]).toEqual(['#0071EA', '#0071EA'])
  expect(new Set(Object.values(colors)).size).toBe(6)
})
