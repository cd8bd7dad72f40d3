import { getFilledRange, markerOffset, measureBar } from './getFilledRange'

const bar = measureBar(232)

test.each([
  ['the same', 0, 0, { left: 116, right: 116 }],
  ['a fifth more', 20, 20, { left: 116, right: 96 }],
  ['a fifth less', -20, -20, { left: 96, right: 116 }],
  ['three times as much', 200, 100, { left: 116, right: 16 }]
])('places a price that is %s', (_, difference, offset, place) => {
  expect(markerOffset(bar, difference)).toBe(offset)
  expect(getFilledRange(bar, difference, true)).toEqual(place)
  expect(getFilledRange(bar, difference, false)).toEqual({ left: 0, right: 0 })
})
