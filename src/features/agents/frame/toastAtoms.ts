import { atom } from 'jotai'

export interface ToastRecord {
  id: string
  /** A colour of the design system's alert. */
  type: string
  title: string
  message?: string
  /** In milliseconds. */
  duration: number
  /** Otherwise it stays until it is closed. */
  autoDismiss?: boolean
}

/** The first one is on the screen; the others wait for it to leave. */
const toastsAtom = atom<readonly ToastRecord[]>([])

export const addToastAtom = atom(null, (_get, set, toast: ToastRecord) => set(toastsAtom, toasts => [...toasts, toast]))

export const removeToastAtom = atom(null, (_get, set, id: string) =>
  set(toastsAtom, toasts => toasts.filter(toast => toast.id !== id))
)

export const clearToastsAtom = atom(null, (_get, set) => set(toastsAtom, []))

export const displayedToastAtom = atom(get => get(toastsAtom)[0])

/** Whether the one on the screen has to make room for the next. */
export const isTransitioningAtom = atom(get => get(toastsAtom).length > 1)

export const transitionCompleteAtom = atom(null, (_get, set) => set(toastsAtom, ([, ...waiting]) => waiting))
