import AsyncStorage from '@react-native-async-storage/async-storage'
import { asyncStore } from './asyncStore'
import { flushProtectedStores } from './protectedStore'

jest.mock('./protectedStore', () => {
  const actual = jest.requireActual('./protectedStore')
  return { ...actual, flushProtectedStores: jest.fn(actual.flushProtectedStores) }
})

beforeEach(() => asyncStore.clear())

test('stores only public records unencrypted', async () => {
  for (const key of ['locale', 'listing_reference_data', 'auth', 'a new one'])
    await asyncStore.setItem(key, `of ${key}`)
  expect(await AsyncStorage.getAllKeys()).toEqual(['locale', 'listing_reference_data'])

  expect([await asyncStore.getItem('locale'), await asyncStore.getItem('auth')]).toEqual(['of locale', 'of auth'])
  await asyncStore.removeItem('auth')
  expect(await asyncStore.getItem('auth')).toBeNull()
})

test('encrypts records that earlier versions stored unencrypted', async () => {
  await AsyncStorage.setItem('features', 'old')
  expect(await Promise.all([asyncStore.getItem('features'), asyncStore.getItem('features')])).toEqual(['old', 'old'])
  expect(await AsyncStorage.getAllKeys()).toEqual([])
  expect(await asyncStore.getItem('features')).toBe('old')
})

test('on a full phone, keeps an old unencrypted record until a newer one has been stored', async () => {
  await AsyncStorage.setItem('features', 'old')
  jest.mocked(flushProtectedStores).mockResolvedValueOnce(false)
  await asyncStore.setItem('features', 'new')
  expect(await AsyncStorage.getItem('features')).toBe('old')
  await asyncStore.setItem('features', 'newer')
  expect(await AsyncStorage.getItem('features')).toBeNull()
})

test('an old record never replaces one that is written while it is read', async () => {
  await AsyncStorage.setItem('features', 'old')
  const reading = asyncStore.getItem('features')
  await asyncStore.setItem('features', 'new')
  await reading
  expect(await asyncStore.getItem('features')).toBe('new')
})
