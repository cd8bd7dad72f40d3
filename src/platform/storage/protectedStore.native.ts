import { getItemAsync, setItemAsync } from 'expo-secure-store'
import { Platform } from 'react-native'
import { createMMKV } from 'react-native-mmkv'
import { randomHex } from '../device/randomHex'
import { crashReports } from '../vendors/crashReports'
import type { KeyValueStore } from './KeyValueStore'
import { isAllStored, openPlainStore, wrapMmkv } from './plainStore'

const keyName = 'protected-store-key'
const lostKeys = () => openPlainStore('lost-keys')
let encryptionKey: string | undefined
/**
 * Suffix of the current key and stores. It changes when the phone loses the key, because the old stores can't be read
 * any more.
 */
let keySuffix = ''
let preparing: Promise<void> | undefined

async function loadKey() {
  keySuffix = lostKeys().get('place') ?? ''
  const options = keySuffix ? { keychainService: `key${keySuffix}` } : {}
  const read = () => getItemAsync(keyName, options)
  let key = await read().catch(() => new Promise(resolve => setTimeout(resolve, 300)).then(read))
  if (!key) {
    key = randomHex()
    await setItemAsync(keyName, key, options)
  }
  encryptionKey = key
}

/**
 * Creates a new key if Android can never read the old one again, for example after some system updates. Never replaces
 * the key on iPhones, where it can be read again as soon as the keychain is unlocked.
 */
async function replaceKey(error: unknown) {
  if (Platform.OS !== 'android') throw error
  crashReports.report(error)
  lostKeys().set('place', `-${Number(keySuffix.slice(1)) + 1}`)
  await loadKey()
}

/** Loads the encryption key, which every protected store needs. */
export function prepareProtectedStores(): Promise<void> {
  preparing ??= loadKey()
    .catch(replaceKey)
    .catch(error => {
      preparing = undefined
      throw error
    })
  return preparing
}

/** Opens an encrypted store. Call `prepareProtectedStores` first. */
export function openProtectedStore(name: string): KeyValueStore {
  if (!encryptionKey) throw new Error('The protected stores are not prepared')
  return wrapMmkv(createMMKV({ id: name + keySuffix, encryptionKey, encryptionType: 'AES-256' }))
}

/** Phones write to disk at once. Resolves to whether there was enough room. */
export const flushProtectedStores = async () => isAllStored()

/** Nothing to do: only browsers have several tabs that write to the same stores. */
export const syncProtectedStores = async () => {}
export const withTabLock = <T>(_name: string, work: () => Promise<T>): Promise<T> => work()
