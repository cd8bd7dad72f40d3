import { migrateLocale } from '@core/host-bridge/hostBridge'
import { action, computed, configure, createAtom, makeObservable, untracked } from 'mobx'
import { isInternal } from '../base/constants/build'
import { connectNetwork } from '../base/network/stores'
import { AppState, persistentFields } from './AppState'
import { Auth } from './auth/Auth'
import { Configs } from './Configs'
import { clearingOrder } from './clearingOrder'
import { Dashboard } from './Dashboard'
import { Features } from './Features'
import { Feedback } from './Feedback'
import { Netinfo } from './Netinfo'
import { Profile } from './Profile'
import { deleteRecord, hydrate } from './persist'
import type { ExpectedStores, LazyStore, LazyStores, StoreLifetime, Stores } from './Stores'

// Allow screens to change the fields of stores directly, without actions.
configure({ enforceActions: 'never' })

/** Stores that are created on first use, by name. */
const lazyStores = new Map<string, LazyStore<object>>()

/** Root of Kelvaro's stores. The app has a single instance. */
class RootStore {
  /** Functions that clear the existing stores, by name. */
  private readonly clearFunctions = new Map<string, () => void>()
  private readonly pendingRestores: Promise<void>[] = []
  private readonly instances = new Map<string, object>()
  private readonly storeCreated = createAtom('storeCreated')

  // Stores that the first screen needs. All other stores are created on first use: those of a single feature are
  // declared in its `feature.ts`, the rest in `lazyStores.ts`.

  // Keep the record names "locale" and "auth": the start-up code shared with Sembrio reads the language from the first
  // record, and renews the tokens in the second.
  appState = this.register('appState', new AppState(), { record: 'locale', fields: persistentFields })
  // Save the profile and the feature flags, or tabs and widgets would move at every start.
  profile: Profile = this.register('profile', new Profile(this.appState, () => this.auth.data?.user.agentId), {
    record: 'profile',
    fields: ['profileData']
  })
  auth = this.register('auth', new Auth(this.appState, this.profile), {
    clear: auth => auth.logout(),
    record: 'auth',
    fields: ['data', 'mfaData']
  })
  features = this.register('features', new Features(this.auth, this.appState), { record: 'features', fields: ['data'] })
  // In public builds, agents use the build's back end, even if a tester has chosen another one on this phone.
  configs = this.register('configs', new Configs(this.appState), {
    outlivesSignOut: true,
    ...(isInternal && { record: 'configs', fields: ['configs'] })
  })
  netinfo = this.register('netinfo', new Netinfo(), {})
  dashboard: Dashboard = this.register('dashboard', new Dashboard(this.appState, () => this.auth.data?.user.agentId), {
    record: 'dashboard',
    fields: ['kept']
  })
  feedback = this.register('feedback', new Feedback(this.appState), { outlivesSignOut: true })

  /** Resolves when all stores have been restored. Until then, we don't know whether an agent is signed in. */
  readonly restored = Promise.all([...this.pendingRestores, this.appState.restoreDrafts()]).then(() =>
    this.finishRestoring()
  )

  constructor() {
    makeObservable(this, { info: computed, clearStore: action.bound })
    connectNetwork(this)
  }

  /** Access token for native code. Missing while nobody is signed in. */
  get info(): { access_token?: string } {
    const { accessToken } = this.auth
    return accessToken ? { access_token: accessToken } : {}
  }

  /** Signs the agent out, and clears their data. */
  clearStore() {
    for (const name of new Set([...clearingOrder, ...this.clearFunctions.keys()])) this.clearFunctions.get(name)?.()
    for (const [name, { outlivesSignOut, record }] of lazyStores) {
      if (!outlivesSignOut && record && !this.instances.has(name)) deleteRecord(record)
    }
  }

  /** Returns a store if it has already been created. Observers are notified once that happens. */
  getIfCreated<K extends keyof ExpectedStores>(name: K): ExpectedStores[K] | undefined {
    this.storeCreated.reportObserved()
    return this.instances.get(name) as ExpectedStores[K] | undefined
  }

  /** Returns a store, or undefined if this build doesn't have its feature. */
  getIfAvailable<K extends keyof ExpectedStores>(name: K): ExpectedStores[K] | undefined {
    return lazyStores.has(name) ? (this.getOrCreate(name) as ExpectedStores[K]) : undefined
  }

  /** Returns the store with this name, and creates it on first use. */
  getOrCreate(name: string): object {
    const existing = this.instances.get(name)
    if (existing) return existing
    const definition = lazyStores.get(name)
    if (!definition) throw new Error(`There is no store "${name}".`)
    // The new store reads other stores. Don't let the observer that happens to create the store subscribe to those.
    const store = untracked(() => definition.make(this as unknown as AppStore))
    this.instances.set(name, store)
    this.register(name, store, definition)
    // Notify observers later, because stores are often created during a render, when other components can't be updated.
    queueMicrotask(() => this.storeCreated.reportChanged())
    return store
  }

  private register<S extends object>(name: string, store: S, lifetime: StoreLifetime<S>): S {
    const { outlivesSignOut, clear = callClear, record, fields = [] } = lifetime
    if (!outlivesSignOut) this.clearFunctions.set(name, () => clear(store))
    if (record) this.pendingRestores.push(hydrate(record, store, typeof fields === 'function' ? fields(store) : fields))
    return store
  }

  private finishRestoring() {
    const { accessToken, user } = this.auth.data ?? {}
    // Clear the saved profile and flags if they belong to another agent: the current agent may have signed in later, in
    // another browser tab.
    if (!user || String(this.profile.profileData.id) !== String(user.agentId)) {
      this.profile.clear()
      this.features.clear()
    }
    // Drop an incomplete sign-in, because it would keep the app from starting, every time.
    if (!accessToken || !user) this.auth.data = undefined
    else {
      // Older versions didn't always save the language where the features shared with the Sembrio app look for it.
      migrateLocale(this.appState.locale)
      void this.profile.fetchProfile({ agentId: user.agentId })
      void this.dashboard.fetch()
    }
  }
}

const callClear = (store: object) => (store as { clear(): void }).clear()

export type AppStore = RootStore & Stores
export const AppStore = RootStore as new () => AppStore

/** Adds stores that are created on first use. */
export function addStores(stores: LazyStores): void {
  for (const [name, definition] of Object.entries(stores) as [string, LazyStore<object>][]) {
    lazyStores.set(name, definition)
    Object.defineProperty(RootStore.prototype, name, {
      configurable: true,
      get(this: RootStore) {
        return this.getOrCreate(name)
      }
    })
  }
}

export default new AppStore()
