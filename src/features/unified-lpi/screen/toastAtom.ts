import { atom } from 'jotai'

export interface ToastContent {
  /** A success has a green tick. */
  type: 'success' | 'neutral'
  text: string
}

/** What is said for a moment at the foot of the screen. */
export const toastAtom = atom<ToastContent | null>(null)
