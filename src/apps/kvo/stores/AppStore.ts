import { configure, makeAutoObservable } from 'mobx'
import { isInternal } from '../base/constants/build'
import { connectNetwork } from '../base/network/stores'
import { AppState, lastingFields } from './AppState'
import { Auth } from './auth/Auth'
import { Configs } from './Configs'
import { Dashboard } from './Dashboard'
import { EmbedVideoService } from './EmbedVideoService'
import { Features } from './Features'
import { Feedback } from './Feedback'
import { Messages } from './Messages'
import { Netinfo } from './Netinfo'
import { Outage } from './Outage'
import { Profile } from './Profile'
import { hydrate } from './persist'

// Screens set the flags of the stores themselves.
configure({ enforceActions: 'never' })

type Fields<S> = readonly (keyof S & string)[]

interface Care<S> {
  /** The store's turn in `clearStore`. Without one it keeps what it holds when the agent signs out. */
  turn?: number
  /** How it is emptied, if not by its own `clear`. */
  clear?: (store: S) => void
  /** Its record, and the fields that are restored from there and saved at every change. */
  record?: string
  fields?: Fields<S> | ((store: S) => Fields<S>)
}

/** The root of the flavour's stores; there is one for the app's life. */
export class AppStore {
  private readonly clearing: (() => void)[] = []
  private readonly restoring: Promise<void>[] = []

  // A new store is one entry here, below those that it takes.

  // The shared start-up reads the language from the record "locale", and renews the tokens in "auth".
  appState = this.keep(new AppState(), { turn: 8, record: 'locale', fields: lastingFields })
  profile: Profile = this.keep(new Profile(this.appState, () => this.auth.data?.user.agentId), { turn: 3 })
  auth = this.keep(new Auth(this.appState, this.profile), {
    turn: 4,
    clear: auth => auth.logout(),
    record: 'auth',
    fields: ['data', 'mfaData']
  })
  features = this.keep(new Features(this.auth, this.appState), { turn: 13 })
  // Agents have the back end of their build, whatever a tester has chosen on this phone.
  configs = this.keep(new Configs(this.appState), isInternal ? { record: 'configs', fields: ['configs'] } : {})
  netinfo = this.keep(new Netinfo(), { turn: 6 })
  dashboard = this.keep(new Dashboard(), { turn: 1 })
  messages = this.keep(new Messages(this.appState, () => this.auth.data?.user.agentId))
  outage = this.keep(new Outage(this.appState))
  feedback = this.keep(new Feedback(this.appState))
  embedVideoService = this.keep(new EmbedVideoService(this.appState))

  /** Completes when every record is restored; only then is it known whether an agent is signed in. */
  readonly restored = Promise.all(this.restoring).then(() => this.welcomeBack())

  constructor() {
    makeAutoObservable<AppStore, 'clearing' | 'restoring' | 'keep' | 'welcomeBack'>(
      this,
      { clearing: false, restoring: false, restored: false, keep: false, welcomeBack: false },
      { deep: false, autoBind: true }
    )
    connectNetwork(this)
  }

  /** What the phone's own side is told of the sign-in; empty while nobody is signed in. */
  get info(): { access_token?: string } {
    const { accessToken } = this.auth
    return accessToken ? { access_token: accessToken } : {}
  }

  /** Signs the agent out, and forgets what belongs to them. */
  clearStore() {
    // The turns leave gaps, which `forEach` passes over.
    this.clearing.forEach(clear => {
      clear()
    })
  }

  private keep<S extends object>(store: S, { turn, clear = callClear, record, fields = [] }: Care<S> = {}): S {
    if (turn !== undefined) this.clearing[turn] = () => clear(store)
    if (record) this.restoring.push(hydrate(record, store, typeof fields === 'function' ? fields(store) : fields))
    return store
  }

  private welcomeBack() {
    const { accessToken, user } = this.auth.data ?? {}
    // Half a sign-in would keep the app from starting, again and again.
    if (!accessToken || !user) this.auth.data = undefined
    else void this.profile.fetchProfile({ agentId: user.agentId })
  }
}

const callClear = (store: object) => (store as { clear(): void }).clear()

export default new AppStore()
