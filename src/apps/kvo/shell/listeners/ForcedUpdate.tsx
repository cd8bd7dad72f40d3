import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useRemoteConfig } from '../remote-configuration/useRemoteConfig'

/** Looks whether the app is still good enough, at the start and whenever the agent comes back to it. */
export function ForcedUpdate() {
  const { initialiseRemoteConfig, isForceUpdateNeeded } = useRemoteConfig()
  useEffect(() => {
    const look = () => void initialiseRemoteConfig().then(isForceUpdateNeeded)
    look()
    const subscription = AppState.addEventListener('change', state => state === 'active' && look())
    return () => subscription.remove()
  }, [initialiseRemoteConfig, isForceUpdateNeeded])
  return null
}
