import { analyticsClient } from '@platform/analytics'
import { useEffect } from 'react'
import { useStore } from '../stores/StoreProvider'
import { keepSignedIn } from './keepSignedIn'

/** Renews the agent's sign-in for as long as the app runs. */
export function RefreshToken() {
  const store = useStore()
  useEffect(() => keepSignedIn(store, expiry => void analyticsClient().track('others_auto_logout', expiry)), [store])
  return null
}
