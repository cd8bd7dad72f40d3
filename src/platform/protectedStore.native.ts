import { getItemAsync, setItemAsync } from 'expo-secure-store'
import { createMMKV } from 'react-native-mmkv'
import type { KeyValueStore } from './KeyValueStore'
import { wrapMmkv } from './plainStore'
import { randomHex } from './randomHex'

const keyName = 'protected-store-key'
let encryptionKey: string | undefined
let preparing: Promise<void> | undefined

async function loadKey() {
  let key = await getItemAsync(keyName)
  if (!key) {
    key = randomHex()
    await setItemAsync(keyName, key)
  }
  encryptionKey = key
}

/** Fetches the key from the phone's key store; every protected store needs it. */
export function prepareProtectedStores(): Promise<void> {
  preparing ??= loadKey().catch(error => {
    preparing = undefined
    throw error
  })
  return preparing
}

/** A store that is encrypted at rest. Call after `prepareProtectedStores`. */
export function openProtectedStore(name: string): KeyValueStore {
  if (!encryptionKey) throw new Error('The protected stores are not prepared')
  return wrapMmkv(createMMKV({ id: name, encryptionKey, encryptionType: 'AES-256' }))
}

/** Completes when everything written so far is on disk; on a phone that is at once. */
export const flushProtectedStores = async () => {}

/** Browsers have several tabs, which write to the same stores. A phone has one app. */
export const syncProtectedStores = async () => {}
export const withoutOtherTabs = <T>(_name: string, work: () => Promise<T>): Promise<T> => work()
