import { useEffect } from 'react'
import { LOCALIZATION_CONFIG } from '../../base/constants/localization'
import { fetchMessages } from '../../base/localization/messages'
import { loadIcons } from '../../kit/icons/IconDorvelle'
import { MainModals, NetInfoScreen } from '../navigation/rootScreens'
import { OpenDialog } from '../overlays/AlertDialogProvider'
import { OpenAlert } from '../overlays/GlobalAlertVimbleProvider'

const likely = [MainModals, OpenDialog, OpenAlert, NetInfoScreen]

/** Fetches what the agent will need soon, so that it is there at once, also if a browser loses its connection. */
export function Likely() {
  useEffect(() => {
    const wanted = [
      loadIcons(),
      ...likely.map(({ load }) => load()),
      ...LOCALIZATION_CONFIG.supported.map(fetchMessages)
    ]
    // Whoever misses something later fetches it again.
    for (const fetching of wanted) fetching.catch(() => undefined)
  }, [])
  return null
}
