import { useEffect } from 'react'
import { MainModals, NetInfoScreen } from '../navigation/rootScreens'
import { OpenDialog } from '../overlays/AlertDialogProvider'
import { OpenAlert } from '../overlays/GlobalAlertVimbleProvider'

const likely = [MainModals, OpenDialog, OpenAlert, NetInfoScreen]

/** Fetches what the agent will need soon, so that it is there at once, also if a browser loses its connection. */
export function Likely() {
  useEffect(() => {
    // Whoever is drawn without its script fetches it again.
    for (const { load } of likely) load().catch(() => undefined)
  }, [])
  return null
}
