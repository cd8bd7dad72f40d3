import AsyncStorage from '@react-native-async-storage/async-storage'
import { openProtectedStore, prepareProtectedStores } from './protectedStore'

/** Records that hold credentials, or tell of people: the agent, and who wrote to them. They are encrypted at rest. */
const protectedKeys = new Set(['auth', 'data', 'AuthToken', 'dashboard', 'profile'])

async function openProtected() {
  await prepareProtectedStores()
  return openProtectedStore('async')
}

/** The asynchronous key-value store, for records and for the persisted state of the flavours. */
export const asyncStore = {
  async getItem(key: string): Promise<string | null> {
    if (!protectedKeys.has(key)) return AsyncStorage.getItem(key)
    const store = await openProtected()
    const value = store.get(key)
    if (value !== undefined) return value
    // Earlier versions kept these records in the clear.
    const plain = await AsyncStorage.getItem(key)
    if (plain !== null) {
      store.set(key, plain)
      await AsyncStorage.removeItem(key)
    }
    return plain
  },

  async setItem(key: string, value: string): Promise<void> {
    if (!protectedKeys.has(key)) return AsyncStorage.setItem(key, value)
    ;(await openProtected()).set(key, value)
    await AsyncStorage.removeItem(key)
  },

  async removeItem(key: string): Promise<void> {
    if (protectedKeys.has(key)) (await openProtected()).remove(key)
    await AsyncStorage.removeItem(key)
  },

  /** Removes everything, credentials included. */
  async clear(): Promise<void> {
    const store = await openProtected()
    for (const key of store.keys()) store.remove(key)
    await AsyncStorage.clear()
  }
}
