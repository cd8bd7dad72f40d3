import { useAppStateUtils } from '@platform/useAppStateUtils'
import { useWhenOnline } from '@platform/useWhenOnline'
import { comparer, reaction } from 'mobx'
import { useCallback, useEffect } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { LEADS_MISSED_EVENT_ID, NEW_LEAD_EVENT_ID } from '../../../base/constants/leads'
import { useStore } from '../../../stores/StoreProvider'
import { refreshAfterLead } from './refreshAfterLead'
import { SseEventBridgeListener } from './SseEventBridgeListener'

/** Keeps the agent's stream of new leads open while they are signed in, and their count up to date. */
export function LiveLeads() {
  const store = useStore()
  const { appState, auth, leads } = store

  const connect = useCallback(() => {
    if (!auth.isLoggedIn) return
    SseEventBridgeListener.initialize(auth, appState)
    SseEventBridgeListener.resume()
    void leads.reportContacts()
  }, [auth, appState, leads])

  useEffect(() => {
    const stop = reaction(
      () => auth.data?.user.agentId,
      agentId => {
        if (agentId === undefined) return SseEventBridgeListener.closeConnection()
        connect()
        void leads.fetchLeadCount()
      },
      { fireImmediately: true, equals: comparer.structural }
    )
    return () => {
      stop()
      SseEventBridgeListener.closeConnection()
    }
  }, [auth, leads, connect])

  useEffect(() => {
    const subscriptions = [
      DeviceEventEmitter.addListener(NEW_LEAD_EVENT_ID, lead => refreshAfterLead(store, lead)),
      DeviceEventEmitter.addListener(LEADS_MISSED_EVENT_ID, () => void store.leads.fetchLeadCount())
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [store])

  // Whatever kept the stream down may be over.
  useWhenOnline(connect)
  useAppStateUtils(connect)
  return null
}
