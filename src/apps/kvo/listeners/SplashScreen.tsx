import { launchScreen } from '@platform/launchScreen'
import { useEffect } from 'react'

/** Takes the launch screen away once the app is drawn. */
export function SplashScreen() {
  useEffect(() => launchScreen.hide(), [])
  return null
}
