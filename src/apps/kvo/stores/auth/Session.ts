import { migrateAuthToken } from '@feature/listing-creation/hostBridge'
import { action, computed, makeObservable, observable } from 'mobx'
import { NOOP } from '../../base/constants/common'
import { change } from '../change'
import { failureOf, isRefusal, renewSignIn, signInOf } from './answers'
import { authRequests } from './authRequests'
import type { Renewal, SignIn } from './types'

/** The sign-in that requests are made with, and its renewal. */
export abstract class Session {
  data: SignIn | undefined = undefined
  isAccessTokenExpired = false
  refreshFetchInfo: { refreshing: boolean; error?: string } = { refreshing: false }

  /** Requests that wait for a new token; called without one, they fail. */
  readonly onRefreshTokenRequestsQueue: ((token?: string) => void)[] = []

  /** The token that the last renewal replaced; requests on their way may still carry it. */
  private formerToken: string | undefined = undefined
  /** Grows whenever somebody signs in or out; what was asked before counts no longer. */
  turn = 0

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
   * Exchanges the refresh token for a new sign-in. When the service does not refuse it but cannot be
   * reached, the agent stays signed in: the waiting requests fail, and the next one tries again.
   */
  async refresh(
    pair?: Pick<SignIn, 'refreshToken' | 'accessToken'>,
    successCallback: (accessToken: string) => void = NOOP,
    failureCallback: (message: string, isRefused: boolean) => void = NOOP
  ): Promise<void> {
    if (!this.data) return
    const isCurrent = this.follow()
    const refreshToken = pair?.refreshToken ?? this.data.refreshToken
    this.refreshFetchInfo = { refreshing: true }
    try {
      const answer = signInOf(await authRequests.renew(this.locale, refreshToken))
      if (isCurrent()) this.renew(answer, refreshToken)
    } catch (error) {
      if (!isCurrent()) return
      const message = failureOf(error)?.message ?? ''
      const isRefused = isRefusal(error)
      if (!isRefused) this.answerWaiting()
      change<Session>(this, {
        refreshFetchInfo: { refreshing: false, error: message },
        isAccessTokenExpired: isRefused && this.isAccessTokenExpired
      })
      failureCallback(message, isRefused)
      return
    }
    if (isCurrent()) successCallback(this.accessToken!)
  }

  private renew(answer: Renewal, refreshToken: string) {
    this.formerToken = this.accessToken
    // In one step: a request that waits must not leave with the old token.
    change<Session>(this, {
      data: renewSignIn(this.data!, answer),
      isAccessTokenExpired: false,
      refreshFetchInfo: { refreshing: false }
    })
    migrateAuthToken(answer.accessToken, refreshToken)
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

  /** Gives a test of whether the agent who asks now is still the one to be answered. */
  protected follow(): () => boolean {
    const { turn } = this
    return () => turn === this.turn
  }
}
