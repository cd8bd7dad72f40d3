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
import { forgetRecord, hydrate } from './persist'
import type { ExpectedStores, LateStore, LazyStores, StoreLifetime, Stores } from './Stores'

// Screens change fields of the stores directly.
configure({ enforceActions: 'never' })

/** Stores that are created on first use, by name. */
const lateStores = new Map<string, LateStore<object>>()

/** The root of the flavour's stores. The app has a single instance. */
class RootStore {
  /** Functions that clear the existing stores, by name. */
  private readonly kept = new Map<string, () => void>()
  private readonly restoring: Promise<void>[] = []
  private readonly awake = new Map<string, object>()
  private readonly waking = createAtom('waking')

  // The first screen needs these stores. All others are created on first use: shared ones are in `lateStores.ts`, the
  // rest in the `feature.ts` of their features.

  // The shared start-up reads the language from the "locale" record, and renews the tokens in "auth".
  appState = this.keep('appState', new AppState(), { record: 'locale', fields: persistentFields })
  // Store the profile and the flags. Otherwise, tabs and widgets would change places at every start.
  profile: Profile = this.keep('profile', new Profile(this.appState, () => this.auth.data?.user.agentId), {
    record: 'profile',
    fields: ['profileData']
  })
  auth = this.keep('auth', new Auth(this.appState, this.profile), {
    clear: auth => auth.logout(),
    record: 'auth',
    fields: ['data', 'mfaData']
  })
  features = this.keep('features', new Features(this.auth, this.appState), { record: 'features', fields: ['data'] })
  // In public builds, agents use the build's back end, even if a tester has chosen another one on this phone.
  configs = this.keep('configs', new Configs(this.appState), {
    outlivesSignOut: true,
    ...(isInternal && { record: 'configs', fields: ['configs'] })
  })
  netinfo = this.keep('netinfo', new Netinfo(), {})
  dashboard: Dashboard = this.keep('dashboard', new Dashboard(this.appState, () => this.auth.data?.user.agentId), {
    record: 'dashboard',
    fields: ['kept']
  })
  feedback = this.keep('feedback', new Feedback(this.appState), { outlivesSignOut: true })

  /** Resolves when all records are restored. Only then is it known whether an agent is signed in. */
  readonly restored = Promise.all([...this.restoring, this.appState.restoreDrafts()]).then(() => this.welcomeBack())

  constructor() {
    makeObservable(this, { info: computed, clearStore: action.bound })
    connectNetwork(this)
  }

  /** What the native side needs to know about the sign-in. Empty while nobody is signed in. */
  get info(): { access_token?: string } {
    const { accessToken } = this.auth
    return accessToken ? { access_token: accessToken } : {}
  }

  /** Signs the agent out, and clears their data. */
  clearStore() {
    for (const name of new Set([...clearingOrder, ...this.kept.keys()])) this.kept.get(name)?.()
    for (const [name, { outlivesSignOut, record }] of lateStores) {
      if (!outlivesSignOut && record && !this.awake.has(name)) forgetRecord(record)
    }
  }

  /** Returns a store if it exists and has been created. Doesn't create it, but notifies observers once that happens. */
  ifAwake<K extends keyof ExpectedStores>(name: K): ExpectedStores[K] | undefined {
    this.waking.reportObserved()
    return this.awake.get(name) as ExpectedStores[K] | undefined
  }

  /** Returns a store, or undefined if its feature is missing. */
  ifThere<K extends keyof ExpectedStores>(name: K): ExpectedStores[K] | undefined {
    return lateStores.has(name) ? (this.wake(name) as ExpectedStores[K]) : undefined
  }

  /** Returns the store with this name, and creates it on first use. */
  wake(name: string): object {
    const running = this.awake.get(name)
    if (running) return running
    const late = lateStores.get(name)
    if (!late) throw new Error(`There is no store "${name}".`)
    // A new store reads others. The observer that happens to create it must not depend on them.
    const store = untracked(() => late.make(this as unknown as AppStore))
    this.awake.set(name, store)
    this.keep(name, store, late)
    // Stores are often created during a render, when other components can't be updated.
    queueMicrotask(() => this.waking.reportChanged())
    return store
  }

  private keep<S extends object>(name: string, store: S, care: StoreLifetime<S>): S {
    const { outlivesSignOut, clear = callClear, record, fields = [] } = care
    if (!outlivesSignOut) this.kept.set(name, () => clear(store))
    if (record) this.restoring.push(hydrate(record, store, typeof fields === 'function' ? fields(store) : fields))
    return store
  }

  private welcomeBack() {
    const { accessToken, user } = this.auth.data ?? {}
    // Another tab may have signed in another agent since both records were saved.
    if (!user || String(this.profile.profileData.id) !== String(user.agentId)) {
      this.profile.clear()
      this.features.clear()
    }
    // An incomplete sign-in would keep the app from starting, every time.
    if (!accessToken || !user) this.auth.data = undefined
    else {
      // Older versions stored the shared features' language elsewhere, if at all.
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
  for (const [name, late] of Object.entries(stores) as [string, LateStore<object>][]) {
    lateStores.set(name, late)
    Object.defineProperty(RootStore.prototype, name, {
      configurable: true,
      get(this: RootStore) {
        return this.wake(name)
      }
    })
  }
}

export default new AppStore()
