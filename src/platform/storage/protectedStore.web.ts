import { fromBase64 } from '../files/fromBase64'
import type { KeyValueStore } from './KeyValueStore'

// Browsers have no secure storage, but they can store a key that scripts can't export. Values are decrypted into memory
// once, and written back encrypted, in order.

const prefix = 'protected\\'
const values = new Map<string, string>()
/** Encrypted values in the browser's storage, as this tab last read or wrote them. */
const encryptedValues = new Map<string, string | null>()
/** Entries that this tab has changed but not written yet. They win over changes from other tabs. */
const pendingWrites = new Set<string>()
const listeners = new Set<(entry: string, isFromOtherTab: boolean) => void>()
let keyPromise: Promise<CryptoKey | undefined> | undefined
let preparing: Promise<void> | undefined
let writes: Promise<void> = Promise.resolve()
let isAllStored = true

function openKeyDatabase(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('protected-store', 1)
    request.onupgradeneeded = () => request.result.createObjectStore('keys')
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

function toPromise<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

async function loadKey(): Promise<CryptoKey> {
  const [database, newKey] = await Promise.all([
    openKeyDatabase(),
    crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  ])
  // Other tabs wait for the end of this transaction, so that all get the same key.
  const keys = database.transaction('keys', 'readwrite').objectStore('keys')
  const saved = await toPromise<CryptoKey | undefined>(keys.get('key'))
  if (!saved) await toPromise(keys.add(newKey, 'key'))
  return saved ?? newKey
}

/**
 * Loads the key on first use. Insecure pages have no encryption, and some private windows store no keys: there, records
 * last as long as the page.
 */
const openKey = () => {
  keyPromise ??= loadKey().catch(() => undefined)
  return keyPromise
}

const toText = (bytes: Uint8Array) => btoa(bytes.reduce((text, byte) => text + String.fromCharCode(byte), ''))

async function encrypt(key: CryptoKey, text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(12))
  const encrypted = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text))
  return `${toText(iv)}.${toText(new Uint8Array(encrypted))}`
}

async function decrypt(key: CryptoKey, encrypted: string): Promise<string | undefined> {
  try {
    const [iv = '', data = ''] = encrypted.split('.')
    const decrypted = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: fromBase64(iv) }, key, fromBase64(data))
    return new TextDecoder().decode(decrypted)
  } catch {
    return undefined
  }
}

function change(entry: string, value: string | undefined, isFromOtherTab = false) {
  if (values.get(entry) === value) return
  if (value === undefined) values.delete(entry)
  else values.set(entry, value)
  for (const listener of [...listeners]) listener(entry, isFromOtherTab)
}

/** Writes the entry's newest value, so that quick changes can't be stored in the wrong order. */
function save(entry: string) {
  pendingWrites.add(entry)
  writes = writes.then(async () => {
    const value = values.get(entry)
    try {
      let encrypted: string | null = null
      if (value !== undefined) {
        const key = await openKey()
        if (!key) return
        encrypted = await encrypt(key, value)
      }
      if (encrypted === null) localStorage.removeItem(prefix + entry)
      else localStorage.setItem(prefix + entry, encrypted)
      encryptedValues.set(entry, encrypted)
    } catch (error) {
      isAllStored = false
      console.warn('A protected record could not be saved', error)
    } finally {
      if (values.get(entry) === value) pendingWrites.delete(entry)
    }
  })
}

const storedEntries = () =>
  Object.keys(localStorage)
    .filter(name => name.startsWith(prefix))
    .map(name => name.slice(prefix.length))

async function prepare() {
  const stored = storedEntries()
  addEventListener('storage', ({ key: name }) => {
    if (name?.startsWith(prefix)) void applyStoredValue(name.slice(prefix.length))
  })
  await Promise.all(stored.map(applyStoredValue))
  for (const entry of stored) {
    const encrypted = encryptedValues.get(entry)
    const isUnreadable = encrypted && !values.has(entry)
    if (isUnreadable && localStorage.getItem(prefix + entry) === encrypted) localStorage.removeItem(prefix + entry)
  }
  // Load the key soon. Otherwise, the agent could sign in and leave the page before the tokens have been written.
  if (!keyPromise) setTimeout(openKey, 1000)
}

/** Applies a change from another tab. */
async function applyStoredValue(entry: string): Promise<void> {
  const encrypted = localStorage.getItem(prefix + entry)
  if (encrypted === (encryptedValues.get(entry) ?? null)) return
  const key = await openKey()
  if (!key) return
  const value = encrypted === null ? undefined : await decrypt(key, encrypted)
  // Another tab may have changed the entry again in the meantime, for example by signing out.
  if (localStorage.getItem(prefix + entry) !== encrypted) return applyStoredValue(entry)
  if (pendingWrites.has(entry)) return
  encryptedValues.set(entry, encrypted)
  change(entry, value, true)
}

export function prepareProtectedStores(): Promise<void> {
  preparing ??= prepare().catch(error => {
    preparing = undefined
    throw error
  })
  return preparing
}

export function openProtectedStore(name: string): KeyValueStore {
  const storePrefix = `${name}\\`
  return {
    get: entry => values.get(storePrefix + entry),
    set(entry, value) {
      change(storePrefix + entry, value)
      save(storePrefix + entry)
    },
    remove(entry) {
      change(storePrefix + entry, undefined)
      save(storePrefix + entry)
    },
    keys: () =>
      [...values.keys()].filter(entry => entry.startsWith(storePrefix)).map(entry => entry.slice(storePrefix.length)),
    observe(listener) {
      const relay = (entry: string, isFromOtherTab: boolean) =>
        entry.startsWith(storePrefix) && listener(entry.slice(storePrefix.length), isFromOtherTab)
      listeners.add(relay)
      return () => void listeners.delete(relay)
    }
  }
}

/** Waits until all changes have been written. Resolves to whether there was enough room. */
export const flushProtectedStores = () => writes.then(() => isAllStored)

/** Reads the changes of other tabs now, since their events take a moment to arrive. */
export async function syncProtectedStores(): Promise<void> {
  await writes
  await Promise.all([...new Set([...storedEntries(), ...values.keys()])].map(applyStoredValue))
}

/** Runs `work` while no other tab runs work of the same name. */
export function withTabLock<T>(name: string, work: () => Promise<T>): Promise<T> {
  // Insecure pages lack the Web Locks API. They don't need it, since their tabs don't share protected records.
  if (!navigator.locks) return work()
  return new Promise((resolve, reject) => {
    const run = async () => {
      await work().then(resolve, reject)
      // Hold the lock a little longer, since this tab's changes reach other tabs with a short delay.
      await new Promise(release => setTimeout(release, 500))
    }
    navigator.locks.request(name, run).catch(reject)
  })
}
