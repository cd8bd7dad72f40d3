import { bestEffort } from '@core/network/bestEffort'
import {
  type RefreshedSignIn,
  type RefreshResponse,
  refreshSignIn,
  SignInEndedError
} from '@core/network/refreshSignIn'
import { action, computed, makeObservable, observable } from 'mobx'
import { NOOP } from '../../base/constants/common'
import { runRequest } from '../../base/network/runRequest'
import { change } from '../change'
import { endsSignIn, failureOf, withRefreshedTokens } from './answers'
import { authRequests } from './authRequests'
import { sharedSignIn } from './sharedSignIn'
import type { SignIn } from './types'

/** Stores the tokens that authorise requests, and refreshes them. */
export abstract class Session {
  data: SignIn | undefined = undefined
  isAccessTokenExpired = false
  refreshFetchInfo: { refreshing: boolean; error?: string } = { refreshing: false }

  /** Incremented by every sign-in and sign-out. Responses to older requests are ignored. */
  signInCount = 0

  /** Callbacks of the requests that wait for a new token. If called without a token, the request fails. */
  readonly onRefreshTokenRequestsQueue: ((token?: string) => void)[] = []

  /** The token before the last refresh. Requests sent earlier may still carry it. */
  private previousToken: string | undefined = undefined

  /** Last refresh made because the token had expired by the phone's clock, not because a request was rejected. */
  private earlyRefresh: { at: number; result?: Promise<unknown> } = { at: Number.NEGATIVE_INFINITY }

  protected abstract readonly locale: string

  constructor() {
    makeObservable<Session, 'resetSession'>(this, {
      data: observable,
      isAccessTokenExpired: observable,
      refreshFetchInfo: observable,
      isLoggedIn: computed,
      accessToken: computed,
      refresh: action.bound,
      resetSession: action
    })
  }

  get isLoggedIn(): boolean {
    return !!this.data
  }

  get accessToken(): string | undefined {
    return this.data?.accessToken
  }

  /**
   * Refreshes the tokens, also for the features shared with Sembrio. If the service can't be reached, the agent stays
   * signed in: the waiting requests fail, and the next request tries again.
   */
  async refresh(
    pair?: Pick<SignIn, 'refreshToken' | 'accessToken'>,
    successCallback: (accessToken: string) => void = NOOP,
    failureCallback: (message: string, isRefused: boolean) => void = NOOP
  ): Promise<void> {
    const { data } = this
    if (!data) return
    this.refreshFetchInfo = { refreshing: true }
    await runRequest({
      send: async () => {
        const refreshed = await refreshSignIn(sharedSignIn(), pair ?? data, token => this.requestTokens(token))
        if (refreshed) return refreshed
        // If another agent has signed in meanwhile, don't sign them out.
        throw sharedSignIn().exist() ? new Error('Another agent has signed in') : new SignInEndedError('')
      },
      write: refreshed => this.applyRefreshedTokens(refreshed),
      writeFailure: error => {
        const isRefused = error instanceof SignInEndedError
        if (!isRefused) this.resolveWaitingRequests()
        this.refreshFetchInfo = { refreshing: false, error: messageOf(error) }
        this.isAccessTokenExpired = isRefused && this.isAccessTokenExpired
      },
      onSuccess: ({ accessToken }) => successCallback(accessToken),
      onFailure: error => failureCallback(messageOf(error), error instanceof SignInEndedError)
    })
  }

  /**
   * Refreshes an expired token early, so that the first requests after a start don't fail because of it. Runs at most
   * once an hour, because a wrong clock makes every token look expired.
   */
  refreshExpiredToken(): Promise<unknown> | undefined {
    const { accessTokenExpiresAt = '' } = this.data ?? {}
    if (!(Date.parse(accessTokenExpiresAt) < Date.now())) return undefined
    if (Math.abs(Date.now() - this.earlyRefresh.at) > 3600_000) {
      this.earlyRefresh = { at: Date.now(), result: bestEffort(this.refresh()) }
    }
    return this.earlyRefresh.result
  }

  private async requestTokens(refreshToken: string): Promise<RefreshResponse> {
    try {
      return await authRequests.refreshTokens(this.locale, refreshToken)
    } catch (error) {
      throw endsSignIn(error) ? new SignInEndedError(messageOf(error), { cause: error }) : error
    }
  }

  /** Applies refreshed tokens from this store, a feature shared with the Sembrio app or another browser tab. */
  applyRefreshedTokens(refreshed: RefreshedSignIn): void {
    if (refreshed.accessToken !== this.accessToken) this.previousToken = this.accessToken
    // Change all fields in one step. Otherwise, a waiting request could still be sent with the old token.
    change<Session>(this, {
      data: withRefreshedTokens(this.data!, refreshed),
      isAccessTokenExpired: false,
      refreshFetchInfo: { refreshing: false }
    })
  }

  /**
   * Waits for the token that replaces an expired one. Resolves to undefined if the agent isn't signed in any more, or
   * if the refresh fails.
   */
  async waitForToken(expired = this.accessToken): Promise<string | undefined> {
    if (!this.accessToken) return undefined
    if (expired !== this.accessToken) {
      if (expired !== this.previousToken) return undefined
      if (!this.isAccessTokenExpired) return this.accessToken
    }
    return new Promise(resolve => {
      this.onRefreshTokenRequestsQueue.push(resolve)
      change<Session>(this, { isAccessTokenExpired: true })
    })
  }

  /** Sends the waiting requests with the new token. Without a token, they fail. */
  resolveWaitingRequests(token?: string): void {
    const waiting = this.onRefreshTokenRequestsQueue
    while (waiting.length > 0) waiting.shift()!(token)
  }

  /** Ignores responses to all earlier requests, and lets requests that wait for a new token fail. */
  protected resetSession(): void {
    this.signInCount += 1
    this.resolveWaitingRequests()
    this.previousToken = undefined
    this.isAccessTokenExpired = false
    this.refreshFetchInfo = { refreshing: false }
  }
}

const messageOf = (error: unknown) =>
  error instanceof SignInEndedError ? error.message : (failureOf(error)?.message ?? '')
