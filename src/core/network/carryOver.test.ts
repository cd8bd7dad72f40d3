import { carryOver } from './carryOver'

const before = { price: { value: 713_000, type: 'ASK' }, title: 'Old', rooms: [1, 2], note: 'Call' }

test.each([
  [
    'what was changed on either side',
    { title: 'New' },
    { price: { value: 663_000 } },
    { title: 'New', price: { value: 663_000 } }
  ],
  [
    'two members of one record',
    { price: { value: 713_000, type: 'POA' } },
    { price: { value: 5, type: 'ASK' } },
    { price: { value: 5, type: 'POA' } }
  ],
  [
    'the newer one of a number and its text',
    { price: { value: '713000', type: 'ASK' } },
    { price: { value: 5 } },
    { price: { value: 5 } }
  ],
  ['an own change of what has changed there, too', { title: 'New' }, { title: 'Theirs' }, { title: 'New' }],
  ['a list as a whole', { rooms: [2] }, { rooms: [1, 2, 3] }, { rooms: [2] }],
  ['what was emptied', { note: null }, {}, { note: null }],
  ['what was taken away', { note: undefined }, {}, { note: undefined }],
  ['a no where there was no answer', { pets: false }, {}, { pets: false }]
])('keeps %s', (_, own, theirs, expected) => {
  expect(carryOver<object>(before, { ...before, ...own }, { ...before, ...theirs })).toEqual({ ...before, ...expected })
})
