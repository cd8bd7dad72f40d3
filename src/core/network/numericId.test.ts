import { numericId } from './numericId'

test.each([
  ['42', 42],
  [42, 42],
  ['12e4', '12e4'],
  ['9007199254740993', '9007199254740993'],
  ['b7', 'b7'],
  ['', ''],
  [undefined, undefined]
])('converts the ID %j to %j', (id, expected) => expect(numericId(id)).toBe(expected))
