import { hasArrived, takeNewest } from './unansweredSave'

const first = { price: 5, title: 'Old', rooms: 2 }
const save = (before: typeof first, sent: typeof first) => ({ before, sent, read: before, typed: sent })
/** The price was raised, and then taken back together with a new title. Neither save had an answer. */
const open = [save(first, { ...first, price: 6 }), save(first, { ...first, title: 'New' })]
const emptied = [save(first, { ...first, price: undefined as unknown as number })]

test.each([
  ['what was taken back stays so when it arrives late', {}, { price: 6 }, { title: 'New' }],
  [
    'others may change a value again that was taken over from them',
    { rooms: 3 },
    { rooms: 4 },
    { title: 'New', rooms: 4 }
  ],
  ['what was emptied and taken back is there again', {}, { price: undefined }, { title: 'New' }, emptied],
  ['others may have changed it, if the save never arrived', {}, { price: 7 }, { title: 'New', price: 7 }, emptied]
])('%s', (_, read, newest, expected, earlier = open) => {
  const own = { ...first, ...read, title: 'New' }
  expect(takeNewest({ ...first, ...read }, own, { ...first, ...newest } as typeof first, earlier)).toEqual({
    ...first,
    ...expected
  })
})

test.each([
  ['is there when all that is new in it is', { title: 'New', rooms: 3 }, { title: 'New', rooms: 3 }, true],
  ['is not there when only an earlier one is', { price: 6, title: 'New' }, { price: 6 }, false],
  ['may still be overtaken when it takes all back', {}, {}, false],
  ['may still be overtaken, too, when "no" takes the place of no answer', { isHidden: false }, {}, false]
])('a save %s', (_, sent, found, expected) => {
  expect(hasArrived(first, { ...first, ...sent }, { ...first, ...found }, open)).toBe(expected)
})
