import { migrateLocale } from '@core/host-bridge/hostBridge'
import { action, computed, configure, createAtom, makeObservable, untracked } from 'mobx'
import { isInternal } from '../base/constants/build'
import { connectNetwork } from '../base/network/stores'
import { AppState, lastingFields } from './AppState'
import { Auth } from './auth/Auth'
import { Configs } from './Configs'
import { clearingOrder } from './clearingOrder'
import { Dashboard } from './Dashboard'
import { Features } from './Features'
import { Feedback } from './Feedback'
import { Netinfo } from './Netinfo'
import { Profile } from './Profile'
import { forgetRecord, hydrate } from './persist'
import type { Care, ExpectedStores, LateStore, LateStores, Stores } from './Stores'

// Screens set the flags of the stores themselves.
configure({ enforceActions: 'never' })

/** Every store that starts late, by its name. */
const lateStores = new Map<string, LateStore<object>>()

/** The root of the flavour's stores; there is one for the app's life. */
class RootStore {
  /** How each store that is there is emptied, by its name. */
  private readonly kept = new Map<string, () => void>()
  private readonly restoring: Promise<void>[] = []
  private readonly awake = new Map<string, object>()
  private readonly waking = createAtom('waking')

  // These belong to the first screen. All others start late: the shared ones stand in `lateStores.ts`, the rest in
  // the `feature.ts` of their features.

  // The shared start-up reads the language from the record "locale", and renews the tokens in "auth".
  appState = this.keep('appState', new AppState(), { record: 'locale', fields: lastingFields })
  // Tabs and widgets depend on the profile and the flags, and must not change their places at every start.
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
  // Agents have the back end of their build, whatever a tester has chosen on this phone.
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

  /** Completes when every record is restored; only then is it known whether an agent is signed in. */
  readonly restored = Promise.all([...this.restoring, this.appState.restoreDrafts()]).then(() => this.welcomeBack())

  constructor() {
    makeObservable(this, { info: computed, clearStore: action.bound })
    connectNetwork(this)
  }

  /** What the phone's own side is told of the sign-in; empty while nobody is signed in. */
  get info(): { access_token?: string } {
    const { accessToken } = this.auth
    return accessToken ? { access_token: accessToken } : {}
  }

  /** Signs the agent out, and forgets what belongs to them. */
  clearStore() {
    for (const name of new Set([...clearingOrder, ...this.kept.keys()])) this.kept.get(name)?.()
    for (const [name, { outlivesSignOut, record }] of lateStores) {
      if (!outlivesSignOut && record && !this.awake.has(name)) forgetRecord(record)
    }
  }

  /** A store that may be missing, or that nobody has needed so far. Asking does not start it; observers hear when it does. */
  ifAwake<K extends keyof ExpectedStores>(name: K): ExpectedStores[K] | undefined {
    this.waking.reportObserved()
    return this.awake.get(name) as ExpectedStores[K] | undefined
  }

  /** A store that may be missing, since its feature is. */
  ifThere<K extends keyof ExpectedStores>(name: K): ExpectedStores[K] | undefined {
    return lateStores.has(name) ? (this.wake(name) as ExpectedStores[K]) : undefined
  }

  /** The store of this name, which starts now if nobody has read it before. */
  wake(name: string): object {
    const running = this.awake.get(name)
    if (running) return running
    const late = lateStores.get(name)
    if (!late) throw new Error(`There is no store "${name}".`)
    // A store observes others from the start on; that is nothing to whoever happens to read it first.
    const store = untracked(() => late.make(this as unknown as AppStore))
    this.awake.set(name, store)
    this.keep(name, store, late)
    // Often it wakes while a screen is being drawn, when no other one can be.
    queueMicrotask(() => this.waking.reportChanged())
    return store
  }

  private keep<S extends object>(name: string, store: S, care: Care<S>): S {
    const { outlivesSignOut, clear = callClear, record, fields = [] } = care
    if (!outlivesSignOut) this.kept.set(name, () => clear(store))
    if (record) this.restoring.push(hydrate(record, store, typeof fields === 'function' ? fields(store) : fields))
    return store
  }

  private welcomeBack() {
    const { accessToken, user } = this.auth.data ?? {}
    // Both records are about one agent, who may not be the one that another tab has signed in.
    if (!user || String(this.profile.profileData.id) !== String(user.agentId)) {
      this.profile.clear()
      this.features.clear()
    }
    // Half a sign-in would keep the app from starting, again and again.
    if (!accessToken || !user) this.auth.data = undefined
    else {
      // Versions before have kept the shared features' language elsewhere, if at all.
      migrateLocale(this.appState.locale)
      void this.profile.fetchProfile({ agentId: user.agentId })
      void this.dashboard.fetch()
    }
  }
}

const callClear = (store: object) => (store as { clear(): void }).clear()

export type AppStore = RootStore & Stores
export const AppStore = RootStore as new () => AppStore

/** Adds stores that start when somebody first reads them. */
export function addStores(stores: LateStores): void {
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
