/*
 * Keeps what the app stores and offers it through the interfaces of the secure store, cookies,
 * AsyncStorage, MMKV and SQLite. All but SQLite write to a `Memory` that the caller owns, so
 * values remain when the modules are installed again with the same one. SQLite runs in sql.js, and
 * each database lives only as long as its object. `isFull` makes writes to AsyncStorage and MMKV
 * fail, the former through its callback and the latter by throwing.
 */
import initSqlJs, { type Statement } from 'sql.js'
import type { Engine, Globals } from '../Engine'
import { fakeModule } from './fakeModule'

/** The phone's storage, which survives restarts of the app, but not the end of the test. */
export class Memory {
  /** Whether the storage is full. */
  isFull = false
  /**
   * Values of `ExpoSecureStore`.
   */
  readonly secure = new Map<string, string>()
  /**
   * Values of AsyncStorage.
   */
  readonly plain = new Map<string, string>()
  /** Cookies by name, shared by web views and requests. */
  readonly cookies = new Map<string, string>()
  /** What web pages have stored. */
  readonly pages = new Map<string, string>()
  /**
   * Values of the MMKV stores, by store ID. They may be numbers or booleans as well as text.
   */
  readonly #stores = new Map<string, Map<string, unknown>>()

  /** All stored values as one text. */
  get text(): string {
    const stores = [this.secure, this.plain, this.cookies, this.pages, ...this.#stores.values()]
    // `JSON.stringify` would turn a map into `{}`, so each is spread into a list of pairs first,
    // such as `[["theme","dark"]]`.
    return JSON.stringify(stores.map(store => [...store]))
  }

  /**
   * Creates the store on first use and returns the same map from then on, so those who open one ID
   * share its values.
   */
  store(id: string) {
    const store = this.#stores.get(id) ?? new Map<string, unknown>()
    this.#stores.set(id, store)
    return store
  }
}

export function secureStore({ secure: values }: Memory): Globals {
  return {
    getValueWithKeyAsync: async (key: string) => values.get(key) ?? null,
    // The value comes before the key here, the reverse of `Map.set`.
    setValueWithKeyAsync: async (value: string, key: string) => void values.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void values.delete(key)
  }
}

export function cookieManager({ cookies }: Memory): Globals {
  const end = async (isEnding: (cookie: string) => boolean) => {
    // Deleting the current entry while iterating over a `Map` doesn't disturb the iteration.
    for (const [name, cookie] of cookies) if (isEnding(cookie)) cookies.delete(name)
    return true
  }
  return {
    // Stores the bare value, whereas `expoFetch` stores the whole header. `set` returns the map,
    // which now has at least one entry, so the result is `true`.
    setCookie: async (_address: string, { name, value }: Globals) => cookies.set(name, value).size > 0,
    clearAllStores: () => end(() => true),
    // A cookie counts as a session cookie if its text has no `expires` attribute. One stored by
    // `setCookie` as a plain value has none and is removed, too.
    removeSessionCookies: () => end(cookie => !/; expires=/i.test(cookie))
  }
}

export function asyncStorage(engine: Engine, memory: Memory): Globals {
  type Done = (errors: object[] | null, pairs?: [string, string | null][]) => void
  const { plain: values } = memory
  return {
    getAllKeys: (done: (error: null, keys: string[]) => void) => done(null, engine.copy([...values.keys()])),
    // Answers in the order of the keys, with `null` for a missing one, so the result has as many
    // pairs as there were keys.
    multiGet: (keys: string[], done: Done) =>
      done(null, engine.copy(keys.map(key => [key, values.get(key) ?? null] as [string, string | null]))),
    multiSet(pairs: [string, string][], done: Done) {
      // Checked before the loop, so a full storage takes none of the pairs instead of some. The
      // error goes to the callback as a list.
      if (memory.isFull) return done(engine.copy([{ message: 'database or disk is full' }]))
      for (const [key, value] of pairs) values.set(key, value)
      done(null)
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) values.delete(key)
      done(null)
    },
    clear(done: Done) {
      values.clear()
      done(null)
    }
  }
}

/** Installs the Nitro modules, which are the MMKV stores. */
export function installNitro(engine: Engine, memory: Memory): void {
  const objects: Globals = {
    MMKVFactory: mmkv(engine, memory),
    MMKVPlatformContext: { getBaseDirectory: () => '/documents', getAppGroupDirectory: () => undefined }
  }
  engine.globals.NitroModulesProxy = {
    version: '0.37.2',
    // Other names get a fake without members of its own, so creating one is allowed, and calling
    // its functions is reported. Each call makes a new fake.
    createHybridObject: (name: string) => objects[name] ?? fakeModule(engine, name)
  }
}

function mmkv(engine: Engine, memory: Memory): Globals {
  // Holds the store objects of this installation with their listeners. The values are in `memory`,
  // so a new installation has the old values but no old listeners.
  const stores = new Map<string, Globals>()

  function open(id: string) {
    const values = memory.store(id)
    const listeners = new Set<(key: string) => void>()
    const emitEvent = (key: string) => {
      // Listeners learn only the key and have to read the value themselves.
      for (const listener of listeners) listener(key)
    }
    // One getter serves all types and converts nothing: a number that was set comes back as a
    // number, even from `getString`.
    const get = (key: string) => values.get(key)
    return {
      id,
      getString: get,
      getNumber: get,
      getBoolean: get,
      contains: (key: string) => values.has(key),
      getAllKeys: () => engine.copy([...values.keys()]),
      set(key: string, value: unknown) {
        // Throws before the change, so the old value stays and no listener is called.
        if (memory.isFull) throw new engine.globals.Error(`Failed to set value for key "${key}"!`)
        values.set(key, value)
        emitEvent(key)
      },
      remove(key: string) {
        const isThere = values.delete(key)
        // Removing a missing key is no change, so listeners aren't called.
        if (isThere) emitEvent(key)
        return isThere
      },
      clearAll: () => values.clear(),
      checkContentChanged() {},
      addOnValueChangedListener(listener: (key: string) => void) {
        listeners.add(listener)
        return { remove: () => listeners.delete(listener) }
      }
    }
  }

  return {
    initializeMMKV() {},
    createMMKV({ id, encryptionKey = '' }: { id: string; encryptionKey?: string }) {
      if (encryptionKey.length > 32) throw new Error('MMKV takes keys of 32 bytes at most')
      // The same ID gives the same object, so a listener added in one place hears of changes made
      // in another.
      if (!stores.has(id)) stores.set(id, open(id))
      return stores.get(id)
    }
  }
}

/** Real SQLite, without files. */
export async function expoSqlite(engine: Engine): Promise<Globals> {
  const { Database } = await initSqlJs()
  // Runs synchronous work and rethrows what it throws, such as a syntax error in SQL, as an error
  // of the engine's type with the same text. Work that returned a promise would escape the
  // `catch`.
  const asNativeError = async <T>(work: () => T): Promise<T> => {
    try {
      return work()
    } catch (error) {
      throw new engine.globals.Error(String(error))
    }
  }

  class NativeDatabase {
    /**
     * A new, empty database in memory for each object. Two objects never share tables.
     */
    readonly database = new Database()
    initAsync = async () => undefined
    closeAsync = async () => this.database.close()
    execAsync = (source: string) => asNativeError(() => void this.database.exec(source))
    /**
     * Fills in the statement that the app created beforehand. Until this succeeds, the statement's
     * other methods have nothing to work on.
     */
    prepareAsync = (statement: NativeStatement, source: string) =>
      asNativeError(() => {
        statement.prepared = this.database.prepare(source)
      })
  }

  class NativeStatement {
    prepared!: Statement
    /**
     * Rows of the last run that the app hasn't fetched yet. `stepAsync` and `getAllAsync` take
     * from it, so each row is delivered once.
     */
    #rows: unknown[][] = []

    runAsync = ({ database }: NativeDatabase, values: Globals, _blobs: object, isList: boolean) =>
      asNativeError(() => {
        const { prepared } = this
        // Positional values arrive as an object with index keys, so `{ 0: 'a', 1: 5 }` becomes
        // `['a', 5]`. Named ones are bound as an object by parameter name.
        prepared.bind(isList ? Object.values(values) : { ...values })
        this.#rows = []
        // Reads all rows at once, so the later fetches don't touch the database, and an error in
        // any row rejects the run.
        while (prepared.step()) this.#rows.push(prepared.get())
        prepared.reset()
        // The first row travels with the result and leaves the list. After a query that finds
        // `[1]`, `[2]` and `[3]`, `firstRowValues` is `[1]`, and `getAllAsync` returns the other
        // two. Without rows, it is an empty list.
        const [first = []] = this.#rows.splice(0, 1)
        return engine.copy({ lastInsertRowId: 0, changes: database.getRowsModified(), firstRowValues: first })
      })
    /**
     * `null` tells the app that there are no more rows.
     */
    stepAsync = async () => engine.copy(this.#rows.shift() ?? null)
    getAllAsync = async () => engine.copy(this.#rows.splice(0))
    getColumnNamesAsync = async () => engine.copy(this.prepared.getColumnNames())
    resetAsync = async () => undefined
    /**
     * Releases the memory that sql.js holds for the statement, which can't be run afterwards.
     */
    finalizeAsync = async () => void this.prepared.free()
  }

  return {
    NativeDatabase,
    NativeStatement,
    defaultDatabaseDirectory: '/documents/SQLite',
    ensureDatabasePathExistsAsync: async () => undefined
  }
}
