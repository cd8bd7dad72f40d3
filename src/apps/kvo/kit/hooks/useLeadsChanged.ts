import { observable, runInAction } from 'mobx'
import { useEffect, useState } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { NEW_LEAD_EVENT_ID } from '../../base/constants/leads'
import { useStore } from '../../stores/StoreProvider'
import { useChangesSinceLastVisit } from './useChangesSinceLastVisit'

/** Calls `act` when leads have arrived or been read, as soon as the screen is focused. */
export function useLeadsChanged(act: () => void) {
  const store = useStore()
  // Count arrivals, because another message from an unread lead doesn't change the other counts.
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
