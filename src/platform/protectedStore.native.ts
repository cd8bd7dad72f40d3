import { getItemAsync, setItemAsync } from 'expo-secure-store'
import { Platform } from 'react-native'
import { createMMKV } from 'react-native-mmkv'
import { crashReports } from './crashReports'
import type { KeyValueStore } from './KeyValueStore'
import { isAllStored, openPlainStore, wrapMmkv } from './plainStore'
import { randomHex } from './randomHex'

const keyName = 'protected-store-key'
const lostKeys = () => openPlainStore('lost-keys')
let encryptionKey: string | undefined
/** The key and the stores of this launch, if others were lost: what those stores hold can't be read any more. */
let place = ''
let preparing: Promise<void> | undefined

async function loadKey() {
  place = lostKeys().get('place') ?? ''
  const options = place ? { keychainService: `key${place}` } : {}
  const read = () => getItemAsync(keyName, options)
  let key = await read().catch(() => new Promise(resolve => setTimeout(resolve, 300)).then(read))
  if (!key) {
    key = randomHex()
    await setItemAsync(keyName, key, options)
  }
  encryptionKey = key
}

/** After some updates of the system, Android can never read its key again. An iPhone's key store is only locked. */
async function replaceKey(error: unknown) {
  if (Platform.OS !== 'android') throw error
  crashReports.report(error)
  lostKeys().set('place', `-${Number(place.slice(1)) + 1}`)
  await loadKey()
}

/** Fetches the key from the phone's key store; every protected store needs it. */
export function prepareProtectedStores(): Promise<void> {
  preparing ??= loadKey()
    .catch(replaceKey)
    .catch(error => {
      preparing = undefined
      throw error
    })
  return preparing
}

/** A store that is encrypted at rest. Call after `prepareProtectedStores`. */
export function openProtectedStore(name: string): KeyValueStore {
  if (!encryptionKey) throw new Error('The protected stores are not prepared')
  return wrapMmkv(createMMKV({ id: name + place, encryptionKey, encryptionType: 'AES-256' }))
}

/** Completes when everything written so far is on disk; on a phone that is at once. Tells whether there was room for all. */
export const flushProtectedStores = async () => isAllStored()

/** Browsers have several tabs, which write to the same stores. A phone has one app. */
export const syncProtectedStores = async () => {}
export const withoutOtherTabs = <T>(_name: string, work: () => Promise<T>): Promise<T> => work()
