import { randomPause } from '@core/network/randomPause'
import { type EventStream, openEventStream } from '@platform/eventStream'
import type { LeadRecord } from './LeadRecord'
import { withTextIds } from './withTextIds'

/** So long a stream may be silent. */
const HEARTBEAT_TIMEOUT = 18_000
const MAX_RETRIES = 5
/** After a break, agents ask within this time for what they have missed. */
const GAP_SPREAD = 30_000
/** So long after the agent's return, they are waiting for it. */
const RETURN = 10_000

type Timer = ReturnType<typeof setTimeout>
type AgentId = string | number
type Token = string | null | undefined

export interface Listener {
  /** Of whoever is signed in. */
  getAgentId: () => AgentId | undefined
  /** Read for every connection: tokens expire. */
  getAccessToken: () => Token | Promise<Token>
  /** Completes when the refused token has a successor, or will have none. */
  renewToken: (refused?: string) => Promise<unknown>
  requestFor: (agentId: AgentId, token: string) => { address: string; headers?: Record<string, string> }
  onLead: (lead: LeadRecord) => void
  /**
   * The stream was down, or could not be opened at once: leads may have come in meanwhile. It comes within half a minute,
   * or at once for an agent who is just back.
   */
  onGap: () => void
}

/** Hears of an agent's new leads, and connects again when the stream breaks. */
export class LeadStream {
  /** Since a stream has last stayed open. */
  retryAttempts = 0
  /** Runs out when the heartbeats stop. */
  timeoutRef: Timer | null = null
  source: EventStream | undefined
  private retryTimer: Timer | undefined
  private gapTimer: Timer | undefined
  private openedAt: number | undefined
  private resumedAt = Number.NEGATIVE_INFINITY
  /** How many streams have run out in a row without any heartbeat. */
  private silentStreams = 0
  hasBeenOpen = false
  /** Since then. */
  private hasFailed = false
  /** Grows with every connection that begins or ends. */
  private turn = 0
  /** For whom the stream is. */
  private agentId: AgentId | undefined

  constructor(private listener: Listener) {}

  isFor = (agentId?: AgentId) => agentId !== undefined && agentId === this.agentId

  /** Nobody listens any more. */
  close(): void {
    this.pause()
    this.retryAttempts = this.silentStreams = 0
    this.hasBeenOpen = false
    this.agentId = undefined
  }

  /** Until `resume`: an open stream costs a phone power. Whoever comes back reads what they have missed. */
  pause(): void {
    this.disconnect()
    clearTimeout(this.gapTimer)
    this.hasFailed = false
    this.openedAt = undefined
  }

  /** The agent or the connection is back: connects at once and with new patience, if the stream is down. */
  resume = (): void => {
    this.resumedAt = Date.now()
    if (this.agentId === undefined || this.source) return
    this.retryAttempts = 0
    void this.initializeSSE()
  }

  async initializeSSE(): Promise<void> {
    this.disconnect()
    const { turn } = this
    const agentId = this.listener.getAgentId()
    if (agentId === undefined) return
    this.agentId = agentId
    const token = await this.listener.getAccessToken()
    if (!token || turn !== this.turn) return
    const { address, headers = {} } = this.listener.requestFor(agentId, token)
    this.source = openEventStream(address, headers, {
      onOpen: this.onOpen,
      onEvent: (name, data) => {
        if (name === 'NEW_LEAD') this.onNewLead(data)
        else if (name === 'heartbeat') this.onHeartBeat()
      },
      onEnd: status => void this.onError(status, token)
    })
  }

  private disconnect() {
    this.turn += 1
    clearTimeout(this.retryTimer)
    this.retryTimer = undefined
    if (this.timeoutRef) clearTimeout(this.timeoutRef)
    this.timeoutRef = null
    this.source?.close()
    this.source = undefined
  }

  retryConnection(): void {
    this.disconnect()
    this.hasFailed = true
    // A service may accept streams and end them at once.
    if (this.openedAt !== undefined && Date.now() - this.openedAt >= HEARTBEAT_TIMEOUT) this.retryAttempts = 0
    this.openedAt = undefined
    if (this.retryAttempts >= MAX_RETRIES) return
    const pause = 2 ** this.retryAttempts * 1000
    this.retryTimer = setTimeout(() => this.initializeSSE(), randomPause(pause, 2 * pause))
    this.retryAttempts += 1
  }

  onOpen = () => {
    this.openedAt = Date.now()
    // A service that never sends heartbeats is not asked for new streams for ever.
    if (this.silentStreams < MAX_RETRIES) this.watch()
    if (this.hasFailed) this.tellGap()
    this.hasBeenOpen = true
    this.hasFailed = false
  }

  private tellGap() {
    const isAwaited = Date.now() - this.resumedAt < RETURN
    clearTimeout(this.gapTimer)
    this.gapTimer = setTimeout(this.listener.onGap, isAwaited ? 0 : randomPause(0, GAP_SPREAD))
  }

  onError = async (status?: number, token?: string) => {
    const ended = this.source
    // With an expired token every attempt would be refused.
    if (status === 401) await this.listener.renewToken(token)
    if (ended === this.source && this.agentId !== undefined) this.retryConnection()
  }

  onNewLead = (data?: string) => {
    const lead = parse(data)
    if (lead) this.listener.onLead(lead)
  }

  onHeartBeat = () => {
    this.silentStreams = 0
    this.watch()
  }

  private watch() {
    if (this.timeoutRef) clearTimeout(this.timeoutRef)
    this.timeoutRef = setTimeout(() => {
      this.silentStreams += 1
      this.retryConnection()
    }, HEARTBEAT_TIMEOUT)
  }
}

function parse(data?: string): LeadRecord | undefined {
  try {
    const lead = JSON.parse(data ?? '')
    return lead && typeof lead === 'object' && !Array.isArray(lead) ? withTextIds(lead) : undefined
  } catch {
    return undefined
  }
}
