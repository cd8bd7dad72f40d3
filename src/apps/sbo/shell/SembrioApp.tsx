import { within } from '@core/network/exchange'
import { launchScreen } from '@platform/launchScreen'
import { networkState } from '@platform/networkState'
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

interface Progress {
  setReady: () => void
  showOverlay: () => void
}

/** Starts the app again with newer scripts if there are any. If that fails, it goes on with those it has. */
export async function updateAppIfNeeded({ setReady, showOverlay }: Progress): Promise<void> {
  try {
    if (!scriptUpdates.isEnabled || !(await within(PATIENCE, scriptUpdates.check()))) return setReady()
    showOverlay()
    await scriptUpdates.download()
    await scriptUpdates.reload()
  } catch {
    setReady()
  }
}

/** The flavour of the second marketplace in Malaysia. */
export function SembrioApp() {
  const [isReady, setReady] = useState(!scriptUpdates.isEnabled)
  const [isOverlayVisible, setOverlayVisible] = useState(false)
  // In browsers without a connection this stands in for a new start.
  const [run, beginAnew] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    const progress: Progress = {
      setReady: () => setReady(true),
      showOverlay: () => setOverlayVisible(true)
    }
    const begin = async () => {
      const { isConnected } = await networkState.fetch()
      if (scriptUpdates.isEnabled && isConnected) await updateAppIfNeeded(progress)
      else progress.setReady()
    }
    begin().catch(progress.setReady)
    const subscription = redrawSubject.subscribe(beginAnew)
    return () => subscription.unsubscribe()
  }, [])

  useEffect(() => {
    if (isReady) AppLauncher.load().then(launchScreen.hide, launchScreen.hide)
  }, [isReady])

  if (isReady) return <AppLauncher key={run} />
  return isOverlayVisible ? <UpdateCover /> : null
}
