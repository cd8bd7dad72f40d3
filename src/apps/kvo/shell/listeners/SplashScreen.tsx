import { launchScreen } from '@platform/app/launchScreen'
import { useLayoutEffect } from 'react'

/** Hides the launch screen as soon as the app has rendered. */
export function SplashScreen() {
  useLayoutEffect(() => launchScreen.hide(), [])
  return null
}
