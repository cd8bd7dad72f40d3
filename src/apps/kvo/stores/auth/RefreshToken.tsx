import { analyticsClient } from '@platform/vendors/analytics'
import { useEffect } from 'react'
import { OTHERS_AUTO_LOGOUT } from '../../base/analytics/eventNames'
import { useStore } from '../StoreProvider'
import { keepSignedIn } from './keepSignedIn'

/** Refreshes the agent's tokens while the app is running. */
export function RefreshToken() {
  const store = useStore()
  useEffect(() => keepSignedIn(store, payload => void analyticsClient().track(OTHERS_AUTO_LOGOUT, payload)), [store])
  return null
}
