import { GalleryAlert } from '@feature/listing-creation/gallery/views/GalleryAlert'
import { useEffect, useRef, useState } from 'react'
import type { AlertContent } from '../../../../base/contexts/useGlobalAlertVimble'
import type { MessageValues } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { isEditorClosed } from '../../store/editorClosed'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { useLcv3Store } from '../../store/useLcv3Store'

interface Notice extends Omit<AlertContent, 'ctas'> {
  ctas?: { label: string; variant?: 'secondary'; onClick: () => void }[]
}

interface Failure extends Notice {
  headingId?: TextId
  /** Values for the placeholders in the heading. */
  values?: MessageValues
}

/** Functions that show an alert in the open media viewer, which covers the app's global alert. */
const viewerAlerts = new WeakMap<Lcv3Store, (notice: Notice) => void>()

/** The last notice that was shown in the app's global alert. */
const lastGlobalAlerts = new WeakMap<Lcv3Store, Notice>()

function showGlobalAlert(store: Lcv3Store, notice: Notice) {
  lastGlobalAlerts.set(store, notice)
  store.globals.globalAlert.show(notice)
}

function show(store: Lcv3Store, notice: Notice) {
  if (isEditorClosed(store)) return
  const content = { offsetBottomNav: true, ...notice }
  const showInViewer = viewerAlerts.get(store)
  if (showInViewer) showInViewer(content)
  else showGlobalAlert(store, content)
}

/** Closes the last global alert if it has buttons, which only work while the editor is open. */
export function closeActionAlert(store: Lcv3Store): void {
  const notice = lastGlobalAlerts.get(store)
  if (notice?.ctas) store.globals.globalAlert.close(notice)
}

/** Shows immediately that a change is being saved. Otherwise, the agent may press again, and rotate a photo too far. */
export const showSavingAlert = (store: Lcv3Store): void =>
  show(store, {
    color: 'gray',
    description: store.globals.formatMessage({ id: 'edit_media_gallery.toast.saving' })
  })

export const showSuccessAlert = (store: Lcv3Store, id: TextId): void =>
  show(store, { color: 'green', description: store.globals.formatMessage({ id }) })

export function showErrorAlert(
  store: Lcv3Store,
  id: TextId,
  { headingId = 'common.something_went_wrong', values, ...notice }: Failure = {}
): void {
  const { formatMessage } = store.globals
  const heading = formatMessage({ id: headingId }, values)
  show(store, { color: 'red', heading, description: formatMessage({ id }), ...notice })
}

/** Shows that the outcome of a change is unknown: the service may still carry it out. */
export const showUnknownOutcomeAlert = (store: Lcv3Store): void =>
  showErrorAlert(store, 'errors.media_unknown', { color: 'orange', headingId: 'errors.media_unknown.heading' })

export const showPersistentError = (store: Lcv3Store, id: TextId, values: MessageValues): void =>
  show(store, {
    color: 'red',
    description: store.globals.formatMessage({ id }, values),
    dismissable: true,
    autoHide: false
  })

/** How long an alert stays visible in the viewer, in ms. */
const VISIBLE_TIME = 4000

/** Shows the gallery's alerts. Render it inside the media viewer, which covers the app's global alert. */
export function ViewerAlert() {
  const store = useLcv3Store()
  const [alert, setAlert] = useState<Notice>()
  const newest = useRef<Notice>(undefined)
  const [updateAlert] = useState(() => (notice?: Notice) => {
    newest.current = notice
    setAlert(notice)
  })
  useEffect(() => {
    viewerAlerts.set(store, updateAlert)
    return () => {
      viewerAlerts.delete(store)
      // If the viewer closes while it shows a message, show the message in the global alert instead.
      if (newest.current && !isEditorClosed(store)) showGlobalAlert(store, newest.current)
    }
  }, [store, updateAlert])
  useEffect(() => {
    if (!alert || alert.autoHide === false) return
    const timer = setTimeout(updateAlert, VISIBLE_TIME)
    return () => clearTimeout(timer)
  }, [alert, updateAlert])
  return alert && <GalleryAlert alert={alert} hide={updateAlert} isInViewer />
}
