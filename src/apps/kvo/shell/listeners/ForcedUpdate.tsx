import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useRemoteConfig } from '../remote-configuration/useRemoteConfig'

/** Checks whether the app has to be updated, at start-up and whenever it returns to the foreground. */
export function ForcedUpdate() {
  const { initialiseRemoteConfig, isForceUpdateNeeded } = useRemoteConfig()
  useEffect(() => {
    const checkVersion = () => void initialiseRemoteConfig().then(isForceUpdateNeeded)
    checkVersion()
    const subscription = AppState.addEventListener('change', state => state === 'active' && checkVersion())
    return () => subscription.remove()
  }, [initialiseRemoteConfig, isForceUpdateNeeded])
  return null
}
