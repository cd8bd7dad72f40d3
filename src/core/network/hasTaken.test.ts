import { hasTaken } from './hasTaken'

const before = { id: 7, price: { value: 500 }, headline: 'Old', rooms: null, photos: [{ id: 1 }, { id: 2 }] }

test.each([
  ['a change that is there', { price: { value: '600' } }, { price: { value: 600 } }, true],
  ['a change that is not there', { price: { value: '600' } }, {}, false],
  ['one that the service writes in its own way beside another', { headline: ' New ', rooms: 3 }, { rooms: 3 }, true],
  ['a value that was emptied', { headline: '' }, { headline: null }, true],
  ['a value that was emptied, and still stands', { headline: '' }, {}, false],
  ['an item that was taken away', { photos: [{ id: 1 }] }, { photos: [{ id: 1 }] }, true],
  ['no change at all', { rooms: '' }, {}, true]
])('%s', (_, sent, found, expected) => {
  expect(hasTaken(before, { ...before, ...sent }, { ...before, ...found })).toBe(expected)
})
