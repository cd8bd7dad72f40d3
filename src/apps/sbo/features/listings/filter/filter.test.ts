import { lists } from '@sandbox/sembrio/references'
import { addTexts } from '../../../base/texts/translate'
import type { AppData } from '../../../stores/studio/useStudio'
import { getLCv3PropertyTypeValues, propertyTypeValues, unitTypesWithAny } from './filterOptions'
import { ANY, AUCTION, applyChange, type FilterState, stateOf, valuesOf } from './filterValues'

const appData = lists as unknown as AppData
const condominium = 3
const commercial = 2

beforeAll(() => addTexts({ all: 'All' }))

test.each<[Partial<FilterState>, object]>([
  [{}, {}],
  [
    { channelCode: 2, propertyTypeCode: condominium },
    { channelCode: 2, propertyTypeCode: condominium }
  ],
  [{ channelCode: AUCTION }, { isAuction: true }],
  [{ autoUpgradeCode: 1 }, { isAutoUpgrade: true }],
  [
    { autoUpgradeCode: 2, quality: false },
    { isAutoUpgrade: false, quality: false }
  ],
  [
    { fromPrice: '250000', lister: { id: 7 }, listingListerType: 'secondary' },
    { fromPrice: 250_000, lister: { id: 7 }, listingListerType: 'secondary' }
  ]
])('%j filters by %j, and is restored next time', (chosen, values) => {
  const state = { ...stateOf(null), ...chosen }
  expect(valuesOf(state)).toEqual(values)
  expect(stateOf(valuesOf(state))).toEqual(state)
})

test('a minimum price of 0 is sent once, and then becomes an empty field', () => {
  const values = valuesOf({ ...stateOf(null), fromPrice: '0' })
  expect(values).toEqual({ fromPrice: 0 })
  expect(stateOf(values).fromPrice).toBe('')
})

test('prices entered in the wrong order are swapped', () => {
  const prices = { fromPrice: 500_000, toPrice: 900_000 }
  expect(valuesOf({ ...stateOf(null), fromPrice: '900000', toPrice: '500000' })).toEqual(prices)
  expect(valuesOf(stateOf(prices))).toEqual(prices)
})

test('changing a filter resets those that no longer fit', () => {
  const state: FilterState = {
    ...stateOf(null),
    propertyCategoryTypeCode: 1,
    propertyTypeCode: condominium,
    unitTypeCode: 4,
    lister: { id: 7 },
    listingListerType: 'primary'
  }
  expect(applyChange(state, { propertyCategoryTypeCode: 1, propertyTypeCode: condominium })).toEqual(state)
  expect(applyChange(state, { propertyTypeCode: 1 })).toMatchObject({ propertyTypeCode: 1, unitTypeCode: ANY })
  expect(applyChange(state, { propertyCategoryTypeCode: 2 })).toMatchObject({
    propertyTypeCode: ANY,
    unitTypeCode: ANY
  })
  expect(applyChange(state, { lister: undefined }).listingListerType).toBeUndefined()
})

const titlesOf = (choices: { disabled?: boolean; description: string }[]) =>
  choices.filter(({ disabled }) => disabled).map(({ description }) => description)

test('property types are grouped by category, after an option for all', () => {
  for (const types of [
    (category: number) => propertyTypeValues(appData.propertyTypes, category),
    (category: number) => getLCv3PropertyTypeValues(appData, category)
  ]) {
    const all = types(ANY)
    expect(all[0]).toEqual({ code: ANY, description: 'All' })
    expect(titlesOf(all)).toEqual(['RESIDENTIAL', 'COMMERCIAL', 'INDUSTRIAL', 'AGRICULTURE'])
    expect(all).toContainEqual({ code: condominium, description: 'Condominium' })
    expect(all).toHaveLength(1 + 4 + appData.propertyTypes.length)
    const some = types(commercial)
    expect(some[0]).toEqual({ code: ANY, description: 'All' })
    expect(titlesOf(some)).toEqual(['COMMERCIAL', 'INDUSTRIAL', 'AGRICULTURE'])
  }
})

test('unit types match the property type or the category, without duplicates', () => {
  const countOf = (type: number, category: number) => unitTypesWithAny(appData.unitTypes, type, category).length
  expect(countOf(ANY, ANY)).toBe(10)
  expect(countOf(condominium, ANY)).toBe(10)
  expect(countOf(ANY, commercial)).toBe(1)
  expect(countOf(12, ANY)).toBe(1)
})
