import { addTexts } from '../../../base/texts/translate'
import type { SuggestedPlace } from '../../../stores/places/SuggestedPlace'
import { constructSearchParams } from './constructSearchParams'
import { placeTextsOf } from './placeTexts'

const level = (name: string, id = '7') => ({ id, nanoId: `n-${id}`, text: { en_GB: name } })
const state = level('Selangor')
const city = level('Puchong')
const building: SuggestedPlace = {
  level1: state,
  level2: city,
  level3: level('Bandar Puteri'),
  level5: level('Park View', '9'),
  propertyType: { code: 3, description: 'Condominium' }
}

beforeAll(() =>
  addTexts({ step1_township: 'Township', step1_city: 'City', step1_state: 'State', district: 'District', area: 'Area' })
)

test.each<[string, SuggestedPlace, object, object]>([
  [
    'a building',
    building,
    { iconName: 'building', title: 'Park View - Bandar Puteri, Puchong, Selangor', subtitle: 'Condominium' },
    { iconName: 'building', title: 'Park View', titleType: ' - Condominium', subtitle: 'Puchong, Selangor' }
  ],
  [
    'a city',
    { level1: state, level2: city },
    { iconName: 'location', title: 'Puchong, Selangor', subtitle: 'City' },
    { iconName: 'map_pin', title: 'Puchong', titleType: ' - District', subtitle: 'Selangor' }
  ],
  [
    'a state',
    { level1: state, level2: { id: null, text: null } },
    { iconName: 'location', title: 'Selangor', subtitle: 'State' },
    { iconName: 'map_pin' }
  ],
  ['nothing', {}, { title: '', subtitle: undefined }, { iconName: 'map_pin', title: '', titleType: '', subtitle: null }]
])('the newer and the older search name %s', (_, row, newer, older) => {
  expect(placeTextsOf(row, true)).toMatchObject(newer)
  expect(placeTextsOf(row, false)).toMatchObject(older)
})

test('places are sent with the IDs that the screens use', () => {
  const place = { level2: city, level5: building.level5 }
  const names = { locationLevel2Text: 'Puchong', locationLevel5Text: 'Park View' }
  expect(constructSearchParams(place, true)).toEqual({
    ...names,
    locationLevel2NanoId: 'n-7',
    locationLevel5NanoId: 'n-9'
  })
  expect(constructSearchParams(place, false)).toEqual({ ...names, locationLevel2: '7', locationLevel5: '9' })
  // Places of specialists have no `nanoId`.
  const { nanoId: _, ...ofSpecialist } = building.level5!
  expect(constructSearchParams({ level5: ofSpecialist }, true)).toEqual({
    locationLevel5: '9',
    locationLevel5Text: 'Park View'
  })
  expect(constructSearchParams({ searchText: 'view' }, true)).toEqual({ searchText: 'view' })
  expect(constructSearchParams(null, true)).toEqual({})
})
