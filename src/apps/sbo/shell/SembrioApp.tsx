import { updateScripts } from '@core/script-updates/updateScripts'
import { launchScreen } from '@platform/app/launchScreen'
import { scriptUpdates } from '@platform/app/scriptUpdates'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useEffect, useReducer, useState } from 'react'
import { rerenderSubject } from '../base/services/Application'
import { init } from '../base/texts/init'

const UpdateCover = lazyComponent(async () => (await import('@core/script-updates/UpdateCover')).UpdateCover)

const AppLauncher = lazyComponent(async () => {
  await init()
  return (await import('./AppLauncher')).AppLauncher
})

// Start loading before the first render. If this fails, rendering the component tries again.
void AppLauncher.load().catch(() => undefined)

/** Timeout of the update check, in ms. */
const updateTimeout = 5000

/**
 * Installs an over-the-air update, if there is one, and restarts the app. Resolves to true if the app can continue
 * without a restart, for example because the check for updates has failed.
 */
export const updateAppIfNeeded = (setUpdating: (isUpdating: boolean) => void): Promise<boolean> =>
  updateScripts({ setUpdating, save: async () => {}, report: () => {}, checkTimeout: updateTimeout }).catch(() => true)

/** Root component of Sembrio, the second marketplace in Malaysia. */
export function SembrioApp() {
  const [isReady, setReady] = useState(!scriptUpdates.isEnabled)
  const [isOverlayVisible, setOverlayVisible] = useState(false)
  // Remounts the app when `run` changes. Offline browsers need this, because they can't reload the page.
  const [run, remount] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    updateAppIfNeeded(setOverlayVisible).then(canContinue => canContinue && setReady(true))
    const subscription = rerenderSubject.subscribe(remount)
    return () => subscription.unsubscribe()
  }, [])

  useEffect(() => {
    if (isReady) AppLauncher.load().then(launchScreen.hide, launchScreen.hide)
  }, [isReady])

  if (isReady) return <AppLauncher key={run} />
  return isOverlayVisible ? <UpdateCover /> : null
}
