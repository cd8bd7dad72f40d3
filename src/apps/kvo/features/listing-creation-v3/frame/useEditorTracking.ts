import { listingsChanged } from '@core/host-bridge/hostBridge'
import { useEffect } from 'react'
import { useStore } from '../../../stores/StoreProvider'
import { closeActionAlert } from '../gallery/sections/alerts'
import { closeSaveAlert, mayHaveDraft } from '../requests/saving'
import { markEditorClosed } from '../store/editorClosed'
import type { Lcv3Store } from '../store/Lcv3Store'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { EventType } from '../tracking/events'
import { trackModuleEvent } from '../tracking/trackers'

const activeModule = ({ app }: Lcv3Store) => app.modules[app.activeModuleIndex]!.name

/** Tracks which modules the agent opens, and in which one they leave. On leaving, also refreshes My Listings. */
export function useEditorTracking(): void {
  const { auth } = useStore()
  const store = useLcv3Store()
  const module = useLcv3Selector(activeModule)
  useEffect(() => void trackModuleEvent(module, EventType.Land, store), [module, store])
  useEffect(
    () => () => {
      markEditorClosed(store)
      closeSaveAlert(store)
      closeActionAlert(store)
      // Signing out also unmounts the flow. Don't send any requests then.
      if (!auth.isLoggedIn) return
      void trackModuleEvent(activeModule(store), EventType.Exit, store)
      if (store.listing.data.id || mayHaveDraft(store)) listingsChanged.next()
    },
    [auth, store]
  )
}
