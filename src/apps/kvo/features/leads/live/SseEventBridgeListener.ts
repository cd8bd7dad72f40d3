import { LeadStream } from '@service/lead-management/LeadStream'
import { DeviceEventEmitter } from 'react-native'
import { leadManagementUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { LEADS_MISSED_EVENT_ID, NEW_LEAD_EVENT_ID } from '../../../base/constants/leads'
import { addQuery, toQuery } from '../../../base/network/encode'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'

/** Hears of the agent's new leads while the app runs, and tells the whole app. */
export class SseEventBridgeListener extends LeadStream {
  private static instance: SseEventBridgeListener | undefined

  private constructor(auth: Auth, appState: AppState) {
    super({
      getAgentId: () => auth.data?.user.agentId,
      getAccessToken: () => auth.accessToken,
      renewToken: refused => auth.waitForToken(refused),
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

  /** Connects for whoever is signed in, unless that has been done. */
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

  /** Nobody listens any more. */
  static closeConnection = () => SseEventBridgeListener.instance?.close()

  /** The agent has left the app. */
  static pause = () => SseEventBridgeListener.instance?.pause()

  /** Connects at once and with new patience, if the stream is down. */
  static resume = () => SseEventBridgeListener.instance?.resume()
}
