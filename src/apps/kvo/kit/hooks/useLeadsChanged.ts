import { observable, runInAction } from 'mobx'
import { useEffect, useState } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { NEW_LEAD_EVENT_ID } from '../../base/constants/leads'
import { useStore } from '../../stores/StoreProvider'
import { useChangesSinceLastVisit } from './useChangesSinceLastVisit'

/** Calls `act` after leads have arrived or been read. If the screen isn't focused, waits until it is. */
export function useLeadsChanged(act: () => void) {
  const store = useStore()
  // Also count the new-lead events, because a new message from an unread lead doesn't change the store's counts.
  const [arrived] = useState(() => observable.box(0))
  useEffect(() => {
    const count = () => runInAction(() => arrived.set(arrived.get() + 1))
    const subscription = DeviceEventEmitter.addListener(NEW_LEAD_EVENT_ID, count)
    return () => subscription.remove()
  }, [arrived])
  useChangesSinceLastVisit(() => {
    const leads = store.getIfCreated('leads')
    return leads?.isCounted ? [leads.unreadLeadCount, leads.totalLeads, arrived.get()].join() : undefined
  }, act)
}
