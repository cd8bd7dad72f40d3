import { hasArrived, mergeWithLatest } from './unconfirmedSave'

const first = { price: 5, title: 'Old', rooms: 2 }
const save = (before: typeof first, sent: typeof first) => ({ before, sent, read: before, typed: sent })
/** The price was raised, and then reset together with a new title. Neither save got a response. */
const open = [save(first, { ...first, price: 6 }), save(first, { ...first, title: 'New' })]
const emptied = [save(first, { ...first, price: undefined as unknown as number })]

test.each([
  ['a change that was undone stays undone when it arrives late', {}, { price: 6 }, { title: 'New' }],
  [
    'others can change a value again that was taken over from them',
    { rooms: 3 },
    { rooms: 4 },
    { title: 'New', rooms: 4 }
  ],
  ['a value that was cleared and restored is there again', {}, { price: undefined }, { title: 'New' }, emptied],
  ['keeps the change of others if the save never arrived', {}, { price: 7 }, { title: 'New', price: 7 }, emptied]
])('%s', (_, read, newest, expected, earlier = open) => {
  const own = { ...first, ...read, title: 'New' }
  expect(mergeWithLatest({ ...first, ...read }, own, { ...first, ...newest } as typeof first, earlier)).toEqual({
    ...first,
    ...expected
  })
})

test.each([
  ['has arrived when all its new changes are there', { title: 'New', rooms: 3 }, { title: 'New', rooms: 3 }, true],
  ['has not arrived when only an earlier one has', { price: 6, title: 'New' }, { price: 6 }, false],
  ['that undoes everything may still be overtaken', {}, {}, false],
  ['that replaces no answer with "no" may still be overtaken', { isHidden: false }, {}, false]
])('a save %s', (_, sent, found, expected) => {
  expect(hasArrived(first, { ...first, ...sent }, { ...first, ...found }, open)).toBe(expected)
})
