import type { KeyValueStore } from './KeyValueStore'

// Browsers keep no secrets for a page, but they keep a key that no script can read out.
// Values are decrypted into memory once, and written back encrypted, in order.

const prefix = 'protected\\'
const values = new Map<string, string>()
const listeners = new Set<(entry: string) => void>()
let key: CryptoKey | undefined
let preparing: Promise<void> | undefined
let writes: Promise<void> = Promise.resolve()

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

const toText = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))
const toBytes = (text: string) => Uint8Array.from(atob(text), char => char.charCodeAt(0))

async function encrypt(text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(12))
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key!, new TextEncoder().encode(text))
  return `${toText(iv)}.${toText(new Uint8Array(sealed))}`
}

async function decrypt(sealed: string): Promise<string | undefined> {
  try {
    const [iv = '', data = ''] = sealed.split('.')
    const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: toBytes(iv) }, key!, toBytes(data))
    return new TextDecoder().decode(opened)
  } catch {
    return undefined
  }
}

function change(entry: string, value: string | undefined) {
  if (values.get(entry) === value) return
  if (value === undefined) values.delete(entry)
  else values.set(entry, value)
  for (const listener of [...listeners]) listener(entry)
}

/** Writes the entry's newest value, so that a burst of changes cannot land out of order. */
function save(entry: string) {
  writes = writes.then(async () => {
    const value = values.get(entry)
    try {
      if (value === undefined) localStorage.removeItem(prefix + entry)
      else if (key) localStorage.setItem(prefix + entry, await encrypt(value))
    } catch (error) {
      console.warn('A protected record could not be saved', error)
    }
  })
}

async function prepare() {
  // Pages on an unsafe address have no encryption, and some private windows keep no keys:
  // their records last as long as the page.
  key = await loadKey().catch(() => undefined)
  if (!key) return
  for (const name of Object.keys(localStorage)) {
    if (!name.startsWith(prefix)) continue
    const value = await decrypt(localStorage.getItem(name) ?? '')
    if (value === undefined) localStorage.removeItem(name)
    else values.set(name.slice(prefix.length), value)
  }
  addEventListener('storage', async ({ key: name }) => {
    if (!name?.startsWith(prefix)) return
    const sealed = localStorage.getItem(name)
    const value = sealed === null ? undefined : await decrypt(sealed)
    // The other tab may have gone on meanwhile, say, signed out: then it tells again.
    if (localStorage.getItem(name) === sealed) change(name.slice(prefix.length), value)
  })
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
      const relay = (entry: string) => entry.startsWith(own) && listener(entry.slice(own.length))
      listeners.add(relay)
      return () => void listeners.delete(relay)
    }
  }
}

/** Completes when every change made so far has been written. */
export const flushProtectedStores = () => writes
