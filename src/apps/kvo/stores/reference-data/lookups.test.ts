import { asyncStore } from '@platform/storage/asyncStore'
import type { Locale } from '../../base/constants/build'
import { ReferenceData } from './ReferenceData'
import { ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY, ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY } from './storageKeys'

const item = (code: string, ...children: object[]) => ({
  code,
  description: `${code}!`,
  ...(children.length > 0 && { children })
})
const lists = {
  furnishing: [item('FULL')],
  facing: [],
  estates: [item('1')],
  propertyTypes: [item('N', item('CONDO', item('LOFT')), item('APT')), item('C')]
}
const area = (k: string) => ({ k, v: `${k}!` })
const hierarchy = {
  south: { region: 'South', districts: [{ ...area('9'), areas: [area('a')] }, area('10')] },
  west: { region: 'West', districts: [area('5')] },
  sea: { region: 'Sea' }
}

const appState = { locale: 'en' as Locale }
const data = new ReferenceData(appState)
const codes = async (options: Promise<{ code: string }[]>) => (await options).map(({ code }) => code).join()

beforeEach(async () => {
  appState.locale = 'en'
  await asyncStore.setItem(ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY, JSON.stringify(lists))
  await asyncStore.setItem(ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY, JSON.stringify(hierarchy))
})

test('finds entries of code lists at any depth', async () => {
  expect(await data.getReferenceDataLabel('propertyTypes.N.CONDO')).toBe('CONDO!')
  expect(await data.getAllReferenceDataChildrenFor('propertyTypes')).toEqual([
    { code: 'N', description: 'N!' },
    { code: 'C', description: 'C!' }
  ])
  expect(await codes(data.getAllReferenceDataChildrenFor('propertyTypes.N'))).toBe('CONDO,APT')
  expect(await codes(data.getAllReferenceDataChildrenFor('propertyTypes', false, 2))).toBe('CONDO,APT,C')
  expect(await codes(data.getAllReferenceDataChildrenFor('propertyTypes.X'))).toBe('')
  expect(await codes(data.getAllReferenceDataChildrenByQuery("$.propertyTypes[?(@.code == 'N')]"))).toBe('CONDO,APT')
  expect(await codes(data.getEstates())).toBe('1')
})

test('some lists end with "Unspecified", in the current language', async () => {
  const last = async (key: string) => (await data.getAllReferenceDataChildrenFor(key, true)).at(-1)
  expect(await last('furnishing')).toEqual({ code: 'NA', description: 'Unspecified' })
  expect(await last('estates')).toEqual({ code: '1', description: '1!' })
  appState.locale = 'th'
  expect(await last('facing')).toEqual({ code: 'NA', description: 'ไม่ระบุ' })
})

test('finds regions, districts and areas', async () => {
  expect(await codes(data.getRegions())).toBe('south,west,sea')
  expect(await data.getDistricts(undefined, true)).toEqual([
    { code: '10', description: '10!', areas: [] },
    { code: '5', description: '5!', areas: [] },
    { code: '9', description: '9!', areas: [{ code: 'a', description: 'a!' }] }
  ])
  expect(await codes(data.getDistricts('south'))).toBe('10,9')
  expect(await data.getDistrict('9')).toEqual({ code: '9', description: '9!' })
  expect([await codes(data.getAreas('9')), (await data.getArea('a')).description]).toEqual(['a', 'a!'])
})

test.each<[string, () => Promise<unknown>]>([
  ['Could not find any description with estates', () => data.getReferenceDataLabel('estates')],
  [
    'Could not get any childrens with query $.estates[0]',
    () => data.getAllReferenceDataChildrenByQuery('$.estates[0]')
  ],
  ['Could not find any districts with region : sea', () => data.getDistricts('sea')],
  ['Could not find any district with code : 1', () => data.getDistrict('1')],
  ['Could not find any areas with district : 5', () => data.getAreas('5')],
  ['Could not find any area with code : x', () => data.getArea('x')]
])('%s', async (reason, find) => {
  await expect(find()).rejects.toThrow(reason)
})

test('a table is parsed once per change, and a missing one is an error', async () => {
  const parse = jest.spyOn(JSON, 'parse')
  await Promise.all([data.getRegions(), data.getDistricts()])
  await data.getRegions()
  expect(parse.mock.calls.length).toBeLessThanOrEqual(1)
  await asyncStore.setItem(ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY, '{"new":{"region":"New"}}')
  expect(await codes(data.getRegions())).toBe('new')
  parse.mockRestore()
  await asyncStore.setItem(ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY, 'null')
  await expect(data.getRegions()).rejects.toThrow('Could not find any regions')
  await asyncStore.removeItem(ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY)
  await expect(data.getRegions()).rejects.toThrow(SyntaxError)
})
