import { type Renewal, type RenewalAnswer, renewSignIn, SignInEnded } from '@core/network/renewSignIn'
import { soon } from '@core/network/soon'
import { action, computed, makeObservable, observable } from 'mobx'
import { NOOP } from '../../base/constants/common'
import { ask } from '../../base/network/ask'
import { change } from '../change'
import { failureOf, isRefusal, renewedSignIn } from './answers'
import { authRequests } from './authRequests'
import { sharedSignIn } from './sharedSignIn'
import type { SignIn } from './types'

/** The sign-in that requests are made with, and its renewal. */
export abstract class Session {
  data: SignIn | undefined = undefined
  isAccessTokenExpired = false
  refreshFetchInfo: { refreshing: boolean; error?: string } = { refreshing: false }

  /** Grows whenever somebody signs in or out; what was asked before counts no longer. */
  turn = 0

  /** Requests that wait for a new token; called without one, they fail. */
  readonly onRefreshTokenRequestsQueue: ((token?: string) => void)[] = []

  /** The token that the last renewal replaced; requests on their way may still carry it. */
  private formerToken: string | undefined = undefined

  /** The last renewal of a sign-in that was over by its date. */
  private ahead: { at: number; renewal?: Promise<unknown> } = { at: Number.NEGATIVE_INFINITY }

  protected abstract readonly locale: string

  constructor() {
    makeObservable<Session, 'startOver'>(this, {
      data: observable,
      isAccessTokenExpired: observable,
      refreshFetchInfo: observable,
      isLoggedIn: computed,
      accessToken: computed,
      refresh: action.bound,
      startOver: action
    })
  }

  get isLoggedIn(): boolean {
    return !!this.data
  }

  get accessToken(): string | undefined {
    return this.data?.accessToken
  }

  /**
   * Renews the sign-in, together with the shared packages. When the service does not refuse that but cannot be
   * reached, the agent stays signed in: the waiting requests fail, and the next one tries again.
   */
  async refresh(
    pair?: Pick<SignIn, 'refreshToken' | 'accessToken'>,
    successCallback: (accessToken: string) => void = NOOP,
    failureCallback: (message: string, isRefused: boolean) => void = NOOP
  ): Promise<void> {
    const { data } = this
    if (!data) return
    this.refreshFetchInfo = { refreshing: true }
    await ask({
      send: async () => {
        const renewal = await renewSignIn(sharedSignIn(), pair ?? data, token => this.sendRenewal(token))
        if (renewal) return renewal
        // Another agent's sign-in in its place is not this one's to end.
        throw sharedSignIn().exist() ? new Error('Another agent has signed in') : new SignInEnded('')
      },
      write: renewal => this.adopt(renewal),
      writeFailure: error => {
        const isRefused = error instanceof SignInEnded
        if (!isRefused) this.answerWaiting()
        this.refreshFetchInfo = { refreshing: false, error: messageOf(error) }
        this.isAccessTokenExpired = isRefused && this.isAccessTokenExpired
      },
      onSuccess: ({ accessToken }) => successCallback(accessToken),
      onFailure: error => failureCallback(messageOf(error), error instanceof SignInEnded)
    })
  }

  /**
   * Renews a sign-in that is over by its date, before each request of a start is refused for it. By a phone's wrong clock
   * that is always so: once an hour is enough.
   */
  renewAhead(): Promise<unknown> | undefined {
    const { accessTokenExpiresAt = '' } = this.data ?? {}
    if (!(Date.parse(accessTokenExpiresAt) < Date.now())) return undefined
    if (Math.abs(Date.now() - this.ahead.at) > 3600_000) {
      this.ahead = { at: Date.now(), renewal: soon(this.refresh()) }
    }
    return this.ahead.renewal
  }

  private async sendRenewal(refreshToken: string): Promise<RenewalAnswer> {
    try {
      return await authRequests.renew(this.locale, refreshToken)
    } catch (error) {
      throw isRefusal(error) ? new SignInEnded(messageOf(error), { cause: error }) : error
    }
  }

  /** Takes over what this side, the shared packages or another tab have renewed. */
  adopt(renewal: Renewal): void {
    if (renewal.accessToken !== this.accessToken) this.formerToken = this.accessToken
    // In one step: a request that waits must not leave with the old token.
    change<Session>(this, {
      data: renewedSignIn(this.data!, renewal),
      isAccessTokenExpired: false,
      refreshFetchInfo: { refreshing: false }
    })
  }

  /**
   * The token that follows on an expired one, as soon as there is one. Nothing when the agent is not, or no
   * longer, signed in, or when the renewal does not get through.
   */
  async waitForToken(expired = this.accessToken): Promise<string | undefined> {
    if (!this.accessToken) return undefined
    if (expired !== this.accessToken) {
      if (expired !== this.formerToken) return undefined
      if (!this.isAccessTokenExpired) return this.accessToken
    }
    return new Promise(resolve => {
      this.onRefreshTokenRequestsQueue.push(resolve)
      change<Session>(this, { isAccessTokenExpired: true })
    })
  }

  /** Sends the waiting requests on their way: with a token, or without hope. */
  answerWaiting(token?: string): void {
    const waiting = this.onRefreshTokenRequestsQueue
    while (waiting.length > 0) waiting.shift()!(token)
  }

  /** Whatever was asked before changes nothing from now on, and waits no longer. */
  protected startOver(): void {
    this.turn += 1
    this.answerWaiting()
    this.formerToken = undefined
    this.isAccessTokenExpired = false
    this.refreshFetchInfo = { refreshing: false }
  }
}

const messageOf = (error: unknown) => (error instanceof SignInEnded ? error.message : (failureOf(error)?.message ?? ''))
