import { updateScripts } from '@core/script-updates/updateScripts'
import { incomingLinks } from '@platform/links/incomingLinks'
import { messaging } from '@platform/vendors/messaging'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useEffect, useState } from 'react'
import { FIREBASE_DYNAMIC_LINK } from '../base/constants/build'
import { ErrorReporter } from '../kit/support/ErrorReporter'
import { flushStores } from '../stores/persist'
import { App } from './App'
import { prepareFirstScreen } from './launch/prepareFirstScreen'
import type { Link } from './links/UI'

const UpdateCover = lazyComponent(async () => (await import('@core/script-updates/UpdateCover')).UpdateCover)

const DLNav = lazyComponent(async () => (await import('./links/DeepLinkService')).DeepLinkService.DLNav)

const PreparedApp = lazyComponent(async () => {
  await prepareFirstScreen()
  return App
})

// Start loading before the first render. If this fails, the render tries again.
void PreparedApp.load().catch(() => undefined)

/** Timeout for the check for an over-the-air update, in ms. After that, the update is installed at the next start. */
const UPDATE_TIMEOUT = 5000

/** The app for Singapore, Malaysia and Thailand. */
export function KelvaroApp() {
  const [initialDeepLink, setInitialDeepLink] = useState<Link | null>(null)
  const [isUpdating, setUpdating] = useState(false)

  useEffect(() => {
    const storeInitialLink = (url?: string | null) => url && setInitialDeepLink({ url })
    const ignore = () => undefined
    incomingLinks.getInitialLink().then(storeInitialLink, ignore)
    messaging.openingNotification().then(payload => storeInitialLink(payload?.url), ignore)
    const report = ErrorReporter.captureException
    void updateScripts({ setUpdating, save: flushStores, report, checkTimeout: UPDATE_TIMEOUT })
  }, [])

  const renderApp = () => <PreparedApp initialDeepLink={initialDeepLink} />
  return (
    <>
      {isUpdating && <UpdateCover />}
      {FIREBASE_DYNAMIC_LINK === 'YES' ? renderApp() : <DLNav renderApp={renderApp} />}
    </>
  )
}
