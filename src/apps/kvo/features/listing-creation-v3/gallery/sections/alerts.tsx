import { GalleryAlert } from '@feature/listing-creation/gallery/views/GalleryAlert'
import { useEffect, useRef, useState } from 'react'
import type { AlertContent } from '../../../../base/contexts/useGlobalAlertVimble'
import type { MessageValues } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { useLcv3Store } from '../../store/useLcv3Store'
import { hasEnded } from '../../store/visitEnd'

interface Notice extends Omit<AlertContent, 'ctas'> {
  ctas?: { label: string; variant?: 'secondary'; onClick: () => void }[]
}

interface Failure extends Notice {
  headingId?: TextId
  /** Values for the placeholders in the heading. */
  values?: MessageValues
}

/** Shows a notice in the open media viewer, which covers the app's global alert. */
const viewers = new WeakMap<Lcv3Store, (notice: Notice) => void>()

/** The last notice shown in the global alert. */
const shown = new WeakMap<Lcv3Store, Notice>()

function showOutside(store: Lcv3Store, notice: Notice) {
  shown.set(store, notice)
  store.globals.globalAlert.show(notice)
}

function show(store: Lcv3Store, notice: Notice) {
  if (hasEnded(store)) return
  const content = { offsetBottomNav: true, ...notice }
  const put = viewers.get(store)
  if (put) put(content)
  else showOutside(store, content)
}

/** Closes an alert with buttons, which make sense only during the visit. */
export function closeQuestion(store: Lcv3Store): void {
  const notice = shown.get(store)
  if (notice?.ctas) store.globals.globalAlert.close(notice)
}

/** Confirms a press at once. Otherwise the agent may press again, and rotate a photo too far. */
export const tellStart = (store: Lcv3Store): void =>
  show(store, {
    color: 'gray',
    description: store.globals.formatMessage({ id: 'edit_media_gallery.toast.saving' })
  })

export const tellSuccess = (store: Lcv3Store, id: TextId): void =>
  show(store, { color: 'green', description: store.globals.formatMessage({ id }) })

export function tellFailure(
  store: Lcv3Store,
  id: TextId,
  { headingId = 'common.something_went_wrong', values, ...notice }: Failure = {}
): void {
  const { formatMessage } = store.globals
  const heading = formatMessage({ id: headingId }, values)
  show(store, { color: 'red', heading, description: formatMessage({ id }), ...notice })
}

/** For a change whose outcome is unknown: the service may still carry it out. */
export const tellOfUnknown = (store: Lcv3Store): void =>
  tellFailure(store, 'errors.media_unknown', { color: 'orange', headingId: 'errors.media_unknown.heading' })

export const tellRefusal = (store: Lcv3Store, id: TextId, values: MessageValues): void =>
  show(store, {
    color: 'red',
    description: store.globals.formatMessage({ id }, values),
    dismissable: true,
    autoHide: false
  })

/** How long an alert stays visible in the viewer, in ms. */
const VISIBLE_TIME = 4000

/** Shows the gallery's alerts inside the media viewer that contains it. */
export function ViewerAlert() {
  const store = useLcv3Store()
  const [alert, setAlert] = useState<Notice>()
  const newest = useRef<Notice>(undefined)
  const [put] = useState(() => (notice?: Notice) => {
    newest.current = notice
    setAlert(notice)
  })
  useEffect(() => {
    viewers.set(store, put)
    return () => {
      viewers.delete(store)
      // An action may have closed the viewer, so the global alert takes over.
      if (newest.current && !hasEnded(store)) showOutside(store, newest.current)
    }
  }, [store, put])
  useEffect(() => {
    if (!alert || alert.autoHide === false) return
    const timer = setTimeout(put, VISIBLE_TIME)
    return () => clearTimeout(timer)
  }, [alert, put])
  return alert && <GalleryAlert alert={alert} hide={put} isInViewer />
}
