import { MainFilterType } from '../../../../base/constants/listingQuery'
import type { Filter } from '../../../../stores/listings/filters/Filter'
import { getMappedSelectedTypes } from './getSelections'

const filter = (id: string, type: MainFilterType, selections: number[], more: Partial<Filter> = {}): Filter => ({
  id,
  type,
  selections,
  label: 'common.ok',
  options: ['a', 'b', 'c'].map(code => ({ code: `${id}-${code}`, 'filter-code': code, label: 'common.ok' })),
  'default-selection': -1,
  'filter-param': id,
  ...more
})
const { Radio, ChipSingleSelect, ChipMultiSelect, Sub } = MainFilterType

test.each<[string, Filter, number, number[]]>([
  ['a radio button stays selected', filter('f', Radio, [1]), 1, [1]],
  ['a single chip goes back to the default', filter('f', ChipSingleSelect, [1], { 'default-selection': 0 }), 1, [0]],
  ['a single chip replaces another', filter('f', ChipSingleSelect, [1]), 2, [2]],
  ['the first of several chips is selected', filter('f', ChipMultiSelect, [-1]), 2, [2]],
  ['the last of several chips is deselected', filter('f', ChipMultiSelect, [2]), 2, [-1]]
])('%s', (_, pressed, index, selections) => {
  expect(getMappedSelectedTypes([pressed], pressed, index)[0]!.selections).toEqual(selections)
})

test('a subfilter is reset together with its option', () => {
  const market = filter('market', ChipMultiSelect, [0, 1])
  const types = filter('types', Sub, [0, 2], { parent_filter: 'market-a' })
  const [, kept] = getMappedSelectedTypes([market, types], market, 1)
  const [, gone] = getMappedSelectedTypes([market, types], market, 0)
  expect([kept!.selections, gone!.selections]).toEqual([[0, 2], [-1]])
})
