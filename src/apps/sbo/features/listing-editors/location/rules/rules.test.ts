import { init } from '../../../../base/texts/init'
import { addTexts, translate } from '../../../../base/texts/translate'
import { texts } from '../../texts'
import { stepOfListing, stepOfPlace } from '../form/placeStep'
import { formOf, withBuilding } from '../legacy/locationForm'
import { getDisabledFieldsForEdit, getHiddenFieldsForEdit } from './editRules'
import { type Field, getShouldShowField } from './fields'
import { getExistingParent } from './parents'
import { displayTownshipFieldText, getItemTextByLevel, getPreviousAddress } from './placeTexts'
import { sortPropertiesByType } from './sortPropertiesByType'

beforeAll(async () => {
  await init()
  addTexts(texts)
})

const level = (name: string, nanoId: string | null = name) => ({ nanoId, text: { en_GB: name } })
const [selangor, petalingJaya, damansara] = [level('Selangor'), level('Petaling Jaya'), level('Damansara')]

test.each<[Field, number | null, boolean, boolean]>([
  ['property', null, false, false],
  ['property', 3, false, true],
  ['blockUnitFloor', null, false, true],
  ['hideUnitFloor', 19, false, false],
  ['storey', 5, false, true],
  ['storey', 5, true, false],
  ['propertyGroup', 5, true, false],
  ['propertyCategory', 5, true, true]
])('%s for type %s (newest flow: %s) is shown: %s', (field, type, isV3, isShown) =>
  expect(getShouldShowField(field, type, [], 1, 1, isV3)).toBe(isShown)
)

test('hidden fields stay hidden, and only commercial listings have a lot', () => {
  expect(getShouldShowField('street', 5, ['street'], 1, 1, false)).toBe(false)
  expect(getShouldShowField('commercialLot', 13, [], 2, 1, false)).toBe(true)
  expect(getShouldShowField('commercialLot', 13, [], 2, 1, true)).toBe(false)
  expect(getShouldShowField('commercialLot', null, [], null, null, false)).toBe(false)
})

test('a search result shows the type and the address of its place', () => {
  const place = { level1: selangor, level2: petalingJaya, level3: damansara, level5: level('The Elm'), postCode: 47800 }
  expect(getItemTextByLevel({ ...place, level: 3 })?.address).toBe('Petaling Jaya, Selangor')
  expect(getItemTextByLevel({ ...place, level1: null, level: 3 })?.address).toBe('')
  expect(getItemTextByLevel({ ...place, level: 5 })).toEqual({
    additional: '',
    main: 'The Elm',
    address: '47800, Damansara, Selangor'
  })
  expect(getItemTextByLevel({ ...place, level: 4 })).toBeUndefined()
})

test('post codes stored as numbers have five digits everywhere', () => {
  const place = { level5: level('The Elm'), postCode: 5100 }
  const listing = { id: '1', location: { postalCode: 5100 } }
  const shown = [
    getItemTextByLevel({ ...place, level: 5 })?.address,
    stepOfPlace(place).location.postCode,
    stepOfListing(listing, { isEdit: false, hasStreet: false }).location.postCode,
    formOf(listing).postCode,
    withBuilding(formOf({}), place).postCode
  ]
  expect(shown).toEqual(Array(5).fill('05100'))
})

test.each([
  [250, 250],
  [251, 253]
])('a previous address of %d characters is cut to %d', (length, shown) => {
  const location = { address: { en_GB: 'a'.repeat(length) } }
  expect(getPreviousAddress({ location, attributes: { isRequiredUpdateLocationOptional: true } })).toHaveLength(shown)
  expect(getPreviousAddress({ location })).toBe('')
})

test('a township entered by hand is shown as "Other"', () => {
  expect(displayTownshipFieldText(level('Here', null), true)).toBe(translate('common_other'))
  expect(displayTownshipFieldText(level('', null), true)).toBe('')
  expect(displayTownshipFieldText(damansara)).toBe('Damansara')
})

test('buildings are sorted by type, then by name, without unknown types', () => {
  const building = (name: string, code: number) => ({ level5: level(name), propertyType: { code } })
  const places = [building('B', 8), building('Z', 2), building('T', 33), building('A', 2)]
  expect(sortPropertiesByType(places).map(({ level5 }) => level5?.nanoId)).toEqual(['A', 'Z', 'B'])
  expect(sortPropertiesByType(null)).toEqual([])
})

test('a building is searched for in the smallest known place', () => {
  const listingLocation = { level1: selangor, level2: petalingJaya }
  expect(getExistingParent({ listingLocation })).toEqual({ parentLevel: 'level2', parentNanoId: 'Petaling Jaya' })
  expect(getExistingParent({ listingLocation, parent: { nanoId: 'x' } })).toEqual({
    parentLevel: 'level2',
    parentNanoId: 'x'
  })
  expect(getExistingParent({})).toEqual({ parentLevel: '', parentNanoId: '' })
})

test('a saved listing disables and hides the right fields', () => {
  const listing = { id: '1', location: { level1: selangor, level3: level('Here', null), level5: level('The Elm') } }
  expect(getDisabledFieldsForEdit(listing, false)).toEqual(['property', 'township', 'state', 'commercialLot'])
  const requestorListingPermission = { canEditLocationLevel3Text: true }
  expect(getDisabledFieldsForEdit({ ...listing, requestorListingPermission }, true)).not.toContain('township')
  expect(getHiddenFieldsForEdit(listing)).toEqual(['street'])
  expect(getHiddenFieldsForEdit(listing, { hasStreet: true })).toEqual([])
})
