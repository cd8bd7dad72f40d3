import { atom } from 'jotai'

export interface ToastContent {
  /** Toasts of type "success" have a green tick. */
  type: 'success' | 'neutral'
  text: string
}

/** The message shown briefly at the bottom of the screen. */
export const toastAtom = atom<ToastContent | null>(null)
