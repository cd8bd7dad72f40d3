import { LeadStream } from '@service/lead-management/LeadStream'
import { DeviceEventEmitter } from 'react-native'
import { leadManagementUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { LEADS_MISSED_EVENT_ID, NEW_LEAD_EVENT_ID } from '../../../base/constants/leads'
import { addQuery, toQuery } from '../../../base/network/encode'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'

/** Receives the agent's new leads while the app runs, and emits an event for each. */
export class SseEventBridgeListener extends LeadStream {
  private static instance: SseEventBridgeListener | undefined

  private constructor(auth: Auth, appState: AppState) {
    super({
      getAgentId: () => auth.data?.user.agentId,
      getAccessToken: () => auth.accessToken,
      refreshAccessToken: rejectedToken => auth.waitForToken(rejectedToken),
      requestFor(agentId, token) {
        const { locale } = appState
        const address = `${leadManagementUrl(locale)}/sse/event-bridge`
        return {
          address: addQuery(address, toQuery({ agentId, locale, region: COUNTRY })),
          headers: { Authorization: `Bearer ${token}` }
        }
      },
      onLead: lead => DeviceEventEmitter.emit(NEW_LEAD_EVENT_ID, lead),
      onGap: () => DeviceEventEmitter.emit(LEADS_MISSED_EVENT_ID)
    })
  }

  /** Opens the stream for the signed-in agent, unless it is open already. */
  static initialize(auth: Auth, appState: AppState): void {
    if (SseEventBridgeListener.instance?.isFor(auth.data?.user.agentId)) return
    SseEventBridgeListener.closeConnection()
    SseEventBridgeListener.instance = new SseEventBridgeListener(auth, appState)
    void SseEventBridgeListener.instance.initializeSSE()
  }

  static getInstance(auth: Auth, appState: AppState): SseEventBridgeListener {
    if (!SseEventBridgeListener.instance) SseEventBridgeListener.initialize(auth, appState)
    return SseEventBridgeListener.instance!
  }

  static closeConnection = () => SseEventBridgeListener.instance?.close()

  /** Call when the app goes to the background. */
  static pause = () => SseEventBridgeListener.instance?.pause()

  /** Reconnects at once if the stream is down, and resets the number of retries. */
  static resume = () => SseEventBridgeListener.instance?.resume()
}
