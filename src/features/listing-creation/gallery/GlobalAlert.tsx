import { useAtomValue, useSetAtom } from 'jotai'
import { alertAtom, hideAlertAtom } from './alertAtoms'
import { GalleryAlert } from './views/GalleryAlert'

/** Shows the alert passed to `showAlertAtom`, over the screen that contains this component. */
export function GlobalAlert({ isInViewer }: { isInViewer?: boolean }) {
  const alert = useAtomValue(alertAtom)
  const hide = useSetAtom(hideAlertAtom)
  return alert && <GalleryAlert alert={alert} hide={hide} isInViewer={isInViewer} />
}
