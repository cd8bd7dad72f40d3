import { useEffect } from 'react'
import { LOCALIZATION_CONFIG } from '../../base/constants/localization'
import { fetchMessages } from '../../base/localization/messages'
import { loadIcons } from '../../kit/icons/IconDorvelle'
import { MainModals, NetInfoScreen } from '../navigation/rootScreens'
import { OpenDialog } from '../overlays/AlertDialogProvider'
import { OpenAlert } from '../overlays/GlobalAlertVimbleProvider'

const preloadedScreens = [MainModals, OpenDialog, OpenAlert, NetInfoScreen]

/** Preloads icons, screens and texts that the agent will need soon, in case a browser loses its connection. */
export function Preloader() {
  useEffect(() => {
    const requests = [
      loadIcons(),
      ...preloadedScreens.map(({ load }) => load()),
      ...LOCALIZATION_CONFIG.supported.map(fetchMessages)
    ]
    // Ignore failures: anything missing is loaded again when it is needed.
    for (const request of requests) request.catch(() => undefined)
  }, [])
  return null
}
