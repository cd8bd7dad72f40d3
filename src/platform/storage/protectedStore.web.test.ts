import { BrowserStorage } from '@sandbox/testing/BrowserStorage'
import { expectConsoleMessage } from '@sandbox/testing/complaints'

type Tab = typeof import('./protectedStore.web')

function request<T>(result: T) {
  const pending: { result: T; onsuccess?: () => void } = { result }
  setTimeout(() => pending.onsuccess?.())
  return pending
}

const keys = new Map<string, CryptoKey>()
const keyTable = {
  get: (name: string) => request(keys.get(name)),
  add: (key: CryptoKey, name: string) => request(keys.has(name) || keys.set(name, key))
}
const keyDatabase = { transaction: () => ({ objectStore: () => keyTable }) }

let storage: BrowserStorage
let tabs: ((event: { key: string }) => void)[]

beforeEach(() => {
  storage = new BrowserStorage()
  tabs = []
  keys.clear()
  Object.assign(globalThis, {
    localStorage: storage,
    indexedDB: { open: () => request(keyDatabase) },
    addEventListener: (_: string, listener: (typeof tabs)[number]) => tabs.push(listener)
  })
})

afterEach(() => jest.restoreAllMocks())

/** Opens the app in a new tab, or reloads it. */
async function openTab() {
  let tab: Tab | undefined
  jest.isolateModules(() => {
    tab = jest.requireActual('./protectedStore.web')
  })
  await tab!.prepareProtectedStores()
  return { ...tab!, store: tab!.openProtectedStore('default') }
}

const settle = () => new Promise(resolve => setTimeout(resolve, 100))

test('encrypts records with a key that no script can read, and restores them after a reload', async () => {
  const { store, flushProtectedStores } = await openTab()
  store.set('AUTH_TOKEN', 'secret ลับ')
  store.set('CURRENT_LOCALE', 'th')
  store.remove('CURRENT_LOCALE')
  await flushProtectedStores()

  expect(Object.keys(storage)).toHaveLength(1)
  expect(JSON.stringify(storage)).not.toContain('secret')
  expect(keys.get('key')!.extractable).toBe(false)
  expect((await openTab()).store.get('AUTH_TOKEN')).toBe('secret ลับ')
})

test('keeps the last of several quick changes', async () => {
  const { store, flushProtectedStores } = await openTab()
  // Long texts take longer to encrypt.
  for (const text of ['long '.repeat(200_000), 'short', 'last']) store.set('AUTH_TOKEN', text)
  await flushProtectedStores()
  expect((await openTab()).store.get('AUTH_TOKEN')).toBe('last')
})

test('another tab sees a sign-in and a sign-out, however close together they are', async () => {
  const [here, there] = [await openTab(), await openTab()]
  const notifications: (string | undefined)[] = []
  there.store.observe((key, isForeign) => isForeign && notifications.push(there.store.get(key)))
  here.store.observe((_, isForeign) => isForeign && notifications.push('own'))
  const notifyOtherTab = () => tabs[1]!({ key: Object.keys(storage)[0] ?? 'protected\\default\\AUTH_TOKEN' })

  here.store.set('AUTH_TOKEN', 'secret')
  await here.flushProtectedStores()
  notifyOtherTab()
  await settle()
  expect(notifications).toEqual(['secret'])

  here.store.set('AUTH_TOKEN', 'renewed')
  await here.flushProtectedStores()
  notifyOtherTab()
  here.store.remove('AUTH_TOKEN')
  await here.flushProtectedStores()
  notifyOtherTab()
  await settle()
  expect(there.store.get('AUTH_TOKEN')).toBeUndefined()
})

test('syncing picks up changes of other tabs before their events arrive, and keeps this tab’s own', async () => {
  const [here, there] = [await openTab(), await openTab()]
  here.store.set('AUTH_TOKEN', 'renewed')
  await here.flushProtectedStores()
  await there.syncProtectedStores()
  expect(there.store.get('AUTH_TOKEN')).toBe('renewed')

  expectConsoleMessage('A protected record could not be saved')
  jest.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('The storage is full')
  })
  there.store.set('AUTH_TOKEN', 'newest')
  await there.syncProtectedStores()
  expect(there.store.get('AUTH_TOKEN')).toBe('newest')

  here.store.remove('AUTH_TOKEN')
  await here.flushProtectedStores()
  await there.syncProtectedStores()
  expect(there.store.get('AUTH_TOKEN')).toBeUndefined()
})

test('a change is not undone by one that another tab wrote just before', async () => {
  const [here, there] = [await openTab(), await openTab()]
  here.store.set('AUTH_TOKEN', 'renewed')
  await here.flushProtectedStores()
  tabs[1]!({ key: Object.keys(storage)[0]! })
  there.store.set('AUTH_TOKEN', 'newest')
  await settle()
  await there.flushProtectedStores()
  expect([there.store.get('AUTH_TOKEN'), (await openTab()).store.get('AUTH_TOKEN')]).toEqual(['newest', 'newest'])
})

test('where the browser stores no keys, records last as long as the page and are never stored unencrypted', async () => {
  jest.spyOn(keyTable, 'add').mockImplementation(() => {
    throw new Error('The object could not be cloned')
  })
  const { store, flushProtectedStores } = await openTab()
  store.set('AUTH_TOKEN', 'secret')
  await flushProtectedStores()
  expect(store.get('AUTH_TOKEN')).toBe('secret')
  expect(Object.keys(storage)).toEqual([])
})

test('ignores a record that cannot be decrypted', async () => {
  const { store, flushProtectedStores } = await openTab()
  store.set('AUTH_TOKEN', 'secret')
  await flushProtectedStores()
  keys.clear()
  expect((await openTab()).store.keys()).toEqual([])
  expect(Object.keys(storage)).toEqual([])
})

test('loads the key only when a stored record needs it', async () => {
  const open = jest.spyOn(indexedDB, 'open')
  const { store, flushProtectedStores } = await openTab()
  store.remove('AUTH_TOKEN')
  await flushProtectedStores()
  expect(open).not.toHaveBeenCalled()

  store.set('AUTH_TOKEN', 'secret')
  await flushProtectedStores()
  expect(open).toHaveBeenCalledTimes(1)
})
