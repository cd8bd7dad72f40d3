import { hasAcceptedChange } from './hasAcceptedChange'

const before = { id: 7, price: { value: 500 }, headline: 'Old', rooms: null, photos: [{ id: 1 }, { id: 2 }] }

test.each([
  ['a change that is there', { price: { value: '600' } }, { price: { value: 600 } }, true],
  ['a change that is not there', { price: { value: '600' } }, {}, false],
  ['a change next to one that the service formats differently', { headline: ' New ', rooms: 3 }, { rooms: 3 }, true],
  ['a cleared value', { headline: '' }, { headline: null }, true],
  ['a cleared value that is still there', { headline: '' }, {}, false],
  ['a removed item', { photos: [{ id: 1 }] }, { photos: [{ id: 1 }] }, true],
  ['no change at all', { rooms: '' }, {}, true]
])('%s', (_, sent, found, expected) => {
  expect(hasAcceptedChange(before, { ...before, ...sent }, { ...before, ...found })).toBe(expected)
})
