import { atom } from 'jotai'
import type { GalleryAlertOptions } from './views/GalleryAlert'

export const alertAtom = atom<GalleryAlertOptions | null>(null)

const timerAtom = atom(() => ({ current: undefined as ReturnType<typeof setTimeout> | undefined }))

export const hideAlertAtom = atom(null, (get, set) => {
  clearTimeout(get(timerAtom).current)
  set(alertAtom, null)
})

/** Shows an alert, and replaces the current one. By default, it hides after four seconds. */
export const showAlertAtom = atom(
  null,
  (get, set, { autoHide = true, delay = 4000, ...alert }: GalleryAlertOptions) => {
    const timer = get(timerAtom)
    clearTimeout(timer.current)
    set(alertAtom, { dismissable: true, showPrefixIcon: true, ...alert, autoHide, delay })
    if (autoHide) timer.current = setTimeout(() => set(alertAtom, null), delay)
  }
)
