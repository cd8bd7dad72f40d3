import { useReturnToApp } from '@platform/useReturnToApp'
import { useWhenOnline } from '@platform/useWhenOnline'
import { comparer, reaction } from 'mobx'
import { useCallback, useEffect } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { LEADS_MISSED_EVENT_ID, NEW_LEAD_EVENT_ID } from '../../../base/constants/leads'
import type { Features } from '../../../stores/Features'
import { useStore } from '../../../stores/StoreProvider'
import { refreshAfterLead } from './refreshAfterLead'
import { SseEventBridgeListener } from './SseEventBridgeListener'

/** Without this flag, the service cannot bear a stream for every agent. */
const isLive = ({ data }: Features) => data['ldm-event-bridge-fetch-sse'] === true

/** Keeps the agent's stream of new leads open while they are signed in, and their count up to date. */
export function LiveLeads() {
  const store = useStore()
  const { appState, auth, features, leads } = store

  useEffect(() => {
    const stop = reaction(
      () => ({ agentId: auth.data?.user.agentId, isLive: isLive(features) }),
      ({ agentId, isLive }, before) => {
        if (agentId === undefined || !isLive) SseEventBridgeListener.closeConnection()
        else SseEventBridgeListener.initialize(auth, appState)
        if (agentId === undefined || agentId === before?.agentId) return
        void leads.fetchLeadCount()
        void leads.reportContacts()
      },
      { fireImmediately: true, equals: comparer.structural }
    )
    return () => {
      stop()
      SseEventBridgeListener.closeConnection()
    }
  }, [appState, auth, features, leads])

  useEffect(() => {
    const subscriptions = [
      DeviceEventEmitter.addListener(NEW_LEAD_EVENT_ID, lead => refreshAfterLead(store, lead)),
      DeviceEventEmitter.addListener(LEADS_MISSED_EVENT_ID, () => void store.leads.fetchLeadCount())
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [store])

  const resume = useCallback(() => {
    if (!auth.isLoggedIn) return
    SseEventBridgeListener.resume()
    void leads.reportContacts()
  }, [auth, leads])
  // Whatever kept the stream down may be over.
  useWhenOnline(resume)
  useReturnToApp(
    useCallback(() => {
      resume()
      // Else the stream tells what has come meanwhile.
      if (auth.isLoggedIn && !isLive(features)) void leads.fetchLeadCount()
    }, [resume, auth, features, leads])
  )
  return null
}
