import { atom } from 'jotai'

export interface ToastRecord {
  id: string
  /** One of the colours of the design system's `Alert`. */
  type: string
  title: string
  message?: string
  /** In ms. */
  duration: number
  /** Defaults to true. If false, the toast stays until the agent closes it. */
  autoDismiss?: boolean
}

/** Queue of toasts. Only the first is visible. */
const toastsAtom = atom<readonly ToastRecord[]>([])

export const addToastAtom = atom(null, (_get, set, toast: ToastRecord) => set(toastsAtom, toasts => [...toasts, toast]))

export const removeToastAtom = atom(null, (_get, set, id: string) =>
  set(toastsAtom, toasts => toasts.filter(toast => toast.id !== id))
)

export const clearToastsAtom = atom(null, (_get, set) => set(toastsAtom, []))

export const displayedToastAtom = atom(get => get(toastsAtom)[0])

/** Whether another toast is waiting, so that the visible one has to close. */
export const isTransitioningAtom = atom(get => get(toastsAtom).length > 1)

export const transitionCompleteAtom = atom(null, (_get, set) => set(toastsAtom, ([, ...waiting]) => waiting))
