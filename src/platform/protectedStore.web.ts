import { fromBase64 } from './fromBase64'
import type { KeyValueStore } from './KeyValueStore'

// Browsers have no secure storage, but they can store a key that scripts can't export. Values are decrypted into memory
// once, and written back encrypted, in order.

const prefix = 'protected\\'
const values = new Map<string, string>()
/** Encrypted values in the browser's storage, as this tab last read or wrote them. */
const sealedValues = new Map<string, string | null>()
/** Entries that this tab has changed but not written yet. They win over changes from other tabs. */
const unwritten = new Set<string>()
const listeners = new Set<(entry: string, isForeign: boolean) => void>()
let opening: Promise<CryptoKey | undefined> | undefined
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

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

async function loadKey(): Promise<CryptoKey> {
  const [database, fresh] = await Promise.all([
    openKeyDatabase(),
    crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  ])
  // Other tabs wait for the end of this transaction, so that all get the same key.
  const keys = database.transaction('keys', 'readwrite').objectStore('keys')
  const saved = await settled<CryptoKey | undefined>(keys.get('key'))
  if (!saved) await settled(keys.add(fresh, 'key'))
  return saved ?? fresh
}

/**
 * Loads the key on first use. Insecure pages have no encryption, and some private windows store no keys: there, records
 * last as long as the page.
 */
const openKey = () => {
  opening ??= loadKey().catch(() => undefined)
  return opening
}

const toText = (bytes: Uint8Array) => btoa(bytes.reduce((text, byte) => text + String.fromCharCode(byte), ''))

async function encrypt(key: CryptoKey, text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(12))
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text))
  return `${toText(iv)}.${toText(new Uint8Array(sealed))}`
}

async function decrypt(key: CryptoKey, sealed: string): Promise<string | undefined> {
  try {
    const [iv = '', data = ''] = sealed.split('.')
    const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: fromBase64(iv) }, key, fromBase64(data))
    return new TextDecoder().decode(opened)
  } catch {
    return undefined
  }
}

function change(entry: string, value: string | undefined, isForeign = false) {
  if (values.get(entry) === value) return
  if (value === undefined) values.delete(entry)
  else values.set(entry, value)
  for (const listener of [...listeners]) listener(entry, isForeign)
}

/** Writes the entry's newest value, so that a burst of changes cannot land out of order. */
function save(entry: string) {
  unwritten.add(entry)
  writes = writes.then(async () => {
    const value = values.get(entry)
    try {
      let sealed: string | null = null
      if (value !== undefined) {
        const key = await openKey()
        if (!key) return
        sealed = await encrypt(key, value)
      }
      if (sealed === null) localStorage.removeItem(prefix + entry)
      else localStorage.setItem(prefix + entry, sealed)
      sealedValues.set(entry, sealed)
    } catch (error) {
      isAllStored = false
      console.warn('A protected record could not be saved', error)
    } finally {
      if (values.get(entry) === value) unwritten.delete(entry)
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
    if (name?.startsWith(prefix)) void follow(name.slice(prefix.length))
  })
  await Promise.all(stored.map(follow))
  for (const entry of stored) {
    const sealed = sealedValues.get(entry)
    const isUnreadable = sealed && !values.has(entry)
    if (isUnreadable && localStorage.getItem(prefix + entry) === sealed) localStorage.removeItem(prefix + entry)
  }
  // Load the key soon, so that the first record, a sign-in, is written before the agent can leave the page.
  if (!opening) setTimeout(openKey, 1000)
}

/** Applies a change from another tab. */
async function follow(entry: string): Promise<void> {
  const sealed = localStorage.getItem(prefix + entry)
  if (sealed === (sealedValues.get(entry) ?? null)) return
  const key = await openKey()
  if (!key) return
  const value = sealed === null ? undefined : await decrypt(key, sealed)
  // The other tab may have changed the entry again in the meantime, for example by signing out.
  if (localStorage.getItem(prefix + entry) !== sealed) return follow(entry)
  if (unwritten.has(entry)) return
  sealedValues.set(entry, sealed)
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
  const own = `${name}\\`
  return {
    get: entry => values.get(own + entry),
    set(entry, value) {
      change(own + entry, value)
      save(own + entry)
    },
    remove(entry) {
      change(own + entry, undefined)
      save(own + entry)
    },
    keys: () => [...values.keys()].filter(entry => entry.startsWith(own)).map(entry => entry.slice(own.length)),
    observe(listener) {
      const relay = (entry: string, isForeign: boolean) =>
        entry.startsWith(own) && listener(entry.slice(own.length), isForeign)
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
  await Promise.all([...new Set([...storedEntries(), ...values.keys()])].map(follow))
}

/** Runs `work` while no other tab runs work of the same name. */
export function withTabLock<T>(name: string, work: () => Promise<T>): Promise<T> {
  // Insecure pages have no locks, but they don't share protected records either.
  if (!navigator.locks) return work()
  return new Promise((resolve, reject) => {
    const run = async () => {
      await work().then(resolve, reject)
      // Other tabs see what was written only a moment later.
      await new Promise(release => setTimeout(release, 500))
    }
    navigator.locks.request(name, run).catch(reject)
  })
}
