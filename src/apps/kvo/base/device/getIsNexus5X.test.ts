import { getIsNexus5X } from './getIsNexus5X'

test.each([
  ['LG Nexus 5X', true],
  ['nexus 5 x', true],
  ['google_nexus_5_x', true],
  ['Nexus_5X', true],
  ['Nexus 5', false],
  [undefined, false]
])('%j is a Nexus 5X: %s', (name, is) => expect(getIsNexus5X(name)).toBe(is))
