import { shouldShowField } from './shouldShowField'

const [condominium, bungalow, office, industrialLand] = [3, 8, 12, 25]

test.each<[string, number, boolean | undefined]>([
  ['bedroom', condominium, true],
  ['storeroom', industrialLand, false],
  ['landArea', condominium, false],
  ['landArea', office, false],
  ['landArea', bungalow, true],
  ['landArea', industrialLand, true],
  ['occupancy', industrialLand, false],
  ['occupancy', condominium, true],
  ['tenure', industrialLand, undefined]
])('%s for property type %d', (fieldKey, propertyTypeCode, isShown) =>
  expect(shouldShowField({ propertyTypeCode, fieldKey })).toBe(isShown)
)

test('the newest editor has no occupancy field', () =>
  expect(shouldShowField({ propertyTypeCode: condominium, fieldKey: 'occupancy', listingCreationV3: true })).toBe(
    false
  ))
