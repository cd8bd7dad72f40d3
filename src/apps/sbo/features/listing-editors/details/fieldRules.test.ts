import { mandatoryField, minValueValidator, perSqFtCalculator, verifyLowRiseAreaMandatory } from './fieldRules'

const [condominium, terrace, townhouse, shop, residentialLand] = [3, 5, 6, 13, 11]

test.each<[string, number, string[], string]>([
  ['a condominium', condominium, [], 'builtUpArea bedroom bathroom carPark'],
  ['a terrace house', terrace, [], 'builtUpArea bedroom bathroom'],
  ['a terrace house that needs its land area', terrace, ['grossArea'], 'landArea bedroom bathroom'],
  [
    'a terrace house that needs both areas',
    terrace,
    ['grossArea', 'saleableArea'],
    'builtUpArea landArea bedroom bathroom'
  ],
  ['a townhouse', townhouse, ['saleableArea'], 'builtUpArea bedroom bathroom'],
  ['a shop', shop, [], 'builtUpArea'],
  ['land', residentialLand, ['grossArea'], 'landArea']
])('%s has its own mandatory fields, and none in an auction', (_, propertyTypeCode, mandatoryFields, needed) => {
  const question = {
    propertyTypeCode,
    isLowRiseLandAreaMandatory: verifyLowRiseAreaMandatory({ propertyTypeCode, mandatoryFields }),
    listing: { attributes: { mandatoryFields } }
  }
  const fields = ['builtUpArea', 'landArea', 'bedroom', 'bathroom', 'carPark'] as const
  expect(fields.filter(fieldKey => mandatoryField({ ...question, fieldKey })).join(' ')).toBe(needed)
  expect(fields.some(fieldKey => mandatoryField({ ...question, fieldKey, isAuction: true }))).toBe(false)
})

test.each([
  [1_000_000, 1234, '810.37'],
  ['1000000', '3', '333,333.33'],
  ['2400', '1200.9', '2'],
  [500, 0.5, '1,000'],
  [330_000, 2.2, '150,000'],
  [1000, 0, '-'],
  ['', '1200', '-'],
  [1000, '', '-'],
  [null, 100, '-']
])('%s for %s is %s per unit', (price, area, shown) => expect(perSqFtCalculator(price, area)).toBe(shown))

test('commas in a value are ignored, and "-" is not too low', () => {
  const isBelow = (value: string) => minValueValidator({ value, minValue: 1000 })
  expect(['999', '1,000', '-'].map(isBelow)).toEqual([true, false, false])
})
