import { mergeChanges } from './mergeChanges'

const before = { price: { value: 713_000, type: 'ASK' }, title: 'Old', rooms: [1, 2], note: 'Call' }

test.each([
  [
    'changes from both sides',
    { title: 'New' },
    { price: { value: 663_000 } },
    { title: 'New', price: { value: 663_000 } }
  ],
  [
    'changes to two fields of one record',
    { price: { value: 713_000, type: 'POA' } },
    { price: { value: 5, type: 'ASK' } },
    { price: { value: 5, type: 'POA' } }
  ],
  [
    'the newer version of a number and its string',
    { price: { value: '713000', type: 'ASK' } },
    { price: { value: 5 } },
    { price: { value: 5 } }
  ],
  ['the own change if both sides changed a field', { title: 'New' }, { title: 'Theirs' }, { title: 'New' }],
  ['a list as a whole', { rooms: [2] }, { rooms: [1, 2, 3] }, { rooms: [2] }],
  ['a cleared value', { note: null }, {}, { note: null }],
  ['a removed value', { note: undefined }, {}, { note: undefined }],
  ['a no in place of no answer', { pets: false }, {}, { pets: false }]
])('keeps %s', (_, own, theirs, expected) => {
  expect(mergeChanges<object>(before, { ...before, ...own }, { ...before, ...theirs })).toEqual({
    ...before,
    ...expected
  })
})
