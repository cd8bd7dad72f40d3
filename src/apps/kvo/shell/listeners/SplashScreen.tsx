import { launchScreen } from '@platform/launchScreen'
import { useLayoutEffect } from 'react'

/** Takes the launch screen away with the first picture of the app. */
export function SplashScreen() {
  useLayoutEffect(() => launchScreen.hide(), [])
  return null
}
