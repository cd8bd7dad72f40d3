import { updateScripts } from '@core/script-updates/updateScripts'
import { launchScreen } from '@platform/launchScreen'
import { scriptUpdates } from '@platform/scriptUpdates'
import { late } from '@vimble/foundation/late'
import { useEffect, useReducer, useState } from 'react'
import { redrawSubject } from '../base/services/Application'
import { init } from '../base/texts/init'

const UpdateCover = late(async () => (await import('@core/script-updates/UpdateCover')).UpdateCover)

const AppLauncher = late(async () => {
  await init()
  return (await import('./AppLauncher')).AppLauncher
})

// Begins before anything is drawn; whoever draws it tries again if this fails.
void AppLauncher.load().catch(() => undefined)

/** For a service that does not answer: the agent waits no longer than this. */
const PATIENCE = 5000

/** Tells whether the app goes on with the scripts that it has. A failure is no reason to keep the agent out. */
export const updateAppIfNeeded = (setUpdating: (isUpdating: boolean) => void): Promise<boolean> =>
  updateScripts({ setUpdating, save: async () => {}, report: () => {}, patience: PATIENCE }).catch(() => true)

/** The flavour of the second marketplace in Malaysia. */
export function SembrioApp() {
  const [isReady, setReady] = useState(!scriptUpdates.isEnabled)
  const [isOverlayVisible, setOverlayVisible] = useState(false)
  // In browsers without a connection this stands in for a new start.
  const [run, beginAnew] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    updateAppIfNeeded(setOverlayVisible).then(goesOn => goesOn && setReady(true))
    const subscription = redrawSubject.subscribe(beginAnew)
    return () => subscription.unsubscribe()
  }, [])

  useEffect(() => {
    if (isReady) AppLauncher.load().then(launchScreen.hide, launchScreen.hide)
  }, [isReady])

  if (isReady) return <AppLauncher key={run} />
  return isOverlayVisible ? <UpdateCover /> : null
}
