import { getChangedIndexes, rearrange } from './getChangedIndexes'

const free = () => false

test.each<
  [string, number, number, number[], typeof free | ((index: number, place: number) => boolean), number[] | undefined]
>([
  ['forward', 0, 2, [], free, [2, 0, 1, 3]],
  ['backward', 3, 1, [], free, [0, 2, 3, 1]],
  ['past a fixed item', 0, 3, [1], free, [3, 1, 0, 2]],
  ['onto a fixed item', 0, 1, [1], free, undefined],
  ['past an item that can’t be first', 0, 2, [], (index, place) => index === 1 && place === 0, [2, 1, 0, 3]]
])('the new order after moving %s', (_, active, landing, fixed, isForbidden, places) => {
  const enabled = [0, 1, 2, 3].map(index => !fixed.includes(index))
  expect(getChangedIndexes({ active, landing, enabled, isForbidden })).toEqual(places)
})

test('two items swap places, unless one of them is fixed', () => {
  const exchange = (enabled: boolean[]) =>
    getChangedIndexes({ active: 0, landing: 2, enabled, isForbidden: free, isExchange: true })
  expect(rearrange(['A', 'B', 'C', 'D'], exchange([true, false, true, true])!).join('')).toBe('CBAD')
  expect(exchange([true, true, false, true])).toBeUndefined()
})
