import { type EventStream, openEventStream } from '@platform/eventStream'
import { DeviceEventEmitter } from 'react-native'
import { leadManagementUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { LEADS_MISSED_EVENT_ID, NEW_LEAD_EVENT_ID } from '../../../base/constants/leads'
import { addQuery, toQuery } from '../../../base/network/encode'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'

/** So long a stream may be silent. */
const HEARTBEAT_TIMEOUT = 18_000
const MAX_RETRIES = 5

type Timer = ReturnType<typeof setTimeout>

/** Hears of the agent's new leads while the app runs, and tells the whole app. */
export class SseEventBridgeListener {
  private static instance: SseEventBridgeListener | undefined

  /** Since the stream was last open. */
  retryAttempts = 0
  /** Runs out when the heartbeats stop. */
  timeoutRef: Timer | null = null
  source: EventStream | undefined
  private retryTimer: Timer | undefined
  /** How many streams have run out in a row without any heartbeat. */
  private silentStreams = 0
  private hasBeenOpen = false
  /** For whom the stream is. */
  private agentId: string | number | undefined

  private constructor(
    private auth: Auth,
    private appState: AppState
  ) {}

  /** Connects for whoever is signed in, unless that has been done. */
  static initialize(auth: Auth, appState: AppState): void {
    SseEventBridgeListener.instance ??= new SseEventBridgeListener(auth, appState)
    const listener = SseEventBridgeListener.instance
    const { agentId } = listener
    if (agentId !== undefined && agentId === auth.data?.user.agentId) return
    SseEventBridgeListener.closeConnection()
    Object.assign(listener, { auth, appState })
    listener.initializeSSE()
  }

  static getInstance(auth: Auth, appState: AppState): SseEventBridgeListener {
    if (!SseEventBridgeListener.instance) SseEventBridgeListener.initialize(auth, appState)
    return SseEventBridgeListener.instance!
  }

  /** Nobody listens any more. */
  static closeConnection(): void {
    const listener = SseEventBridgeListener.instance
    if (!listener) return
    listener.disconnect()
    if (listener.timeoutRef) clearTimeout(listener.timeoutRef)
    listener.timeoutRef = null
    listener.retryAttempts = listener.silentStreams = 0
    listener.hasBeenOpen = false
    listener.agentId = undefined
  }

  /** Connects at once and with new patience, if the stream is down. */
  static resume(): void {
    const listener = SseEventBridgeListener.instance
    if (!listener || listener.agentId === undefined || listener.source) return
    listener.retryAttempts = 0
    listener.initializeSSE()
  }

  getAccessToken = () => this.auth.accessToken

  initializeSSE(): void {
    this.disconnect()
    const token = this.getAccessToken()
    const agentId = this.auth.data?.user.agentId
    const { locale } = this.appState
    if (!token || agentId === undefined) return
    this.agentId = agentId
    const address = `${leadManagementUrl(locale)}/sse/event-bridge`
    this.source = openEventStream(
      addQuery(address, toQuery({ agentId, locale, region: COUNTRY })),
      { Authorization: `Bearer ${token}` },
      {
        onOpen: this.onOpen,
        onEvent: (name, data) => {
          if (name === 'NEW_LEAD') this.onNewLead(data)
          else if (name === 'heartbeat') this.onHeartBeat()
        },
        onEnd: status => void this.onError(status, token)
      }
    )
  }

  private disconnect() {
    clearTimeout(this.retryTimer)
    this.retryTimer = undefined
    this.source?.close()
    this.source = undefined
  }

  retryConnection(): void {
    this.disconnect()
    if (this.retryAttempts >= MAX_RETRIES) return
    this.retryTimer = setTimeout(() => this.initializeSSE(), 2 ** this.retryAttempts * 1000)
    this.retryAttempts += 1
  }

  onOpen = () => {
    this.retryAttempts = 0
    // A service that never sends heartbeats is not asked for new streams for ever.
    if (this.silentStreams < MAX_RETRIES) this.watch()
    if (this.hasBeenOpen) DeviceEventEmitter.emit(LEADS_MISSED_EVENT_ID)
    this.hasBeenOpen = true
  }

  onError = async (status?: number, token?: string) => {
    const ended = this.source
    // With an expired token every attempt would be refused.
    if (status === 401) await this.auth.waitForToken(token)
    if (ended === this.source && this.agentId !== undefined) this.retryConnection()
  }

  onNewLead = (data?: string) => {
    const lead = parse(data)
    if (lead) DeviceEventEmitter.emit(NEW_LEAD_EVENT_ID, lead)
  }

  onHeartBeat = () => {
    this.silentStreams = 0
    this.watch()
  }

  private watch() {
    if (this.timeoutRef) clearTimeout(this.timeoutRef)
    this.timeoutRef = setTimeout(() => {
      // One that is down already is being seen to.
      if (!this.source) return
      this.silentStreams += 1
      this.retryConnection()
    }, HEARTBEAT_TIMEOUT)
  }
}

function parse(data?: string): object | undefined {
  try {
    const lead = JSON.parse(data ?? '')
    return typeof lead?.leadId === 'string' ? lead : undefined
  } catch {
    return undefined
  }
}
