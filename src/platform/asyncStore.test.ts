import AsyncStorage from '@react-native-async-storage/async-storage'
import { asyncStore } from './asyncStore'

test('credentials never lie in the plain store, also not those of earlier versions', async () => {
  await asyncStore.setItem('locale', '{"locale":"th"}')
  await asyncStore.setItem('auth', 'secret')
  await AsyncStorage.setItem('data', 'old secret')

  expect(await asyncStore.getItem('data')).toBe('old secret')
  expect(await asyncStore.getItem('auth')).toBe('secret')
  expect(await asyncStore.getItem('locale')).toBe('{"locale":"th"}')
  expect(await AsyncStorage.getAllKeys()).toEqual(['locale'])

  await asyncStore.removeItem('auth')
  expect(await asyncStore.getItem('auth')).toBeNull()
})
