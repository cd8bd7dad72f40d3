import { act, renderHook } from '@testing-library/react-native'
import { IntentType } from '../data/choices'
import type { ProjectMetaData } from '../data/records'
import { getBathroomCountFromSelection, getBedroomCountFromSelection } from './roomCounts'
import {
  getDisplayText,
  handleHierarchicalSelection,
  isAllSubOptionsSelected,
  isValidHierarchicalSelection
} from './selection'
import { getDefaultBedBathSelection, transformTsotToUnitTypeTicklist } from './unitTypes'
import { useBedBathTracking } from './useBedBathTracking'

const types = [
  { item: 'All 1-Bed', sublist: [{ item: '1 Bed 1 Bath' }] },
  { item: 'All 2-Beds', sublist: [{ item: '2 Bed 1 Bath' }, { item: '2 Bed 2 Bath' }] },
  { item: '5 Bed' }
]
const twoBeds = ['All 2-Beds', '2 Bed 1 Bath', '2 Bed 2 Bath']

const metaDataOf = (sales: ProjectMetaData['salesMetadataSG']['metadata'], rentals?: string[]): ProjectMetaData => ({
  salesMetadataSG: { metadata: sales },
  rentalMetadataSG: { metadata: { bedrooms: rentals } }
})

test('unit types come from sales, and default ones also from rentals', () => {
  const bedBreakdown = [{ bed: '1', bathrooms: [1] }, { bed: '2', bathrooms: [1, 2] }, { bed: '4' }]
  const sold = metaDataOf({ bedBreakdown, bedrooms: [1, 2, 4] }, ['2', '3'])
  const list = transformTsotToUnitTypeTicklist(sold)
  expect(list).toEqual([types[0], types[1], { item: 'All 4-Beds' }])
  expect(transformTsotToUnitTypeTicklist(metaDataOf({ bedBreakdown: [], bedrooms: [2, 3] }))).toEqual([
    { item: '2 Bed' },
    { item: '3 Bed' }
  ])
  expect(getDefaultBedBathSelection(IntentType.Sale, sold, list)).toEqual(['1 Bed 1 Bath'])
  expect(getDefaultBedBathSelection(IntentType.Rent, sold, list)).toEqual(['2'])
  expect(getDefaultBedBathSelection(IntentType.Sale, metaDataOf({}), [])).toEqual([])
  expect(getDefaultBedBathSelection(IntentType.Rent, undefined)).toEqual([])
})

test.each([
  ['a group', 'All 2-Beds', ['1 Bed 1 Bath'], twoBeds],
  ['a selected group', 'All 2-Beds', twoBeds, []],
  ['an option of a selected group', '2 Bed 1 Bath', twoBeds, []],
  ['an option of another group', '1 Bed 1 Bath', ['2 Bed 1 Bath'], ['1 Bed 1 Bath']],
  ['the last of two options', '2 Bed 1 Bath', ['All 2-Beds', '2 Bed 2 Bath'], twoBeds],
  ['an option without a group', '5 Bed', twoBeds, ['5 Bed']],
  ['an unknown option', '9 Bed', twoBeds, twoBeds]
])('a press on %s', (_, pressed, before, after) => {
  expect(handleHierarchicalSelection(pressed, before, types)).toEqual(after)
})

test.each([
  [[], true, false],
  [['2 Bed 1 Bath'], true, false],
  [twoBeds, true, true],
  [['5 Bed'], true, true],
  [['2 Bed 1 Bath', '2 Bed 2 Bath'], false, false],
  [['All 2-Beds', '2 Bed 1 Bath'], false, false],
  [['5 Bed', '2 Bed 1 Bath'], false, true],
  [['All 1-Bed', '1 Bed 1 Bath', ...twoBeds], false, false]
])('the selection %p is valid: %p, a whole group: %p', (selection, isValid, isWhole) => {
  expect(isValidHierarchicalSelection(selection, types)).toBe(isValid)
  expect(isAllSubOptionsSelected(selection, types)).toBe(isWhole)
})

test.each([
  [[], 'Sale', 'Select unit type', '0', '0'],
  [['1'], 'Rent', '1 Bedroom', '1', '0'],
  [['3'], 'Rent', '3 Bedrooms', '3', '0'],
  [twoBeds, 'Sale', 'All 2-Beds', '2', '0'],
  [['2 Bed 1 Bath'], 'Sale', '2 Bed 1 Bath', '2', '1'],
  [['3 Bed'], 'Sale', '3 Bed', '3', '0']
])('%p for %s reads "%s": %s bedrooms, %s bathrooms', (selection, intent, text, bedrooms, bathrooms) => {
  expect(getDisplayText(selection, intent, types)).toBe(text)
  expect(getBedroomCountFromSelection(selection)).toBe(bedrooms)
  expect(getBathroomCountFromSelection(selection)).toBe(bathrooms)
})

test('a new unit type needs a request until the flag is reset', () => {
  const { result, rerender } = renderHook(
    ({ selectedTypes }: { selectedTypes: string[] }) => useBedBathTracking(selectedTypes, types),
    {
      initialProps: { selectedTypes: ['2 Bed 1 Bath'] }
    }
  )
  const calls = () => result.current.shouldMakeApiCall
  expect(calls()).toBe(true)
  act(() => result.current.resetApiCallFlag())
  expect(calls()).toBe(false)
  rerender({ selectedTypes: ['2 Bed 1 Bath'] })
  expect(calls()).toBe(false)
  rerender({ selectedTypes: twoBeds })
  expect([calls(), result.current.isAllOptionsSelected]).toEqual([true, true])
  rerender({ selectedTypes: ['2 Bed 1 Bath'] })
  expect(calls()).toBe(true)
  rerender({ selectedTypes: [] })
  expect([calls(), result.current.currentBedroomCount]).toEqual([false, null])
})
