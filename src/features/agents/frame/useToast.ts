import { useSetAtom } from 'jotai'
import { useMemo } from 'react'
import { addToastAtom, clearToastsAtom, removeToastAtom, type ToastRecord } from './toastAtoms'

export type ToastOptions = Pick<ToastRecord, 'title' | 'message' | 'autoDismiss'> &
  Partial<Pick<ToastRecord, 'type' | 'duration'>>

const defaultDuration = 4000
let count = 0

const toToast = ({ type = 'dark', duration, ...options }: ToastOptions): ToastRecord => ({
  ...options,
  id: `alert-${++count}-${Date.now()}`,
  type,
  duration: duration || defaultDuration
})

/** Shows short messages at the bottom of the profile, on any of its screens. Each call returns the toast's ID. */
export function useToast() {
  const add = useSetAtom(addToastAtom)
  const dismissAlert = useSetAtom(removeToastAtom)
  const dismissAll = useSetAtom(clearToastsAtom)
  return useMemo(() => {
    const showAlert = (options: ToastOptions) => {
      const toast = toToast(options)
      add(toast)
      return toast.id
    }
    const show = (type: string) => (options: ToastOptions) => showAlert({ type, ...options })
    return {
      showAlert,
      showSuccess: show('dark'),
      showError: show('red'),
      showWarning: show('orange'),
      showInfo: show('light'),
      dismissAlert,
      dismissAll
    }
  }, [add, dismissAlert, dismissAll])
}
