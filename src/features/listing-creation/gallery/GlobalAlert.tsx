import { useAtomValue, useSetAtom } from 'jotai'
import { alertAtom, hideAlertAtom } from './alertAtoms'
import { GalleryAlert } from './views/GalleryAlert'

/** Shows what `showAlertAtom` was given, over the screen that holds it. */
export function GlobalAlert({ isInViewer }: { isInViewer?: boolean }) {
  const alert = useAtomValue(alertAtom)
  const hide = useSetAtom(hideAlertAtom)
  return alert && <GalleryAlert alert={alert} hide={hide} isInViewer={isInViewer} />
}
