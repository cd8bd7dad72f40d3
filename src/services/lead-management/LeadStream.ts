import { randomDelay } from '@core/network/randomDelay'
import { type EventStream, openEventStream } from '@platform/network/eventStream'
import type { LeadRecord } from './LeadRecord'
import { withTextIds } from './withTextIds'

/** How long a stream may be silent, in ms. */
const HEARTBEAT_TIMEOUT = 18_000
const MAX_RETRIES = 5
/** After an interruption, missed leads are requested after a random delay of up to this many ms, to spread the load. */
const GAP_SPREAD = 30_000
/** If the agent returned to the app less than this many ms ago, missed leads are requested without a delay. */
const RETURN_WINDOW = 10_000

type Timer = ReturnType<typeof setTimeout>
type AgentId = string | number
type Token = string | null | undefined

export interface Listener {
  getAgentId: () => AgentId | undefined
  /** Called for every connection, since tokens expire. */
  getAccessToken: () => Token | Promise<Token>
  /** Refreshes the refused token. Resolves even if the refresh fails. */
  refreshAccessToken: (refused?: string) => Promise<unknown>
  requestFor: (agentId: AgentId, token: string) => { address: string; headers?: Record<string, string> }
  onLead: (lead: LeadRecord) => void
  /**
   * Called when leads may have been missed, because the stream was interrupted or couldn't be opened at first. The call
   * comes within half a minute, or at once if the agent has just returned.
   */
  onGap: () => void
}

/** Receives an agent's new leads, and reconnects when the stream breaks. */
export class LeadStream {
  /** Number of retries since the last stable connection. */
  retryAttempts = 0
  /** Fires when the heartbeats stop. */
  timeoutRef: Timer | null = null
  source: EventStream | undefined
  private retryTimer: Timer | undefined
  private gapTimer: Timer | undefined
  private openedAt: number | undefined
  private resumedAt = Number.NEGATIVE_INFINITY
  /** How many streams in a row have timed out without any heartbeat. */
  private silentStreams = 0
  hasBeenOpen = false
  /** Whether a connection has failed since the stream was last open. */
  private hasFailed = false
  /** Changes whenever a connection begins or ends, so that a slow token request can tell whether it is still needed. */
  private connectionCount = 0
  /** The agent whose leads the stream delivers. */
  private agentId: AgentId | undefined

  constructor(private listener: Listener) {}

  isFor = (agentId?: AgentId) => agentId !== undefined && agentId === this.agentId

  /** Closes the stream for good. */
  close(): void {
    this.pause()
    this.retryAttempts = this.silentStreams = 0
    this.hasBeenOpen = false
    this.agentId = undefined
  }

  /**
   * Closes the stream until `resume`, since an open one uses up a phone's battery. Agents load missed leads when they
   * come back.
   */
  pause(): void {
    this.disconnect()
    clearTimeout(this.gapTimer)
    this.hasFailed = false
    this.openedAt = undefined
  }

  /**
   * Reconnects at once if the stream is down, and allows all retries again. Call this when the agent or the connection
   * is back.
   */
  resume = (): void => {
    this.resumedAt = Date.now()
    if (this.agentId === undefined || this.source) return
    this.retryAttempts = 0
    void this.initializeSSE()
  }

  async initializeSSE(): Promise<void> {
    this.disconnect()
    const { connectionCount } = this
    const agentId = this.listener.getAgentId()
    if (agentId === undefined) return
    this.agentId = agentId
    const token = await this.listener.getAccessToken()
    if (!token || connectionCount !== this.connectionCount) return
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
    this.connectionCount += 1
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
    // Only reset the count after a stream that stayed open, since a service may accept streams and end them at once.
    if (this.openedAt !== undefined && Date.now() - this.openedAt >= HEARTBEAT_TIMEOUT) this.retryAttempts = 0
    this.openedAt = undefined
    if (this.retryAttempts >= MAX_RETRIES) return
    const pause = 2 ** this.retryAttempts * 1000
    this.retryTimer = setTimeout(() => this.initializeSSE(), randomDelay(pause, 2 * pause))
    this.retryAttempts += 1
  }

  onOpen = () => {
    this.openedAt = Date.now()
    // Without this limit, the app would request new streams forever from a service that never sends heartbeats.
    if (this.silentStreams < MAX_RETRIES) this.watch()
    if (this.hasFailed) this.reportGap()
    this.hasBeenOpen = true
    this.hasFailed = false
  }

  private reportGap() {
    const isAwaited = Date.now() - this.resumedAt < RETURN_WINDOW
    clearTimeout(this.gapTimer)
    this.gapTimer = setTimeout(this.listener.onGap, isAwaited ? 0 : randomDelay(0, GAP_SPREAD))
  }

  onError = async (status?: number, token?: string) => {
    const ended = this.source
    // With an expired token, every retry would be refused.
    if (status === 401) await this.listener.refreshAccessToken(token)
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
