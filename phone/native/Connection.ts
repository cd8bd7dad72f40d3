import type { Platform } from '../builds'
import type { Engine, Globals } from '../Engine'
import type { Network } from './network'

type Listener = (state: Globals) => void

/** The phone's connection to the network. */
export class Connection {
  #isOn = true
  #listeners = new Set<Listener>()
  #isSilent = false

  constructor(
    readonly platform: Platform,
    readonly network: Network
  ) {}

  /** Passes requests on while the phone is online. */
  readonly fetch: Network = async request => {
    if (!this.#isOn) throw new TypeError('The Internet connection appears to be offline.')
    return this.network(request)
  }

  get isOn(): boolean {
    return this.#isOn
  }

  /** Goes offline or online. */
  turn(isOn: boolean): void {
    this.#isOn = isOn
    if (!this.#isSilent) for (const listener of [...this.#listeners]) listener(this.#state)
  }

  module(engine: Engine): Globals {
    this.#listeners.clear()
    this.#isSilent = false
    return {
      getNetworkStateAsync: async () => engine.copy(this.#state),
      addListener: (_event: string, listener: Listener) => {
        const hear: Listener = state => engine.guard(listener)(engine.copy(state))
        this.#listeners.add(hear)
        const remove = () => {
          this.#listeners.delete(hear)
          // On iOS, the monitoring ends with the last listener, and can't be restarted.
          if (this.platform === 'ios' && this.#listeners.size === 0) this.#isSilent = true
        }
        return { remove }
      }
    }
  }

  get #state() {
    const isOn = this.#isOn
    return { type: isOn ? 'WIFI' : 'NONE', isConnected: isOn, isInternetReachable: isOn }
  }
}
